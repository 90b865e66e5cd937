/** The class attribute of those names that apply: classNames("btn", small && "btn-sm"). */
export function classNames(...names: (string | false | undefined)[]): string {
  return names.filter(Boolean).join(" ");
}
