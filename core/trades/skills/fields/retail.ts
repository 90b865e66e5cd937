import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const RETAIL = [
  { en: ["Retail sales", "shop sales", "selling in a shop"], de: ["Verkauf im Einzelhandel", "Einzelhandelsverkauf", "Verkauf"], th: ["การขายหน้าร้าน"] },
  { en: ["Customer advice", "advising customers", "sales advice"], de: ["Verkaufsberatung", "Kundenberatung"], th: ["การแนะนำสินค้าให้ลูกค้า"], near: ["Retail sales"] },
  { en: ["Cash handling", "handling cash"], de: ["Kassenführung", "Umgang mit Bargeld"], th: ["การจัดการเงินสด"] },
  { en: ["Till operation", "operating a till", "cash register", "checkout"], de: ["Kassieren", "Kassenbedienung", "Kassentätigkeit"], th: ["การรับชำระเงิน", "การคิดเงิน"], near: ["Cash handling"] },
  { en: ["POS systems", "point of sale", "EPOS"], de: ["Kassensysteme", "POS-Systeme"], th: ["ระบบ POS"], near: ["Till operation"] },
  { en: ["Visual merchandising"], de: ["Visual Merchandising", "Warenpräsentation"], th: ["การจัดแสดงสินค้า"] },
  { en: ["Window dressing", "window displays"], de: ["Schaufenstergestaltung", "Schaufensterdekoration"], th: ["การจัดดิสเพลย์หน้าร้าน"], within: ["Visual merchandising"] },
  { en: ["Shelf stacking", "stocking shelves", "replenishing shelves"], de: ["Regale auffüllen", "Regalpflege", "Warenverräumung"], th: ["การจัดเรียงสินค้า"] },
  { en: ["Merchandise ordering", "stock ordering"], de: ["Warenbestellung", "Warendisposition"], th: ["การสั่งซื้อสินค้า"], near: ["Inventory control"] },
  { en: ["Store management", "shop management", "branch management"], de: ["Filialleitung", "Marktleitung", "Ladenleitung"], th: ["การบริหารร้านค้า"] },
  { en: ["Fresh food counter", "deli counter"], de: ["Frischetheke", "Bedientheke", "Fleisch- und Wursttheke"], th: ["เคาน์เตอร์อาหารสด"] },
  { en: ["E-commerce", "online retail"], de: ["E-Commerce", "Onlinehandel", "Online-Handel"], th: ["อีคอมเมิร์ซ"] },
  { en: ["Online shop management", "running an online shop"], de: ["Onlineshop-Betreuung", "Onlineshop", "Online-Shop"], th: ["การดูแลร้านค้าออนไลน์"], within: ["E-commerce"] },
  { en: ["Online marketplaces", "marketplaces"], de: ["Online-Marktplätze", "Onlinemarktplätze"], th: ["มาร์เก็ตเพลส"], within: ["E-commerce"] },
  { all: ["Shopify"], within: ["Online shop management"] },
  { all: ["WooCommerce"], within: ["Online shop management"] },
  { all: ["Magento"], within: ["Online shop management"] },
  { all: ["Shopware"], within: ["Online shop management"] },
  { all: ["Amazon Seller Central", "Amazon Marketplace"], within: ["Online marketplaces"] },
  { all: ["Lazada"], within: ["Online marketplaces"] },
  { all: ["Shopee"], within: ["Online marketplaces"] },
  { en: ["Floristry", "flower arranging"], de: ["Floristik", "Blumenbinden"], th: ["การจัดดอกไม้"] },
] as const satisfies readonly SkillRow[];
