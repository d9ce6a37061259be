import type {Locale} from '@/core/config/markets'

export function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1)
}

export function capitalizeEveryWord(text: string): string {
  return text.replace(/(^|\s)\S/g, start => start.toUpperCase())
}

/** "petaling-jaya" for "Petaling Jaya". */
export function kebabCase(text: string): string {
  const plain = text.normalize('NFD').replace(/[\u0300-\u036f]/g, '')
  return (plain.match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? []).join('-').toLowerCase()
}

/** Names may come once per language, as in "<en>Somsak</en><th>สมศักดิ์</th>". One without a part for the language loses its marks only. */
export function removeLocaleHtmlTag(text: string | null | undefined, language: Locale): string | undefined {
  if (!text) return undefined
  const part = new RegExp(`<${language}>([\\s\\S]*?)</${language}>`).exec(text)
  return part ? part[1] : text.replace(/<[^>]*>/g, '')
}
