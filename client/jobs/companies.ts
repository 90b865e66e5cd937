/** Tile colour and initials of companies whose jobs often come without a usable logo. */
export const COMPANIES: Readonly<Record<string, { color: string; initials: string }>> = {
  Grab: { color: "#0a8f3c", initials: "Gb" },
  "Sea Group": { color: "#1a1a1a", initials: "Se" },
  Coupang: { color: "#c5283d", initials: "Co" },
  ByteDance: { color: "#1c2b4a", initials: "Bd" },
  Rakuten: { color: "#bf0000", initials: "Rk" },
  GoTo: { color: "#1f7a4d", initials: "Gt" },
  Nium: { color: "#3a3a3a", initials: "Ni" },
  Carousell: { color: "#e8543f", initials: "Cr" },
  Traveloka: { color: "#1b5ec2", initials: "Tv" },
  "Ninja Van": { color: "#b30f2f", initials: "Nv" },
  LINE: { color: "#06c755", initials: "Ln" },
  Razer: { color: "#1a1a1a", initials: "Rz" },
  Flipkart: { color: "#2874f0", initials: "Fk" },
  Paytm: { color: "#012a72", initials: "Pt" },
  Tokopedia: { color: "#0a8f3c", initials: "Tk" },
  ShopBack: { color: "#ff6f00", initials: "Sb" },
};
