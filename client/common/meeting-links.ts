// What the link of a meeting carries in its fragment, which no server sees.

const INVITE = /^[A-Za-z0-9_-]{40,50}$/;
const TEST_TICKET_LENGTH = { least: 80, most: 4_096 };

function fragmentValue(address: URL, name: string): string {
  return new URLSearchParams(address.hash.slice(1)).get(name) ?? "";
}

export function inviteIn(address: URL): string {
  const invite = fragmentValue(address, "invite");
  return INVITE.test(invite) ? invite : "";
}

/** Lets an administrator into a test meeting. */
export function testTicketIn(address: URL): string {
  const ticket = fragmentValue(address, "test");
  return ticket.length >= TEST_TICKET_LENGTH.least && ticket.length <= TEST_TICKET_LENGTH.most ? ticket : "";
}

export const isMeetingLink = (address: URL) => Boolean(inviteIn(address) || testTicketIn(address));
