import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Sheet} from '@/core/sheets/Sheet'
import type {SheetProps} from '@/core/sheets/types'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {shadowStyles} from '../../styles/shared'
import {useTheme} from '../../styles/theme'
import {HeaderHandle} from './HeaderHandle'

interface BottomSheetModalProps<Data> extends Pick<
  SheetProps<Data>,
  'ref' | 'aria-label' | 'children' | 'snapPoints' | 'style' | 'bottomInset' | 'keyboardBlurBehavior'
> {
  /** Each time it settles at a stop, so on opening and again between stops. */
  onOpen?: () => void
  onClose?: () => void
  onCustomChange?: (stop: number) => void
  isHandleVisible?: boolean
  isBackdropVisible?: boolean
  dismissOnBackdropPress?: boolean
  /** Keeps the content clear of the phone's bottom edge, and of the sheet's own edges unless `withLayoutPadding` is off. */
  withWrappedView?: boolean
  withLayoutPadding?: boolean
  bottomPadding?: number
  /** The distance to keep in place of the bottom edge and `bottomPadding`. */
  bottom?: number
  contentContainerStyle?: StyleProp<ViewStyle>
  onLayout?: ViewProps['onLayout']
}

/** The older screens' sheet. Its handle opens it with `present(data)` and closes it with `dismiss()`. */
export function BottomSheetModal<Data>({
  children,
  style,
  onOpen,
  onClose,
  onCustomChange,
  isHandleVisible = true,
  isBackdropVisible = true,
  dismissOnBackdropPress = false,
  withWrappedView = true,
  withLayoutPadding = true,
  bottomPadding = 24,
  bottom,
  contentContainerStyle,
  onLayout,
  ...sheet
}: BottomSheetModalProps<Data>) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const insets = useSafeAreaInsets()
  const backdrop = dismissOnBackdropPress ? 'closes' : 'stays'

  return (
    <Sheet<Data>
      {...sheet}
      grip={isHandleVisible ? <HeaderHandle /> : undefined}
      backdrop={isBackdropVisible ? backdrop : 'clear'}
      style={[styles.sheet, style]}
      onDismiss={onClose}
      onChange={stop => {
        if (stop >= 0) onOpen?.()
        onCustomChange?.(stop)
      }}
    >
      {content => {
        const drawn = typeof children === 'function' ? children(content) : children
        if (!withWrappedView) return drawn
        return (
          <View style={[{paddingBottom: bottom ?? insets.bottom + bottomPadding}, contentContainerStyle]} onLayout={onLayout}>
            {withLayoutPadding ? <View style={styles.content}>{drawn}</View> : drawn}
          </View>
        )
      }}
    </Sheet>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  sheet: {...shadowStyles(colors).appBarShadowBottom, borderTopLeftRadius: 16, borderTopRightRadius: 16},
  content: {paddingHorizontal: 16, paddingTop: 16},
}))
