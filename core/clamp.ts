/** The nearest value within the bounds. Where they cross, the least holds. */
export const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));
