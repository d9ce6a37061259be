const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** A title in pieces, of which every other one is a word that was typed. */
export function markWords(title: string, typed: string): string[] {
  const words = typed.trim().split(/\s+/).filter(Boolean)
  return words.length > 0 ? title.split(new RegExp(`(${words.map(escaped).join('|')})`, 'i')) : [title]
}
