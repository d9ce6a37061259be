/*
 * Draws a white header row with a button on the left and the title in the remaining width. The
 * left side comes from the navigator's options if they yield something there; otherwise it is a
 * round close button that hands the navigation object to `pressBack`. Colours and shadow come from
 * the shared themed bar styles, while the row's layout is local.
 */
import {useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {pressBack} from '@/core/navigation/history/backPresses'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useTheme} from '@zv/kit/styles/theme'
import {barStyles, MIN_PADDING_TOP} from './barStyles'
import {NavigationBarTitle} from './NavigationBarTitle'
import type {HeaderProps} from './types'

interface VandraNavigationBarProps {
  title?: string
  /** The room to leave, when it isn't that of the device's status bar. */
  top?: number
  /**
   * Off when omitted, as a falsy entry in a style list is ignored.
   */
  withDropShadow?: boolean
  /**
   * Only `headerLeft` is read from these; the title comes from the `title` prop alone.
   */
  options?: HeaderProps['options']
}

/** A header with the design system's round close button. */
export function VandraNavigationBar({title, top, withDropShadow, options}: VandraNavigationBarProps) {
  const {t} = useLocale()
  const navigation = useNavigation()
  const bar = useTheme().getCurrentThemeStyle(barStyles)
  const insets = useSafeAreaInsets()
  // A `top` of 0 counts as given and leaves no room. Without it, an inset of 24 gives 24 and an
  // inset of 0 gives the minimum of 12. The padding stands last in the list, so no earlier style
  // can replace it.
  return (
    <View style={[withDropShadow && bar.shadow, bar.light, styles.row, {paddingTop: top ?? Math.max(insets.top, MIN_PADDING_TOP)}]}>
      {options?.headerLeft?.({}) ?? (
        <RoundButton small appearance="light" aria-label={t('close')} onPress={() => pressBack(navigation)}>
          <CrossedSmallDeleteRemoveFill />
        </RoundButton>
      )}
      <View style={styles.title}>
        <NavigationBarTitle title={title} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', columnGap: 16, paddingHorizontal: 12, paddingBottom: 12},
  title: {flex: 1},
})
