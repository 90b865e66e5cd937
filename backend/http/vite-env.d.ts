/** What the pages were built with and the backend has to know. */
interface ImportMetaEnv {
  readonly VITE_BOOKING_ORIGIN?: string;
  readonly VITE_BOOKING_WIDGET?: string;
}

interface ImportMeta {
  readonly env: ImportMetaEnv;
}
