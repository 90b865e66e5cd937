/** "Eurocode 2 by self-study", "read about Kafka": what somebody knows from books alone is no skill of theirs yet. */
export const ONLY_STUDIED =
  /(?<!\p{L})(?:self[- ]stud(?:y|ied)|studied (?:it |this |that )?(?:all |only )?(?:by myself|on my own|in my (?:own|free) time)|(?:only|just) read|read (?:about|up)|selbststudium|angelesen|(?:nur|darüber) gelesen)(?!\p{L})|(?:ศึกษา|เรียน|อ่าน)(?:ด้วยตนเอง|ด้วยตัวเอง|เอง)/iu;
