import { Component, type ReactNode } from "react";
import { Button } from "../kit/buttons/Button";
import { Page, PageHeader } from "../kit/page/Page";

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
    <Page role="alert">
      <PageHeader
        title="This screen could not be shown"
        lead="Everything you saved stays where it is. Check your connection and load the page again."
      />
      <Button onClick={() => location.reload()}>Load again</Button>
    </Page>
  );
}
