import {t} from '@/core/i18n/modular/t'
import {thousandSeparator} from '@/core/text/numbers'

/** An amount that no line break parts from its currency. */
export const money = (amount: number) => t('common:money', {amount: thousandSeparator(amount) ?? 0})
