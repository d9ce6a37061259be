const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** A title in pieces, of which every other one was typed: where words begin, or else anywhere. */
export function markWords(title: string, typed: string): string[] {
  const words = typed.trim().split(/\s+/).filter(Boolean)
  if (words.length === 0) return [title]
  const any = `(${words.map(escaped).join('|')})`
  const beginnings = title.split(new RegExp(`(?<=^|[\\s/(-])${any}`, 'i'))
  return beginnings.length > 1 ? beginnings : title.split(new RegExp(any, 'i'))
}
