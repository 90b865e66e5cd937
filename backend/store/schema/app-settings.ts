/*
 * Stores application settings as one jsonb value per field name.
 */
import type { Migration } from "./migration";

export const appSettingsSchema: Migration[] = [
  {
    id: "app-settings-1",
    sql: "create table app_settings (field text primary key, value jsonb not null)",
  },
];
