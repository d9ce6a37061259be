/*
 * Compares a project's median price per area with its district's, first by growth and then by
 * where the two stand now. The figures in growth drive the words: wayOf turns each into higher,
 * lower or equal, and that picks the sentence, the icon and the colour. The medians in trends only
 * fill the tables. Each info title and the link ask the caller for a different explanation through
 * onModalPress.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {perAreaPrice} from '@/core/insights/figures'
import {ListingIntent} from '@/core/market-data/codes'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDoubleDownFill} from '@/design-system/icons/ChevronDoubleDownFill'
import {ChevronDoubleUpFill} from '@/design-system/icons/ChevronDoubleUpFill'
import {MinusSmallFill} from '@/design-system/icons/MinusSmallFill'
import {Text} from '@/design-system/text/Text'
import {withBold} from '@/design-system/text/withBold'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {InfoTitle} from './InfoTitle'
import {LinkRow} from './LinkRow'
import type {Trends} from './mapProjectInsights'
import type {ModalInfoType} from './ProjectInsightViewModel'
import {changeText, type Growth, trendMonths, wayOf} from './trends'
import {TrendTable} from './TrendTable'

interface TrendSectionProps {
  /**
   * From mapPriceInsightsResponse this has a recent median for the project, or there are no trends
   * at all. The other three medians may be missing and then show as a dash.
   */
  trends: Trends
  growth: Growth
  intent: string
  /**
   * Without a district the sentences speak of it in general words, and the tables use a general
   * heading.
   */
  district?: {code: string; name: string} | null
  onModalPress: (what: ModalInfoType) => void
}

/** What has become of the prices, beside those of the district. */
export function TrendSection({trends, growth, intent, district, onModalPress}: TrendSectionProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {projectInsightScreen: ids} = useAutomationTest()
  // These labels come from the helper and not from the trends, so they have to agree with the
  // periods that the medians cover.
  const {now, before} = trendMonths()
  // A district named East with the code D15 reads "East (D15)".
  const place = district ? `${district.name} (${district.code})` : t('project_insight.the_district')
  // Whatever isn't a sale counts as rented. The word becomes part of two translation keys:
  // "psf_sold" for the title and, for instance, "sold_higher" for the sentence.
  const kind = intent === ListingIntent.Sale ? 'sold' : 'rented'
  const {project, difference, gap} = growth
  const own = ({higher: 'grew', lower: 'declined', equal: 'unchanged'} as const)[wayOf(project)]
  // The words turn round here, because the sentence is about the district while the difference is
  // seen from the project. A difference of 4 that counts as higher picks "district_lower" here and
  // "faster" in the summary.
  const beside = ({higher: 'district_lower', lower: 'district_higher', equal: 'district_equal'} as const)[wayOf(difference)]

  // The tables show a change through changeText, whereas the sentences use Math.abs, since words
  // such as "grew" or "declined" already give the direction.
  const change = (value: number) => ({text: changeText(value), color: looks[wayOf(value)].color})
  // A median that is missing, null or 0 gives a dash, so a row keeps its cells and the columns
  // stay comparable.
  const psf = (median: Trends['recentYearProject']) => ({
    text: median?.medianPsf ? perAreaPrice(median.medianPsf, t) : '-',
  })
  return (
    <View style={{gap: spacing('x3')}}>
      <InfoTitle
        id="trend-median-psf-growth-header"
        typography="label/s"
        title={t('project_insight.growth_of_psf', {date: before})}
        onPress={() => onModalPress('PriceTrendYearlyPsfGrowth')}
      />
      <Summary
        id="trend-median-psf-growth-summary"
        way={wayOf(difference)}
        text={t(`project_insight.${({higher: 'faster', lower: 'slower', equal: 'match'} as const)[wayOf(difference)]}`)}
      >
        {withBold(
          [
            t(`project_insight.${own}`, {value: Math.abs(project)}),
            t(`project_insight.${beside}`, {difference: Math.abs(difference), district: place}),
          ].join(' '),
        )}
      </Summary>
      <TrendTable
        id={ids.growthTableRoot}
        district={district?.code}
        rows={[
          [t('project_insight.table_change'), change(project), change(growth.district)],
          [now, psf(trends.recentYearProject), psf(trends.recentYearDistrict)],
          [before, psf(trends.thirdYearProject), psf(trends.thirdYearDistrict)],
        ]}
      />
      <LinkRow
        id="trend-median-psf-growth-more-info"
        text={t('project_insight.why_district')}
        onPress={() => onModalPress('PriceTrendYearlyPsfDistrictComparison')}
      />
      <Divider />
      <InfoTitle
        id="trend-last-year-psf-growth-header"
        typography="label/s"
        title={t(`project_insight.psf_${kind}`)}
        onPress={() => onModalPress('PriceTrendMedianPsfTransacted')}
      />
      <Summary id="trend-last-year-psf-growth-summary" way={wayOf(gap)} text={`${Math.abs(gap)}%`}>
        {withBold(t(`project_insight.${kind}_${wayOf(gap)}`, {value: Math.abs(gap), district: place}))}
      </Summary>
      <TrendTable
        id={ids.medianTableRoot}
        district={district?.code}
        rows={[[t('project_insight.table_median'), psf(trends.recentYearProject), psf(trends.recentYearDistrict)]]}
      />
    </View>
  )
}

/** Here more is better: it is the value of a home that somebody may buy. */
const looks = {
  higher: {icon: ChevronDoubleUpFill, iconColor: 'icon/success/primary', color: 'text/success/primary'},
  lower: {icon: ChevronDoubleDownFill, iconColor: 'icon/error/primary', color: 'text/error/primary'},
  equal: {icon: MinusSmallFill, iconColor: undefined, color: undefined},
} as const

/**
 * The way has to be a key of looks, which decides icon and colours together so that they can't
 * disagree. For "equal" both colours are undefined, so neither the icon nor the text is told to
 * take one.
 */
function Summary({id, way, text, children}: {id: string; way: keyof typeof looks; text: string; children: ReactNode}) {
  const {spacing} = useVandra()
  const {icon, iconColor, color} = looks[way]
  return (
    <View {...injectGroupId(id)}>
      <View style={[styles.summary, {gap: spacing('x2')}]} {...injectGroupId(`${id}-content`)}>
        <Icon icon={icon} color={iconColor} {...injectViewId(`${id}-icon`)} />
        <View style={styles.text}>
          <Text typography="label/m" color={color} {...injectViewId(`${id}-trend`)}>
            {text}
          </Text>
          <Text typography="body/s" {...injectViewId(`${id}-description`)}>
            {children}
          </Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({summary: {flexDirection: 'row'}, text: {flex: 1, gap: 2}})
