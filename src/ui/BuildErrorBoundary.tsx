import { Children, Component, type ReactNode } from "react";
import { ExceptionError } from "./ExceptionError";

interface Props {
  children: ReactNode;
  /** Stands in for what can't be drawn, and may have it drawn again. Otherwise that is the page for it. */
  failed?: (drawAgain: () => void) => ReactNode;
}

/** Keeps a view that fails while it is drawn from taking down what is around it. */
export class BuildErrorBoundary extends Component<Props, { error?: unknown }> {
  override state: { error?: unknown } = {};
  /** What couldn't be drawn. Whoever gives something else has that drawn. */
  private broken: ReactNode;

  static getDerivedStateFromError(error: unknown) {
    return { error: error ?? "nothing was thrown" };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
    this.broken = this.props.children;
  }

  override componentDidUpdate() {
    if (this.broken && this.broken !== this.props.children) this.drawAgain();
  }

  override render() {
    const { error } = this.state;
    const { children, failed } = this.props;
    if (error === undefined) return children;
    return failed ? failed(this.drawAgain) : <ExceptionError error={error} />;
  }

  private readonly drawAgain = () => {
    this.broken = undefined;
    this.setState({ error: undefined });
  };
}

/** Parts of a page that stand for themselves: one that can't be drawn leaves its place to the others. */
export function Apart({ children }: { children: ReactNode }) {
  return Children.map(children, part => <BuildErrorBoundary failed={nothing}>{part}</BuildErrorBoundary>);
}

const nothing = () => null;
