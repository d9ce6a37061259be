/*
 * Makes round buttons that show nothing but an icon. The factory fixes two side lengths and
 * returns a component that puts the look settings into a `ButtonProvider`. The layout beneath
 * reads them back through the hooks of `buttonLook`, so it works only inside that provider. It
 * turns them into colours, elevation and blur, and shows a spinner in place of the icon while
 * loading.
 */
import {useMemo, type ReactElement, type ReactNode} from 'react'
import {StyleSheet, type ViewStyle} from 'react-native'
import {blurBehind} from '../internal/blurBehind'
import {copyIcon} from '../internal/copyIcon'
import {Spinner} from '../spinner/Spinner'
import {Surface} from '../surface/Surface'
import {useVandra} from '../theme/useVandra'
import type {ButtonProps} from './Button'
import {
  ButtonProvider,
  useButton,
  useButtonColors,
  useButtonIconColor,
  useButtonSize,
  useButtonSpinner,
  useElevation,
  type ButtonSettings,
} from './buttonLook'
import {noPointer, whileLoading} from './whileLoading'

/** An icon has no name of its own. */
export type IconBasedButtonProps = ButtonProps & {'aria-label': string}

/** A round button that holds nothing but an icon, `side` wide and high. */
export function createIconBasedButton(displayName: string, side: number, smallSide: number) {
  function IconBasedButton({
    type = 'primary',
    appearance = 'brand',
    size = 'large',
    disabled = false,
    small = false,
    ...props
  }: IconBasedButtonProps) {
    // The side depends on `small` alone, and `size` changes only the icon: with sides 40 and 32, a
    // `small` button is 32 wide whether `size` is large or medium.
    const square = small ? smallSide : side
    return (
      <ButtonProvider type={type} appearance={appearance} size={size} disabled={disabled} small={small}>
        <IconButtonLayout {...props} square={{width: square, height: square}} />
      </ButtonProvider>
    )
  }
  IconBasedButton.displayName = displayName
  return IconBasedButton
}

type LayoutProps = Omit<IconBasedButtonProps, keyof ButtonSettings> & {square: ViewStyle}

/**
 * The caller's props follow the computed ones and may replace them. The loading props come last,
 * so that a caller's `onPress` does not outlive them.
 */
function IconButtonLayout({square, loading = false, style, children, ...props}: LayoutProps) {
  const {disabled} = useButton()
  const {hasBlur, ...colors} = useButtonColors()
  const elevation = useElevation()
  const spinner = useButtonSpinner()
  const icon = useIcon(children)
  const blur = hasBlur ? blurBehind(8) : undefined

  return (
    <Surface.Pressable
      role="button"
      {...colors}
      borderRadius="full"
      elevation={elevation}
      disabled={disabled}
      style={[styles.button, blur?.style, loading && noPointer, square, style]}
      {...props}
      {...(loading && whileLoading)}
    >
      {blur?.layer}
      {loading && !disabled ? <Spinner testID="button-icon-spinner" size="xsmall" color={spinner.color} /> : icon}
    </Surface.Pressable>
  )
}

function useIcon(icon: ReactNode): ReactElement {
  const {color} = useVandra()
  const {iconSize} = useButtonSize()
  const fill = color(useButtonIconColor())
  return useMemo(() => {
    const copy = copyIcon(icon, {fill, width: iconSize, height: iconSize, style: styles.icon}) as ReactElement<{testID?: string}>
    // An icon that brings its own `testID` keeps it; others are found as "icon".
    return copy.props.testID ? copy : copyIcon(copy, {testID: 'icon'})
  }, [icon, fill, iconSize])
}

const styles = StyleSheet.create({
  button: {justifyContent: 'center', alignContent: 'center', alignItems: 'center'},
  icon: {zIndex: 1},
})
