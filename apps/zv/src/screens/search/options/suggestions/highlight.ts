const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** A text before, inside and after the part that matches what was typed: the beginning of a word, or else any part. */
export function highlight(text: string, typed: string): [before: string, match: string, after: string] {
  const part = escaped(typed.trim())
  const match = part && (new RegExp(`(?<=^|[\\s/(-])${part}`, 'i').exec(text) ?? new RegExp(part, 'i').exec(text))
  if (!match) return [text, '', '']
  const end = match.index + match[0].length
  return [text.slice(0, match.index), text.slice(match.index, end), text.slice(end)]
}
