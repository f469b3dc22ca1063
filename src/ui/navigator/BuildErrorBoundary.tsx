import { Component, type ReactNode } from "react";
import { ExceptionError } from "~/ui/ExceptionError";

/** Shows an error page in the place of a view that fails while it is drawn. */
export class BuildErrorBoundary extends Component<{ children: ReactNode }, { error?: unknown }> {
  override state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override render() {
    return "error" in this.state ? <ExceptionError error={this.state.error} /> : this.props.children;
  }
}
