import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {noPointer, whileLoading} from '@/design-system/button/whileLoading'
import {compound} from '@/design-system/internal/compound'
import {copyIcon} from '@/design-system/internal/copyIcon'
import {RowText} from '@/design-system/internal/RowText'
import {Spinner} from '@/design-system/spinner/Spinner'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import type {SurfacePressableProps} from '@/design-system/surface/SurfacePressable'
import type {TextProps} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {
  BORDER_WIDTH,
  ButtonProvider,
  DEFAULT_MIN_HEIGHT,
  ICON_SIZE,
  SMALL_MIN_HEIGHT,
  useButton,
  useButtonLook,
  type ButtonType,
} from './buttonLook'

export interface ButtonProps extends Omit<SurfacePressableProps, 'style' | 'children' | 'disabled'> {
  type?: ButtonType
  small?: boolean
  disabled?: boolean
  /** A spinner stands in for the content, and no press counts. */
  loading?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

function ButtonRoot({type, small, disabled, ...props}: ButtonProps) {
  return (
    <ButtonProvider type={type} small={small} disabled={disabled}>
      <ButtonLayout {...props} />
    </ButtonProvider>
  )
}

function ButtonLayout({loading = false, style, children, ...props}: Omit<ButtonProps, 'type' | 'small' | 'disabled'>) {
  const {disabled, small} = useButton()
  const {surface, spinner} = useButtonLook()
  const {spacing} = useVandra()
  const box = {
    minHeight: small ? SMALL_MIN_HEIGHT : DEFAULT_MIN_HEIGHT,
    paddingHorizontal: spacing('x4', BORDER_WIDTH),
    paddingVertical: spacing(small ? 'x2' : 'x3', BORDER_WIDTH),
    columnGap: spacing('x1'),
  }
  return (
    <Surface.Pressable
      role="button"
      {...surface}
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="full"
      borderWidth={BORDER_WIDTH}
      disabled={disabled}
      style={[styles.button, box, loading && noPointer, style]}
      {...props}
      {...(loading && whileLoading)}
    >
      {loading && !disabled ? (
        <>
          {/* Unseen, the content still gives the button its width and its name. */}
          <View style={[styles.content, {columnGap: box.columnGap}]}>{children}</View>
          <View style={styles.spinner}>
            <Spinner testID="button-spinner" size="small" color={spinner} />
          </View>
        </>
      ) : (
        children
      )}
    </Surface.Pressable>
  )
}

function ButtonText({style, ...props}: TextProps) {
  const {small} = useButton()
  const {text} = useButtonLook()
  return <RowText typography={small ? 'label/s' : 'label/m'} color={text} {...props} style={[styles.text, style]} />
}

function ButtonIcon({children, ...props}: {children: ReactNode; width?: number; height?: number; fill?: string; testID?: string}) {
  const {icon} = useButtonLook()
  return copyIcon(children, {width: ICON_SIZE, height: ICON_SIZE, fill: useVandra().color(icon), ...props})
}

const row: ViewStyle = {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'}

const styles = StyleSheet.create({
  button: {...row, maxWidth: '100%'},
  content: {...row, opacity: 0},
  spinner: {...row, position: 'absolute', inset: 0},
  text: {textAlign: 'center'},
})

/** An earlier release of the design system's button, which the older screens keep. */
export const Button = compound('Button', ButtonRoot, {Text: ButtonText, Icon: ButtonIcon})
