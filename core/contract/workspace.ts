/**
 * Nothing was processed: the warnings name what looks confidential. When the person goes on, the same request comes
 * again under the same run with `acknowledgeSensitive`.
 */
export interface NeedsAcknowledgement {
  needsAcknowledgement: true;
  warnings: string[];
}
