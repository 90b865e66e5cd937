import { Component, type ReactNode } from "react";

/** A screen that fails, or whose code did not arrive, takes nothing else down with it. */
export class ScreenGuard extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? <ScreenFailed /> : this.props.children;
  }
}

export function ScreenFailed() {
  return (
    <section className="wrap screen-to-come" role="alert">
      <h1>This screen could not be shown</h1>
      <p className="dim">Everything you saved stays where it is. Check your connection and load the page again.</p>
      <button type="button" className="btn" onClick={() => location.reload()}>
        Load again
      </button>
    </section>
  );
}
