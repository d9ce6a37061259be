import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {STATUS_BAR_TRANSLUENT} from '@/core/navigation/barSizes'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Modal} from '@/platform/modal'
import {ButtonV2} from '@zv/kit/controls/buttons/ButtonV2'

interface FilterToolTipProps {
  content: string
  buttonText: string
  onPress: () => void
  visible: boolean
  /** A press beside it, Escape or the back button. The caller closes it. */
  onBackdropPress: () => void
  /** Points at the buttons of the navigation bar instead of the filters below it. */
  isOnNavBar?: boolean
  /** The button is the last of the navigation bar. */
  isAtEnd?: boolean
}

/** Explains a button of the results' header, and offers one thing to do. */
export function FilterToolTip({content, buttonText, onPress, visible, onBackdropPress, isOnNavBar, isAtEnd}: FilterToolTipProps) {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  return (
    <Modal
      transparent
      statusBarTranslucent={STATUS_BAR_TRANSLUENT}
      navigationBarTranslucent={STATUS_BAR_TRANSLUENT}
      visible={visible}
      onRequestClose={onBackdropPress}
      aria-label={content}
    >
      <View style={[styles.screen, {marginTop: top}]}>
        <View style={[styles.tip, isOnNavBar ? styles.onNavBar : styles.onFilters]}>
          <View style={[styles.arrow, isOnNavBar ? styles.arrowAtEnd : styles.arrowAtStart, isAtEnd && {marginRight: 0}]} />
          <View style={styles.box}>
            <Text typography="label/xs" color="text/active/tertiary">
              {content}
            </Text>
            <ButtonV2 type="light" title={buttonText} onPress={onPress} />
          </View>
        </View>
        {/* Last, so that the focus goes to the button. */}
        <Pressable style={StyleSheet.absoluteFill} onPress={onBackdropPress} tabIndex={-1} aria-hidden />
      </View>
    </Modal>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius, popoverBorderRadius}) => {
  const backgroundColor = color('fill/neutral/quaternary')
  const height = spacing('x3')
  return {
    screen: {flex: 1},
    tip: {position: 'absolute', zIndex: 1},
    onNavBar: {top: spacing('x10'), right: spacing('x4')},
    onFilters: {top: 2 * spacing('x14') + spacing('x8'), left: spacing('x4')},
    arrow: {
      width: 0,
      height: 0,
      borderBottomWidth: height,
      borderLeftWidth: height,
      borderRightWidth: height,
      borderBottomColor: backgroundColor,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      transform: [{translateY: spacing('x1')}],
    },
    arrowAtEnd: {alignSelf: 'flex-end', marginRight: spacing('x10')},
    arrowAtStart: {marginLeft: 10},
    box: {
      width: 288,
      gap: 16,
      padding: spacing('x4'),
      borderRadius: borderRadius(popoverBorderRadius()),
      backgroundColor,
      elevation: 4,
      shadowColor: color('fill/inactive/secondary'),
      shadowOffset: {width: 0, height: 4},
      shadowOpacity: 0.12,
      shadowRadius: 8,
    },
  }
})
