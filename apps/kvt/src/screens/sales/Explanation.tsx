import {useState} from 'react'
import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatSaleMonth} from '@kvt/base/dates'
import {t} from './texts'
import type {TransactionWindow} from './transactionQueries'

/** The months that sales are of. */
export const intervalOf = (window?: TransactionWindow | null) =>
  window ? {from: formatSaleMonth(window.from), to: formatSaleMonth(window.to)} : undefined

interface ExplanationProps {
  /** How many sales the figures are made of, and when they were. */
  total?: number | null
  interval: ReturnType<typeof intervalOf>
}

/** How figures of past sales come about, for whoever wants to know. */
export function Explanation({total, interval}: ExplanationProps) {
  const {spacing} = useVandra()
  const [isExplained, setExplained] = useState(false)
  return (
    <View>
      <Text
        role="button"
        aria-expanded={isExplained}
        typography="label/s"
        color="text/focus/primary"
        style={{paddingVertical: spacing('x3')}}
        onPress={() => setExplained(!isExplained)}
      >
        {t('how_is_this_calculated')}
      </Text>
      {isExplained && (
        <Text typography="body/s" style={{paddingTop: spacing('x2')}}>
          {[
            interval && total && t('price_calculated', {count: total, sales: total.toLocaleString('en'), ...interval}),
            t('price_calculated_median'),
            t('median_psf_desc'),
          ]
            .filter(Boolean)
            .join('\n\n')}
        </Text>
      )}
    </View>
  )
}
