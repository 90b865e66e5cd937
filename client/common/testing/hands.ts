/*
 * Finds fields' and buttons' events for tests: one click by accessible name, one change with the
 * whole value at once.
 */
import { fireEvent, screen } from "@testing-library/react";

export const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));

export const type = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });
