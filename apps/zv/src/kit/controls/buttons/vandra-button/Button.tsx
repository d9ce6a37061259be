/*
 * Gives the design system's button one `type` in place of its type, appearance and size.
 * `ButtonRoot` looks up the settings, and `compound` joins it with the text and icon parts, so
 * callers write `Button.Text` and `Button.Icon` inside it.
 */
import {Button as VandraButton, type ButtonProps as VandraButtonProps} from '@/design-system/button/Button'
import type {ButtonSettings} from '@/design-system/button/buttonLook'
import {compound} from '@/design-system/internal/compound'
import type {TextProps} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

export type ButtonType = 'primary' | 'secondary' | 'tertiary' | 'light' | 'dark'

export type ButtonProps = Omit<VandraButtonProps, 'type' | 'appearance' | 'size'> & {type?: ButtonType}

/**
 * Some types map to a type of the design system and others to an appearance; `primary` adds
 * nothing and so gets its defaults.
 */
const looks: Record<ButtonType, Partial<ButtonSettings>> = {
  primary: {},
  secondary: {type: 'secondary'},
  tertiary: {appearance: 'tinted'},
  light: {appearance: 'light'},
  dark: {appearance: 'dark'},
}

/**
 * `small` isn't passed on: it becomes the medium size and a least height of 40, not 48. A caller's
 * `style` comes after the box and can change it.
 */
function ButtonRoot({type = 'primary', small = false, style, ...props}: ButtonProps) {
  const {spacing} = useVandra()
  const box = {
    height: 'auto',
    minHeight: small ? 40 : 48,
    paddingHorizontal: spacing('x4', 1),
    paddingVertical: spacing(small ? 'x2' : 'x3', 1),
  } as const
  return <VandraButton {...(looks[type] ?? looks.primary)} size={small ? 'medium' : 'large'} style={[box, style]} {...props} />
}

/**
 * Sets no line limit unless the caller gives one, so a long title can wrap and the button grows
 * with it.
 */
const ButtonText = ({style, ...props}: TextProps) => (
  <VandraButton.Text numberOfLines={undefined} {...props} style={[{textAlign: 'center'}, style]} />
)

/** The design system's button with the older screens' settings: as high as its words need, with less room beside them. */
export const Button = compound('Button', ButtonRoot, {Text: ButtonText, Icon: VandraButton.Icon})
