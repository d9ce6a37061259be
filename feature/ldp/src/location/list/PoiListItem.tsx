import {StyleSheet, View} from 'react-native'
import {distanceText} from '@/core/places/distanceText'
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {getCustomMarkerSpec} from '@/core/places/pins/getCustomMarkerSpec'
import {Icon} from '@/design-system/icon/Icon'
import {WalkingWalkFill} from '@/design-system/icons/WalkingWalkFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import type {Poi} from '../data/Poi'
import {LineBadges} from './LineBadges'
import {surfaceBackground} from './surfaceBackground'

/** A place nearby and the walk to it. */
export function PoiListItem({item, onPress}: {item: Poi; onPress: () => void}) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      testID={item.id}
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x2'), paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')}]}
      onPress={onPress}
    >
      <CustomMapMarker {...getCustomMarkerSpec(item.category)} />
      <View style={[styles.name, {gap: spacing('x1')}]}>
        <Text typography="label/s" numberOfLines={1}>
          {item.name.trim()}
        </Text>
        <LineBadges badges={item.badges} />
      </View>
      <View style={styles.walk}>
        <View style={[styles.row, {gap: spacing('x1')}]}>
          <Icon icon={WalkingWalkFill} width={16} height={16} />
          <Text typography="label/s">{listingText('minute_short', {count: item.walkingTime ?? 0})}</Text>
        </View>
        <Text typography="body/xs" color="text/active/secondary">
          {listingText(...distanceText(item.walkingDistance ?? 0, 'nearbyPlace'))}
        </Text>
      </View>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  name: {flex: 1},
  walk: {alignItems: 'flex-end'},
})
