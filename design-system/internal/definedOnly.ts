/** Leaves unset keys out: a later `{backgroundColor: undefined}` would wipe the colour that an earlier style gives. */
export function definedOnly<Style extends object>(style: Style): Partial<Style> {
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)) as Partial<Style>
}
