import {t} from '@/core/i18n/modular/t'
import {thousandSeparator} from '@/core/text/numbers'

/** An amount in the market's currency. */
export const money = (amount: number) => t('common:money', {amount: thousandSeparator(amount) ?? 0})
