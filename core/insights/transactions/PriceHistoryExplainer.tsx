import {View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {unescapeHtml} from '@/core/text/masking'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {linking} from '@/platform/linking'
import {mapFilterLevelToText} from '../locationText'
import {getSourceOption, TRANSACTION_SITE, TRANSACTION_SITE_ADDRESS} from './transactionSite'
import type {RowContext} from './transactionTexts'

/** Where the transactions took place, and who knows of them. */
export function PriceHistoryExplainer({context: {listing, market, say}, priceFilterKey}: {context: RowContext; priceFilterKey?: string}) {
  const {spacing} = useVandra()
  const location = mapFilterLevelToText(listing, priceFilterKey, say)
  const name = getSourceOption(market)
  return (
    <View style={{gap: spacing('x1')}}>
      <Text typography="caption/xs" {...sharedId('explainerText')}>
        {location
          ? unescapeHtml(say('past_transactions.transaction_history_footer', {location}))
          : say('past_transactions.transaction_history_footer_nearby')}
      </Text>
      {name ? (
        <MarkedText
          typography="caption/xs"
          color="text/active/secondary"
          {...sharedId('sourceText')}
          onLinkPress={() => void linking.openURL(TRANSACTION_SITE_ADDRESS).catch(() => {})}
        >
          {say('past_transactions.transaction_history_footer_source', {name: name === TRANSACTION_SITE ? `<b>${name}</b>` : name})}
        </MarkedText>
      ) : null}
    </View>
  )
}
