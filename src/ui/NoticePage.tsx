import { AppBar } from "./AppBar";
import { PrimaryButton } from "./button/PrimaryButton";
import styles from "./NoticePage.module.css";
import { PageFoot } from "./PageFoot";
import { PageTitle } from "./PageTitle";

interface Props {
  /** The title of the bar, for a page that has one. */
  bar?: string;
  /** A picture among the app's own, and how wide it is. */
  image: string;
  width: number;
  title: string;
  message: string;
  button: string;
  onPress: () => void;
}

/** A page that only says how things stand. Its button leads on. */
export function NoticePage({ bar, image, width, title, message, button, onPress }: Props) {
  return (
    <>
      {bar && <AppBar title={bar} back={false} />}
      <div className={styles.page}>
        <img src={`/assets/images/${image}.svg`} width={width} alt="" />
        {bar ? (
          <h2 className={styles.title}>{title}</h2>
        ) : (
          <PageTitle className={styles.title}>{title}</PageTitle>
        )}
        <p>{message}</p>
      </div>
      <PageFoot>
        <PrimaryButton onPress={onPress}>{button}</PrimaryButton>
      </PageFoot>
    </>
  );
}
