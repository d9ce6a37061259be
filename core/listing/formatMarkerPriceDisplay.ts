/*
 * Shortens a price by walking up the tiers, rounding within the first that fits and moving on when
 * the result would reach a thousand.
 */
import {removeCommas} from '@/core/text/numbers'
import type {Say} from './wording'

/**
 * Must ascend, as the loop takes the first bound above the amount. The extra 1 lets exactly 1e12
 * read as 1T, while 2e12 passes every tier.
 */
const tiers = [
  {below: 1e6, divisor: 1e3, word: 'thousand'},
  {below: 1e9, divisor: 1e6, word: 'million'},
  {below: 1e12, divisor: 1e9, word: 'billion_short'},
  {below: 1e12 + 1, divisor: 1e12, word: 'trillion'},
] as const

/** "1.3M" for 1,250,000: at most three digits, unless all decimals are to be kept. Nothing for what is no number. */
export function formatMarkerPriceDisplay(
  value: number | string | undefined,
  t: Say,
  withSpace = false,
  noOfDecimal = 1,
  disableRoundedDecimal = false,
): string | null {
  const amount = Number.parseFloat(removeCommas(String(value ?? '')))
  if (Number.isNaN(amount)) return null
  if (amount < 1000) return String(amount)
  for (const {below, divisor, word} of tiers) {
    if (amount >= below) continue
    const exact = amount / divisor
    const rounded = Math.round(exact * 10 ** noOfDecimal) / 10 ** noOfDecimal
    // Taken from the unrounded value: 123.456 rounds to 123.5 but leaves 0.456, so it becomes 123,
    // not 124.
    const rest = exact - Math.floor(rounded)
    // 999,999 is a million, not a thousand thousands.
    if (Math.round(rounded) >= 1000 && (Math.abs(rest) < 0.1 || rest >= 0.5)) continue
    const isShort = disableRoundedDecimal || String(rounded).replace('.', '').length <= 3
    const number = isShort
      ? Number.isInteger(rounded)
        ? rounded
        : rounded.toFixed(noOfDecimal)
      : rest >= 0.5
        ? Math.ceil(rounded)
        : Math.floor(rounded)
    return `${number}${withSpace ? ' ' : ''}${t(word)}`
  }
  return '1T+'
}
