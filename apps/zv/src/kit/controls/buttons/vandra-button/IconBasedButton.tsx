/*
 * Draws a round pressable of a given side with one icon in its middle, or a spinner while loading.
 * The icon is a copy of the child with its size and colour set here. If the button is both
 * disabled and loading, the icon stays, in its inactive colour. `whileLoading` is spread after the
 * caller's props, so its values win over theirs.
 */
import {StyleSheet, type ViewStyle} from 'react-native'
import {noPointer, whileLoading} from '@/design-system/button/whileLoading'
import {copyIcon} from '@/design-system/internal/copyIcon'
import {Spinner} from '@/design-system/spinner/Spinner'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ButtonProps} from './Button'
import {ICON_SIZE} from './buttonLook'

/** An icon has no name of its own. */
export type IconButtonProps = Omit<ButtonProps, 'type' | 'small'> & {small?: boolean; 'aria-label': string}

export function IconBasedButton({
  side,
  disabled,
  loading = false,
  style,
  children,
  ...props
}: Omit<IconButtonProps, 'small'> & {side: number}) {
  const {color} = useVandra()
  const icon = copyIcon(children, {
    testID: 'icon',
    fill: color(disabled ? 'icon/inactive/primary' : 'icon/active/primary'),
    width: ICON_SIZE,
    height: ICON_SIZE,
  })
  // `style` follows `square` in the list, so a caller can change the size, while `styles.centred`
  // comes last and keeps the icon in the middle.
  const square: ViewStyle = {width: side, height: side}
  return (
    <Surface.Pressable
      role="button"
      disabled={disabled}
      borderRadius="full"
      foregroundColor={DefaultSurfaceForeground}
      style={[square, style, loading && noPointer, styles.centred]}
      {...props}
      {...(loading && whileLoading)}
    >
      {loading && !disabled ? <Spinner testID="button-icon-spinner" size="small" color="dark" /> : icon}
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({centred: {justifyContent: 'center', alignContent: 'center', alignItems: 'center'}})
