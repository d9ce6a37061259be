/*
 * Lays a saved place out as a card: the place and an optional menu button on top, the ways to it
 * in columns under a divider. Whatever `Commute` needs is gathered into `commute` and passed on
 * whole. `Commute` then either calls back with the ways to be drawn here or fills the lower part
 * with its own loading state or notice. The place and the menu are two pressables side by side,
 * not one inside the other, so each has its own press.
 */
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {PlaceOnMap} from '@/core/places/list/PlaceOnMap'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SMALL_ICON_SIZE} from '@zv/kit/styles/shared'
import {Commute, type CommuteProps} from './Commute'

interface SavedLocationCardItemProps extends CommuteProps {
  index: number
  onPress: () => void
  /**
   * Without it no menu button is rendered, and the place takes the whole width of the row.
   */
  onOverflowPress?: () => void
}

/** A place of the user's own on a card, the ways to it side by side. */
export function SavedLocationCardItem({index, onPress, onOverflowPress, ...commute}: SavedLocationCardItemProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // `poi` is not taken out of the props on its own, because `Commute` needs it too. The `id` goes
  // into the view ids of both pressables, which tells the cards of a list apart.
  const {id, name} = commute.poi
  return (
    <Surface backgroundColor="surface" elevation="soft/down/small" borderRadius="medium">
      <View style={styles.row}>
        <Surface.Pressable
          role="button"
          {...injectViewId(`poi-card-${id}`)}
          backgroundColor={surfaceBackground}
          borderRadius="medium"
          style={[styles.row, styles.wide, {gap: spacing('x2'), padding: spacing('x3')}]}
          onPress={onPress}
        >
          <PlaceOnMap poi={commute.poi} index={index} />
        </Surface.Pressable>
        {onOverflowPress && (
          <Surface.Pressable
            role="button"
            aria-label={t('change_place', {name})}
            {...injectViewId(`overflow-button-${id}`)}
            borderRadius="full"
            backgroundColor={surfaceBackground}
            style={{padding: spacing('x3')}}
            onPress={onOverflowPress}
          >
            <Icon icon={DotVerticalMenuGrabFill} />
          </Surface.Pressable>
        )}
      </View>
      <Divider />
      <View style={{padding: spacing('x3')}}>
        <Commute {...commute}>
          {ways => (
            <View style={styles.ways}>
              {ways.map(({title, icon, time, distance}) => (
                <View key={title} style={[styles.way, {gap: spacing('x1')}]} role="group" aria-label={title}>
                  <Icon icon={icon} width={SMALL_ICON_SIZE} height={SMALL_ICON_SIZE} />
                  <Text typography="label/s" numberOfLines={2}>
                    {time}
                  </Text>
                  <Text typography="body/xs" color="text/active/secondary">
                    {distance}
                  </Text>
                </View>
              ))}
            </View>
          )}
        </Commute>
      </View>
    </Surface>
  )
}

/**
 * `wide` gives the place the room that the menu button leaves. `way` gives each column an equal
 * share, so three ways get a third of the width each and two get half.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  wide: {flex: 1},
  ways: {flexDirection: 'row'},
  way: {flex: 1, alignItems: 'center'},
})
