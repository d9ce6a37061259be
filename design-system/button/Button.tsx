/*
 * Builds the button with a text and an icon part. The root shares the settings through context,
 * from which the layout and the parts take colours, sizes and type. The layout then merges the
 * caller's props with the button's own in a fixed order and hands them to usePressableState, whose
 * result goes to the pressable surface. Loading is no shared setting: the layout alone deals with
 * it, by covering the content with a spinner.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {blurBehind} from '../internal/blurBehind'
import {compound} from '../internal/compound'
import {copyIcon} from '../internal/copyIcon'
import {RowText} from '../internal/RowText'
import {Spinner} from '../spinner/Spinner'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {usePressableState} from '../surface/usePressableState'
import type {TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {
  ButtonProvider,
  useButton,
  useButtonColors,
  useButtonIconColor,
  useButtonSize,
  useButtonSpinner,
  useButtonText,
  useElevation,
  type ButtonSettings,
} from './buttonLook'
import {noPointer, whileLoading} from './whileLoading'

/**
 * The surface's own disabled is taken out because the one from ButtonSettings replaces it.
 */
export type ButtonProps = Omit<SurfacePressableProps, 'style' | 'children' | 'disabled'> &
  Partial<ButtonSettings> & {
    loading?: boolean
    /** It only looks disabled: the keyboard gets to it, and its name tells what is in the way. */
    isReachable?: boolean
    style?: StyleProp<ViewStyle>
    children?: ReactNode
  }

/**
 * Takes the settings off the props, so that the layout gets them from context like any other part.
 */
function ButtonRoot({type = 'primary', appearance = 'brand', size = 'large', disabled = false, small = false, ...props}: ButtonProps) {
  return (
    <ButtonProvider type={type} appearance={appearance} size={size} disabled={disabled} small={small}>
      <ButtonLayout {...props} />
    </ButtonProvider>
  )
}

function ButtonLayout({loading = false, isReachable = false, style, children, ...rest}: Omit<ButtonProps, keyof ButtonSettings>) {
  const {disabled} = useButton()
  // hasBlur is split off because the remaining colours are spread as props further down.
  const {hasBlur, ...colors} = useButtonColors()
  const {sizeStyle} = useButtonSize()
  const elevation = useElevation()
  const spinner = useButtonSpinner()
  const {spacing, buttonsBorderRadius} = useVandra()
  const gap = {columnGap: spacing('x1')}
  const blur = hasBlur ? blurBehind(8) : undefined

  // The order decides who wins. The caller may replace the role and the elevation, but not the
  // colours, which follow his props; the loading props come later still and hold back his press
  // handlers. With isReachable the surface isn't told that the button is disabled, though the look
  // still follows the setting in context.
  const {props} = usePressableState({
    role: 'button' as const,
    elevation,
    ...rest,
    ...colors,
    ...(loading && whileLoading),
    disabled: disabled && !isReachable,
    borderRadius: buttonsBorderRadius(),
    style: [styles.button, sizeStyle, gap, blur?.style, loading && noPointer, style],
  })

  // The blur layer comes first so that it lies beneath the content. Disabled wins over loading: a
  // button that is both shows its plain content and no spinner. The wrapper around the hidden
  // content repeats the row and the gap, as those of the button don't reach through it.
  return (
    <Surface.Pressable {...props}>
      {blur?.layer}
      {loading && !disabled ? (
        <>
          {/* Unseen, the content still gives the button its width and its name. */}
          <View style={[styles.content, gap, styles.unseen]}>{children}</View>
          <View style={styles.spinner}>
            <Spinner testID="button-spinner" {...spinner} />
          </View>
        </>
      ) : (
        children
      )}
    </Surface.Pressable>
  )
}

const ButtonText = ({style, ...props}: TextProps) => <RowText {...useButtonText()} style={[styles.text, style]} {...props} />

type ButtonIconProps = {children: ReactNode; style?: StyleProp<ViewStyle>; width?: number; height?: number; fill?: string; testID?: string}

/**
 * Size and colour follow the button's settings, unless they are given to Button.Icon itself.
 */
function ButtonIcon({children, style, ...props}: ButtonIconProps) {
  const {color} = useVandra()
  const {iconSize} = useButtonSize()
  const fill = color(useButtonIconColor())
  return copyIcon(children, {width: iconSize, height: iconSize, fill, style: [styles.icon, style], ...props})
}

const row: ViewStyle = {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'}

/**
 * The spinner is laid over the whole button and centred there, so it adds nothing to the width.
 * Opacity hides the content but keeps its room, which removing it would not.
 */
const styles = StyleSheet.create({
  button: {...row, minWidth: 48, maxWidth: '100%'},
  content: row,
  unseen: {opacity: 0},
  spinner: {...row, position: 'absolute', inset: 0},
  icon: {zIndex: 1},
  text: {textAlign: 'center'},
})

export const Button = compound('Button', ButtonRoot, {Text: ButtonText, Icon: ButtonIcon})
