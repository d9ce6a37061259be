import {StyleSheet, View} from 'react-native'
import {usePush} from '@/core/navigation/usePush'
import {surfaceBackground} from '@/core/places/surfaceBackground'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {SitePlanSitePlanOutline} from '@/design-system/icons/SitePlanSitePlanOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatPrices} from '@kvt/base/price'
import {Facts} from '@kvt/listings/page/Summary'
import type {ChildProperty, Project} from './Project'

const SIDE = 72

/** A type of home: its plan, price and size. Its page has the rest. */
export function FloorPlan({unit, project}: {unit: ChildProperty; project: Project}) {
  const {color, spacing, borderRadius} = useVandra()
  const open = usePush('ChildPropertyDetails')
  const plan = unit.floorPlanImages?.[0]
  return (
    <Surface.Pressable
      role="link"
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x3')}]}
      onPress={() => open?.({property: unit, parentListing: project, title: unit.title})}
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
        <Text typography="body/s">{formatPrices(unit.prices ?? [])}</Text>
        <Facts listing={unit} />
      </View>
      <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  plan: {width: SIDE, height: SIDE, borderWidth: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1},
})
