import { ApiResponse } from "~/core/ApiResponse";
import { Loaded } from "./Loaded";
import { plainText } from "./plainText";

interface Props {
  html: string;
  /** Styles the text and, by the names of the elements, what is in it: `.terms h2 { … }`. */
  className?: string;
}

const code = new ApiResponse(async () => (await import("./SanitizedHtml")).SanitizedHtml);

/**
 * HTML of the back end, with its formatting but without anything that runs or leaves its place. Its plain words stand in
 * until the code for that is there.
 */
export function ServerHtml(props: Props) {
  const words = <PlainWords {...props} />;
  return (
    <Loaded of={code} loading={words} failed={words}>
      {SanitizedHtml => <SanitizedHtml {...props} />}
    </Loaded>
  );
}

function PlainWords({ html, className }: Props) {
  return <div className={className}>{plainText(html)}</div>;
}
