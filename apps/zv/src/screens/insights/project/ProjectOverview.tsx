/*
 * Draws the overview of a project as one scrolling column: a grid of facts, a grid of facilities,
 * the developer's name and a link to the project's page. The facts pass through mapProjectDetails,
 * which turns the mapped overview into rows and drops those without a value. Both grids are drawn
 * by DetailsSection, which tells a fact from a facility by whether the row has a value. A part
 * whose data is missing leaves nothing behind, not even its heading, so a sparse answer gives a
 * shorter page.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {facilitiesIconMapper} from '@/core/listing/facilitiesIconMapper'
import {formatThousands} from '@/core/text/numbers'
import {Divider} from '@/design-system/divider/Divider'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {BlockOutline} from '@/design-system/icons/BlockOutline'
import {BuildingsOutline} from '@/design-system/icons/BuildingsOutline'
import {Calendar1Outline} from '@/design-system/icons/Calendar1Outline'
import {CalendarTimeClockOutline} from '@/design-system/icons/CalendarTimeClockOutline'
import {CornerUnitOutline} from '@/design-system/icons/CornerUnitOutline'
import {DollarCurrencyMoneyCoinUsdOutline} from '@/design-system/icons/DollarCurrencyMoneyCoinUsdOutline'
import {Layers2StackOutline} from '@/design-system/icons/Layers2StackOutline'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {ColumnLayout} from '@zv/kit/layouts/column/ColumnLayout'
import {SMALL_ICON_SIZE} from '@zv/kit/styles/shared'
import {insightPage} from './insightPage'
import {LinkRow} from './LinkRow'
import type {ProjectOverview as Overview} from './mapProjectInsights'
import {priceRange} from './prices'

/**
 * Facilities past the fourth are cut off, and the order in which they arrive decides which four
 * stay.
 */
const MOST_FACILITIES = 4

/** What the project is: its facts, what people share there, and who built it. */
export function ProjectOverview({overview, searchId}: {overview: Overview; searchId?: string}) {
  const {t} = useLocale()
  const {trackClickProjectInsights} = useAnalytics()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // The default stands in for an absent list only, not for null, which the type doesn't allow
  // here.
  const {facilities = [], developer, url} = overview
  const details = mapProjectDetails(overview, t)

  // Tracking comes before opening, so the event is sent whether or not the browser manages to open
  // the page.
  function view(page: string) {
    trackClickProjectInsights({...insightPage, searchId, action: 'ClickViewProject', tab: 'Overview', url: page})
    // A failure to open is swallowed: without the catch the rejected promise would go unhandled.
    // The user simply stays on this screen.
    inAppBrowser.open(page).catch(() => {})
  }
  return (
    <ScrollView contentContainerStyle={{gap: spacing('x4'), padding: spacing('x4'), paddingBottom: bottom + spacing('x6')}}>
      <DetailsSection id="details-section" title={t('project_insight.project_details')} data={details} />
      <DetailsSection
        id="facilities-section"
        title={t('project_insight.facilities')}
        data={facilities.slice(0, MOST_FACILITIES).map(({code, name}) => ({id: code, title: name, icon: facilitiesIconMapper(code)}))}
      />
      {developer ? (
        <View style={{gap: spacing('x1')}}>
          <Text typography="label/m">{t('project_insight.developer')}</Text>
          <Text typography="body/s" {...injectViewId('developer-name')}>
            {developer}
          </Text>
        </View>
      ) : null}
      {url ? <LinkRow id="view-project-button" isPage text={t('project_insight.view_project')} onPress={() => view(url)} /> : null}
    </ScrollView>
  )
}

/**
 * One cell of either grid. A fact has a value and shows its title small above it; a facility has
 * none and shows the title alone. The id also becomes the stem of the cell's view ids, such as
 * "tenure-icon" and "tenure-value".
 */
interface Detail {
  id: string
  icon: SvgIcon
  title: string
  value?: string
}

function mapProjectDetails({type, price, completionYear, tenure, blocks, floors, units}: Overview, t: Translation['t']): Detail[] {
  // The order here is the order on the screen. Values may still be numbers, null or undefined at
  // this point, so that a single test below can decide for all rows.
  const rows: [id: string, icon: SvgIcon, title: string, value?: string | number | null][] = [
    ['type', BuildingsOutline, t('project_insight.type'), type],
    ['price', DollarCurrencyMoneyCoinUsdOutline, t('project_insight.prices_from_to'), priceRange(price?.min, price?.max, t)],
    ['completionYear', Calendar1Outline, t('project_insight.completion_year'), completionYear],
    ['tenure', CalendarTimeClockOutline, t('project_insight.tenure'), tenure?.name],
    ['blocks', BlockOutline, t('project_insight.blocks'), blocks],
    ['floors', Layers2StackOutline, t('project_insight.floors'), floors],
    ['units', CornerUnitOutline, t('project_insight.units'), units && formatThousands(units)],
  ]
  // An empty array adds nothing to the result of flatMap, which is how a row without a value
  // disappears. The test is for truthiness, so 0 goes the same way as null: 0 units stays 0
  // through the && above and the row is dropped, while 12 floors becomes "12".
  return rows.flatMap(([id, icon, title, value]) => (value ? {id, icon, title, value: String(value)} : []))
}

function DetailsSection({id, title, data}: {id: string; title: string; data: readonly Detail[]}) {
  const {spacing} = useVandra()
  // Large text gets the full width, since two columns would leave little room for each title and
  // value.
  const noOfColumns = useHasLargeText() ? 1 : 2
  // This has to stay below the hooks, because React needs the same hooks on each render even when
  // the data goes from empty to filled. Leaving here also drops the divider, so no line is drawn
  // under an absent section.
  if (data.length === 0) return null
  return (
    <View>
      <ColumnLayout
        id={id}
        title={title}
        data={data}
        noOfColumns={noOfColumns}
        renderItem={({id: detail, icon, title: name, value}, isLast) => (
          <View style={[styles.detail, {gap: spacing('x2'), marginBottom: isLast ? 0 : spacing('x4')}]} {...injectGroupId(detail)}>
            <Icon icon={icon} width={SMALL_ICON_SIZE} height={SMALL_ICON_SIZE} {...injectViewId(`${detail}-icon`)} />
            <View style={styles.texts}>
              {value ? (
                <>
                  <Text typography="body/xs" color="text/active/secondary" {...injectViewId(`${detail}-title`)}>
                    {name}
                  </Text>
                  <Text typography="label/xs" {...injectViewId(`${detail}-value`)}>
                    {value}
                  </Text>
                </>
              ) : (
                <Text typography="body/xs" {...injectViewId(`${detail}-title`)}>
                  {name}
                </Text>
              )}
            </View>
          </View>
        )}
      />
      <Divider />
    </View>
  )
}

const styles = StyleSheet.create({detail: {flexDirection: 'row'}, texts: {flex: 1}})
