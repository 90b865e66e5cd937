/** Where a promo button may lead: the site's own pages or a secure address. */
export function isPromoLink(address: string): boolean {
  return address.startsWith("/zelmora/") || address.startsWith("https://");
}
