import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import {Section} from '@kvt/listings/page/Section'
import type {Project} from './Project'
import {t} from './texts'

const day = new Intl.DateTimeFormat('en-GB', {day: 'numeric', month: 'long'})

/** What the developer adds for those who buy now. */
export function GreatDealInformation({project: {greatDeal}}: {project: Project}) {
  const {spacing} = useVandra()
  const {dealTypes, dealEndDate, remarks} = greatDeal!
  const offers = [...dealTypes!].sort((a, b) => a.displayOrder - b.displayOrder)
  return (
    <Section title={t('great_property_deals_tag')}>
      <View style={{gap: spacing('x2')}}>
        {offers.map(({valueCode, description}) => (
          <View key={valueCode} style={[styles.offer, {gap: spacing('x3')}]}>
            <Icon icon={PercentSalesOutline} color="text/focus/primary" />
            <Text typography="label/s" style={styles.text}>
              {description}
            </Text>
          </View>
        ))}
      </View>
      <Text typography="body/s">{t('great_deal_until', {date: day.format(Date.parse(dealEndDate!))})}</Text>
      {remarks ? <HtmlRenderer htmlString={remarks} /> : null}
    </Section>
  )
}

const styles = StyleSheet.create({offer: {flexDirection: 'row', alignItems: 'center'}, text: {flex: 1}})
