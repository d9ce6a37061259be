import type {LocaleCode} from '@/core/config/markets'

/** Groups a number in thousands and leaves its fraction alone. Nothing for nothing, and for the number 0. */
export function thousandSeparator(value?: string | number | null): string | null {
  return value ? String(value).replace(/(?<!\.\d*)\B(?=(\d{3})+(?!\d))/g, ',') : null
}

export function removeCommas(text?: string | null): string {
  return text?.replaceAll(',', '') ?? ''
}

/** Groups an amount afresh while it is typed. */
export function formatAmount(text?: string | null): string {
  return thousandSeparator(removeCommas(text)) ?? ''
}

const formatters = new Map<string, Intl.NumberFormat>()

/** A number as readers of the locale write it; what is no number comes back unchanged. */
export function formatThousands<Value>(value: Value, locale: LocaleCode = 'en-SG', keepDecimals = false): Value | string {
  const number = asNumber(value, keepDecimals)
  if (number === undefined) return value
  const formatter = formatters.get(locale) ?? new Intl.NumberFormat(locale)
  formatters.set(locale, formatter)
  return formatter.format(number)
}

/** The number that a number or a text of digits stands for, and nothing for anything else. */
export function asNumber(value: unknown, keepDecimals = true): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value
  if (!isNumber(number)) return undefined
  return keepDecimals ? number : Math.trunc(number)
}

export function asNumberArray(list: readonly unknown[]): number[] {
  return list.flatMap(entry => asNumber(entry) ?? [])
}

export function isNumber(value: unknown): value is number {
  return typeof value === 'number' && !Number.isNaN(value)
}

export function isPositiveNumber(value: unknown): value is number {
  return isNumber(value) && value > 0
}

/** Either side of a range may be open. */
export function isRangeInputValid(minimum?: string | number | null, maximum?: string | number | null): boolean {
  return !minimum || !maximum || Number(minimum) <= Number(maximum)
}

export function extractDigits(value?: string | number | null): string {
  return String(value ?? '').replace(/\D/g, '')
}

/** "S$ 500" and "฿500": letters stand off the number, a sign doesn't. */
export const inCurrency = (currency: string, value: string | number | null) => `${currency}${/\w/.test(currency) ? ' ' : ''}${value}`
