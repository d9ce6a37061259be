import {useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useTheme} from '@zv/kit/styles/theme'
import {barStyles} from './barStyles'
import {NavigationBarTitle} from './NavigationBarTitle'
import type {HeaderProps} from './types'

interface VandraNavigationBarProps {
  title?: string
  /** The room to leave, when it isn't that of the device's status bar. */
  top?: number
  withDropShadow?: boolean
  options?: HeaderProps['options']
}

/** A header with the design system's round close button. */
export function VandraNavigationBar({title, top, withDropShadow, options}: VandraNavigationBarProps) {
  const {t} = useLocale()
  const navigation = useNavigation()
  const kit = useTheme().getCurrentThemeStyle(barStyles)
  const insets = useSafeAreaInsets()
  return (
    <View style={[withDropShadow && kit.shadow, kit.light, styles.row, {paddingTop: top ?? insets.top}]}>
      {options?.headerLeft ? (
        options.headerLeft({})
      ) : (
        <RoundButton small aria-label={t('close')} style={styles.close} onPress={() => navigation.goBack()}>
          <CrossedSmallDeleteRemoveFill />
        </RoundButton>
      )}
      <NavigationBarTitle title={title} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingBottom: 12},
  close: {marginRight: 16},
})
