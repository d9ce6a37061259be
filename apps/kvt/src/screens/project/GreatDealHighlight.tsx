import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {showsGreatDealInformation} from '@kvt/listings/greatDeal'
import {listingParameters} from '@kvt/listings/listingParameters'
import {usePush} from '@kvt/navigation/usePush'
import type {Project} from './Project'
import {t} from './texts'

/** Says beside the price that there is more to it, and leads there. */
export function GreatDealHighlight({project}: {project: Project}) {
  const {spacing} = useVandra()
  const openDeal = usePush('GreatDealsFullInformation')
  if (!showsGreatDealInformation(project)) return null
  function open() {
    const told = {
      category: 'listingInteractions',
      action: 'seeAvailableDeals',
      source: 'gdnpdp',
      content: 'Listing',
    } as const
    logEvent('see_available_deals', told, listingParameters(project))
    openDeal({listing: project})
  }
  return (
    <Surface.Pressable
      role="link"
      backgroundColor="fill/active/secondary"
      borderRadius="medium"
      style={[styles.row, {gap: spacing('x3'), padding: spacing('x3')}]}
      onPress={open}
    >
      <Icon icon={PercentSalesOutline} color="text/focus/primary" />
      <View style={styles.texts}>
        <Text typography="label/s">{project.greatDeal?.title ?? t('great_property_deals_tag')}</Text>
        <Text typography="body/xs">{t('great_property_deal_link')}</Text>
      </View>
      <Icon icon={ChevronRightSmallOutline} />
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
