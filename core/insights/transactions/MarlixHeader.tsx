import {StyleSheet} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {OpenLinkExternalOutline} from '@/design-system/icons/OpenLinkExternalOutline'
import {Trending1TrendsFill} from '@/design-system/icons/Trending1TrendsFill'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useVandra} from '@/design-system/theme/useVandra'
import {linking} from '@/platform/linking'
import {constructMarlixUrl, TRANSACTION_SITE} from './transactionSite'
import type {RowContext} from './transactionTexts'

interface MarlixHeaderProps {
  context: RowContext
  priceFilterKey?: string
  /** Shows them in the app instead. */
  openSales?: () => void
  onPress?: (url: string) => void
}

/** Leads to the newest transactions, which the list leaves out. */
export function MarlixHeader({context: {listing, say}, priceFilterKey, openSales, onPress}: MarlixHeaderProps) {
  const {spacing} = useVandra()
  const url = constructMarlixUrl(listing, priceFilterKey)
  const text = openSales
    ? say('past_transactions.latest_sales_in_app')
    : say('past_transactions.marlix_banner_description', {name: TRANSACTION_SITE})
  return (
    <Card.Pressable
      role="link"
      {...sharedId('bannerContainer')}
      backgroundColor={surfaceBackground}
      style={[styles.banner, {gap: spacing('x3'), marginHorizontal: spacing('x4'), marginVertical: spacing('x2'), padding: spacing('x3')}]}
      onPress={() => {
        onPress?.(url)
        if (openSales) openSales()
        else linking.openURL(url).catch(() => {})
      }}
    >
      <Icon icon={Trending1TrendsFill} />
      <MarkedText typography="body/xs" style={styles.text} marked={{typography: 'label/s', style: styles.name}}>
        {text}
      </MarkedText>
      <Icon icon={openSales ? ChevronRightSmallOutline : OpenLinkExternalOutline} width={20} height={20} />
    </Card.Pressable>
  )
}

const styles = StyleSheet.create({
  banner: {flexDirection: 'row', alignItems: 'center'},
  text: {flex: 1},
  name: {textDecorationLine: 'underline'},
})
