import {operatorSettings} from '@/core/config/operatorSettings'
import {commonRegexp} from '@/core/text/commonRegexp'

/** What agents may not write into their posts, in the order in which it is looked for. */
export const SensitiveKeyType = {
  Email: 'email',
  Website: 'website',
  Line: 'line',
  Phone: 'phone',
  CompetitorName: 'competitorName',
} as const
export type SensitiveKeyType = (typeof SensitiveKeyType)[keyof typeof SensitiveKeyType]

interface Segment {
  text: string
  isMasked: boolean
  /** Its key among the original values. */
  originalValue?: string
  maskedValue?: string
  maskingType?: SensitiveKeyType
  enableMask?: true
}

const eitherCase = (letters: string) => [...letters].map(letter => `[${letter.toLowerCase()}${letter.toUpperCase()}]`).join('')
const {name, ending} = operatorSettings.competitor

/** The first group, where there is one, is what to hide: the rest was matched to be passed over. */
const patterns: Record<SensitiveKeyType, string> = {
  email: commonRegexp.emailInText,
  website: commonRegexp.website,
  line: '(?:LineId|Line Id|Line-Id|ไอดีไลด์|Line ID|Line ?@|Line ?:|Line ?- |Line ?:-)(?:-|:)? ?[@a-zA-Z0-9][^\\s<>]*',
  phone: `${commonRegexp.numberRange}|(?<hidden>${commonRegexp.phoneNumber})`,
  // Without a name nothing matches.
  competitorName: name ? `${name}\\s*\\.?\\s*${eitherCase(ending)}\\b\\s*` : '(?!)',
}

/** What stands in place of a match. */
export const maskFunctions: Record<SensitiveKeyType, (match: string) => string> = {
  email: match => `${match[0]}*****@*****`,
  website: match => `www.${match[0]}*****`,
  line: match => match.replace(/^(Line[- ]?I[dD]|Line|ไอดีไลด์)[^]*/, '$1*******'),
  phone: match => {
    const digits = match.replace('(', '')
    return `${digits.slice(0, digits.startsWith('+') ? 2 : 1)}*****`
  },
  competitorName: () => '*****',
}

const plain = (text: string): Segment[] => (text ? [{text, isMasked: false}] : [])
const bare = (text: string) => text.replace(/\s/g, '').toLowerCase()

/** Masks one kind of detail in a text. */
export function maskItemRN(
  text: string,
  pattern: string,
  kind: SensitiveKeyType,
  allowed: readonly string[],
  originals: Map<string, string>,
): Segment[] {
  const segments: Segment[] = []
  let position = 0
  let count = 0
  const search = new RegExp(pattern, 'g')
  // Phones name no groups in what `matchAll` finds.
  for (let match = search.exec(text); match; match = search.exec(text)) {
    // The blanks around it stay.
    const found = match[0].trim()
    const start = match.index + match[0].indexOf(found)
    const isPassedOver = match.groups !== undefined && match.groups.hidden === undefined
    if (isPassedOver || allowed.some(entry => bare(entry).includes(bare(found)))) continue
    const masked = maskFunctions[kind](found)
    const key = `${kind}_${count++}`
    originals.set(key, found)
    segments.push(...plain(text.slice(position, start)))
    segments.push({text: masked, isMasked: true, originalValue: key, maskedValue: masked, maskingType: kind, enableMask: true})
    position = start + found.length
  }
  return [...segments, ...plain(text.slice(position))]
}

/** What is masked already is not looked into again. */
export function applyMaskingRN(text: string, allowed: readonly string[] = [], skipped: readonly SensitiveKeyType[] = []) {
  const originalValueMap = new Map<string, string>()
  let segments = plain(text.replace(/\r\n?/g, '\n'))
  for (const kind of Object.values(SensitiveKeyType)) {
    if (skipped.includes(kind)) continue
    segments = segments.flatMap(segment =>
      segment.isMasked ? [segment] : maskItemRN(segment.text, patterns[kind], kind, allowed, originalValueMap),
    )
  }
  return {segments, originalValueMap}
}

export const segmentsToString = (segments: readonly Segment[]) => segments.map(({text}) => text).join('')

export const applyMaskingToString = (...args: Parameters<typeof applyMaskingRN>) => segmentsToString(applyMaskingRN(...args).segments)
