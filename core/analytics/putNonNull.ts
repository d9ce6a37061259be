export type Fields = Record<string, unknown>

/** Writes the fields that have a value, in their order: reports tell "not known" from "none" by a field's absence. */
export function putNonNull<Target extends object>(target: Target, fields: Fields): Target {
  for (const [name, value] of Object.entries(fields)) if (value != null) Object.assign(target, {[name]: value})
  return target
}
