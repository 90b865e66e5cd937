/** Loads an address of the app afresh, also when it differs from the current one only after the "#". */
export function reopen(address: string = location.href): void {
  history.replaceState(null, "", address);
  location.reload();
}
