import type {t as translate} from '@/core/i18n/older/t'
import {formatThousands, inCurrency} from '@/core/text/numbers'

type Translate = typeof translate

const isYear = (id?: string) => id === 'mintop' || id === 'maxtop'

interface RangeValue {
  value?: string | number
  /** The filter. */
  attribute?: string
  /** Currency in front or unit behind. */
  prefix?: string
  suffix?: string
  /** The text for a side that is open. */
  defaultValue?: string
}

export function formatRangeValue({value, attribute, prefix = '', suffix, defaultValue}: RangeValue) {
  if (!value) return defaultValue
  const amount = inCurrency(prefix, isYear(attribute) ? value : formatThousands(value))
  return suffix ? `${amount} ${suffix}` : amount
}

/** Both sides of a range in one text. */
export function getRangeDisplayValue(
  minimum: string | undefined,
  maximum: string | undefined,
  t: Translate,
  id?: string,
  whenOpen?: string,
) {
  if (minimum && maximum) return t('range_min_max', {value1: minimum, value2: maximum})
  if (minimum) return t(isYear(id) ? 'build_year_min' : 'range_min', {value: minimum})
  if (maximum) return t(isYear(id) ? 'build_year_max' : 'range_max', {value: maximum})
  return whenOpen ?? t('range_min_max', {value1: t('filter_any'), value2: t('filter_any')})
}
