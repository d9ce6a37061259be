import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {SitePlanSitePlanOutline} from '@/design-system/icons/SitePlanSitePlanOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {formatPrices} from '@kvt/base/price'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import {listingParameters} from '@kvt/listings/listingParameters'
import {Facts} from '@kvt/listings/page/Summary'
import {pageSourceOf} from '@kvt/listings/pageSource'
import {usePush} from '@kvt/navigation/usePush'
import type {ChildProperty, Project} from './Project'
import {t} from './texts'

const SIDE = 72

/** A type of home: its plan, price and size, and the ways to see and to ask more. */
export function FloorPlan({unit, project}: {unit: ChildProperty; project: Project}) {
  const {color, spacing, borderRadius} = useVandra()
  const open = usePush('ChildPropertyDetails')
  const openGallery = usePush('PropertyGallery')
  const openEnquiry = usePush('Enquiry')
  const source = pageSourceOf(project)
  const plan = unit.floorPlanImages?.[0]
  const [price] = unit.prices ?? []
  const hasPrice = Boolean(price?.min || price?.max)

  function showPlan() {
    const initialItemIndex = [...(project.medias ?? []), ...(project.floorPlanImages ?? [])].findIndex(({url}) => url === plan!.url)
    const eventSource = `${source}Gallery` as const
    // The project's own pictures may lack it.
    if (initialItemIndex < 0) openGallery({listing: {floorPlanImages: unit.floorPlanImages}, eventSource})
    else openGallery({listing: project, initialItemIndex, eventSource})
  }
  function enquire() {
    const action = hasPrice ? 'enquireFloorPlan' : 'contactForPrice'
    logEvent('view_item', {category: 'listingInteractions', action, source, content: 'Listing'}, listingParameters(project))
    const asksFor = hasPrice ? {floorPlanChecked: !plan} : {priceChecked: true}
    openEnquiry({listing: project, entities: entitiesOf(project), source, ...asksFor})
  }
  return (
    <View style={{gap: spacing('x2')}}>
      <Surface.Pressable
        role="link"
        backgroundColor={surfaceBackground}
        style={[styles.row, {gap: spacing('x3')}]}
        onPress={() => open({property: unit, parentListing: project, title: unit.title})}
      >
        <View style={[styles.plan, {borderRadius: borderRadius('medium'), borderColor: color('border/active/secondary')}]}>
          {plan ? (
            <MediaPicture media={plan} isWhole style={StyleSheet.absoluteFill} />
          ) : (
            <Icon icon={SitePlanSitePlanOutline} color="icon/inactive/primary" />
          )}
        </View>
        <View style={[styles.texts, {gap: spacing('x1')}]}>
          <Text typography="label/m">{unit.title}</Text>
          {hasPrice ? <Text typography="body/s">{formatPrices(unit.prices!)}</Text> : null}
          <Facts listing={unit} />
        </View>
        <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
      </Surface.Pressable>
      <View style={[styles.row, styles.ways, {gap: spacing('x2'), paddingLeft: SIDE + spacing('x3')}]}>
        {plan ? (
          <Button type="secondary" size="small" onPress={showPlan}>
            <Button.Text>{t('floor_plan')}</Button.Text>
          </Button>
        ) : null}
        <Button type="secondary" size="small" onPress={enquire}>
          <Button.Text>{t(hasPrice ? 'enquire' : 'contact_for_price')}</Button.Text>
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  ways: {flexWrap: 'wrap'},
  plan: {width: SIDE, height: SIDE, borderWidth: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1},
})
