/*
 * Lays out the messages and waiting states: notices, empty states, progress bars, a spinner and a
 * skeleton. All of it is static; the buttons have no handlers.
 */
import { Button } from "../buttons/Button";
import { EmptyState } from "../notice/EmptyState";
import { Notice } from "../notice/Notice";
import { Card, Columns, Row, Stack } from "../page/layout";
import { Progress } from "../progress/Progress";
import { Skeleton } from "../progress/Skeleton";
import { Spinner } from "../progress/Spinner";

/**
 * The last two notices leave kind out and so show its default. The second empty state adds failed,
 * which sets a load that went wrong apart from a search without results.
 */
export function StateSamples() {
  return (
    <Columns least={340}>
      <Stack gap={3}>
        <Notice kind="info">Your design and everything you confirmed stay as they are.</Notice>
        <Notice kind="good">Saved. Everybody with the link sees the new version.</Notice>
        <Notice kind="warn">This posting closes tomorrow.</Notice>
        <Notice>The file could not be read. Save it as PDF and try again.</Notice>
        <Notice action={<Button small>Retry</Button>}>Your answer was not saved.</Notice>
      </Stack>
      <EmptyState icon="search" title="No roles match those filters" action={<Button>Clear all filters</Button>}>
        Try widening your search or clearing filters.
      </EmptyState>
      <EmptyState failed title="Could not load live roles" action={<Button icon="refresh">Retry</Button>}>
        Zelmora could not be reached. Check your connection.
      </EmptyState>
    </Columns>
  );
}

/**
 * The figure is passed as finished text beside the number, so "3 of 5" must be kept in step with
 * value 3 and max 5 by hand. The last bar gets no value at all, for work whose extent is unknown.
 */
export function ProgressSamples() {
  return (
    <Columns least={340}>
      <Card>
        <Progress label="Questions answered" value={3} max={5} figure="3 of 5" />
        <Progress label="Readable by systems" value={92} figure="92%" color="var(--green)" />
        <Progress label="Writing your documents" />
      </Card>
      <Card>
        <Row gap={2} role="status">
          <Spinner />
          <strong>Reading your profile</strong>
        </Row>
        <Skeleton lines={4} />
      </Card>
    </Columns>
  );
}
