/*
 * Turns the settings of a button into colours, sizes, text style, spinner and elevation, so that
 * buttons of different shapes share one look. `ButtonProvider` hands the settings down; the hooks
 * read them with `useButton` and, elevation aside, look their values up in two constant tables,
 * one by type and appearance, one by size. They have to be called beneath a provider. Colours
 * leave here as theme tokens, while spacing is resolved through the theme.
 */
import type {ViewStyle} from 'react-native'
import {createStrictContext} from '../internal/createStrictContext'
import type {PressState} from '../internal/pressState'
import type {SpinnerColor, SpinnerSize} from '../spinner/spinnerLook'
import {useHasLargeText} from '../text/useHasLargeText'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, ElevationToken, SpacingToken, TypographyToken} from '../theme/VandraTheme'

/** Filled, outlined or borderless. */
export type ButtonType = 'primary' | 'secondary' | 'tertiary'
/** "light" and "dark" stand over pictures and coloured areas, "tinted" is the brand's light colour. */
export type ButtonAppearance = 'brand' | 'tinted' | 'success' | 'warning' | 'destructive' | 'light' | 'dark'
export type ButtonSize = 'large' | 'medium' | 'small'

export type ButtonSettings = {
  type: ButtonType
  appearance: ButtonAppearance
  size: ButtonSize
  disabled: boolean
  /**
   * Independent of `size`: the hooks below do not read it, and an icon-based button has already
   * chosen its side by it.
   */
  small: boolean
}

export const [ButtonProvider, useButton] = createStrictContext<ButtonSettings>("Component must be wrapped within Vandra's Button")

/**
 * Background and border may be missing: a tertiary `brand` button has neither. Text, icon and
 * spinner are required.
 */
type Look = {
  background?: ColorToken
  border?: ColorToken
  text: ColorToken
  icon: ColorToken
  spinner: SpinnerColor
}

/**
 * Text, icon and spinner colours come in sets that are spread into the table below, so that the
 * three change together.
 */
const onFill = {text: 'text/static/primary', icon: 'icon/static/primary', spinner: 'light'} as const
const plain = {text: 'text/active/primary', icon: 'icon/active/primary', spinner: 'dark'} as const
const success = {text: 'text/success/primary', icon: 'icon/success/primary', spinner: 'green'} as const
const warning = {text: 'text/warning/primary', icon: 'icon/warning/primary', spinner: 'orange'} as const
const error = {text: 'text/error/primary', icon: 'icon/error/primary', spinner: 'red'} as const

const tinted: Look = {background: 'fill/active/secondary', border: 'border/neutral/secondary', ...plain}

/**
 * The `Record` types make the compiler ask for an entry for each pair of type and appearance, so a
 * lookup needs no fallback. All three types share one `tinted` object; tinted buttons differ by
 * type only in what the hooks add, such as border width and elevation.
 */
const looks: Record<ButtonType, Record<ButtonAppearance, Look>> = {
  primary: {
    brand: {background: 'buttons/fill', border: 'buttons/border', ...onFill},
    tinted,
    success: {background: 'fill/success/primary', border: 'border/success/tertiary', ...onFill},
    warning: {background: 'fill/warning/primary', border: 'border/warning/primary', ...onFill},
    destructive: {background: 'fill/error/primary', border: 'border/error/tertiary', ...onFill},
    light: {
      background: 'fill/neutral/secondary',
      border: 'fill/neutral/secondary',
      text: 'text/active/primary',
      icon: 'icon/active/primary',
      spinner: 'dark',
    },
    dark: {background: 'fill/static/secondary', border: 'border/static/secondary', ...onFill},
  },
  secondary: {
    brand: {border: 'border/active/tertiary', ...plain},
    tinted,
    success: {border: 'border/success/tertiary', ...success},
    warning: {border: 'border/warning/primary', ...warning},
    destructive: {border: 'border/error/tertiary', ...error},
    light: {background: 'fill/transparency/primary', border: 'border/static/primary', ...onFill},
    dark: {background: 'fill/transparency/secondary', border: 'border/static/secondary', ...plain},
  },
  tertiary: {
    brand: plain,
    tinted,
    success,
    warning,
    destructive: error,
    light: {background: 'fill/transparency/primary', ...onFill},
    dark: {background: 'fill/transparency/secondary', ...plain},
  },
}

/**
 * `x` pads the sides, `y` the top and bottom.
 */
const sizes: Record<
  ButtonSize,
  {height: number; x: SpacingToken; y: SpacingToken; icon: number; text: TypographyToken; spinner: SpinnerSize}
> = {
  large: {height: 48, x: 'x6', y: 'x3', icon: 24, text: 'label/m', spinner: 'small'},
  medium: {height: 40, x: 'x5', y: 'x2', icon: 20, text: 'label/s', spinner: 'xsmall'},
  small: {height: 32, x: 'x4', y: 'x2', icon: 16, text: 'caption/s', spinner: 'xsmall'},
}

const isOverPicture = (appearance: ButtonAppearance) => appearance === 'light' || appearance === 'dark'

export function useButtonColors() {
  const {type, appearance, disabled} = useButton()
  const {background, border} = looks[type][appearance]
  // Greying the ground is for primary buttons away from pictures: disabled, `brand` turns to
  // 'fill/inactive/primary', but `dark` keeps 'fill/static/secondary'.
  const greyed = disabled && type === 'primary' && !isOverPicture(appearance)

  // The tint over the ground is white for `dark` and black for the other appearances; at rest
  // there is none.
  const foregroundColor = ({pressed, hovered}: PressState): ColorToken | undefined => {
    if (hovered) return appearance === 'dark' ? 'fill/transparency/secondaryWhite' : 'fill/transparency/secondaryBlack'
    if (pressed) return appearance === 'dark' ? 'fill/transparency/primaryWhite' : 'fill/transparency/primaryBlack'
    return undefined
  }

  // Disabling removes the border of a primary button (width 0), while a secondary one keeps width
  // 1 and changes colour. Blur belongs to the see-through grounds of secondary and tertiary
  // buttons over pictures, and goes when they are disabled.
  return {
    // A borderless button may have a ground and a border of the caller's.
    backgroundColor: type === 'tertiary' ? () => background : greyed ? 'fill/inactive/primary' : background,
    // A look without a border gets none by being disabled: tertiary `success` stays undefined,
    // secondary `success` becomes 'border/inactive/primary'.
    borderColor: (): ColorToken | undefined => (disabled && border ? 'border/inactive/primary' : border),
    borderWidth: type === 'tertiary' ? undefined : type === 'primary' && disabled ? 0 : 1,
    foregroundColor,
    hasBlur: type !== 'primary' && isOverPicture(appearance) && !disabled,
  } as const
}

export function useButtonSize() {
  const {spacing} = useVandra()
  const hasLargeText = useHasLargeText()
  const {height, x, y, icon} = sizes[useButton().size]
  // A `large` button is exactly 48 high with padding `x3`. With large text 48 is only the minimum
  // and the padding drops to `x1`, so the button can grow.
  const sizeStyle: ViewStyle = {
    // Large texts may need a second line.
    ...(hasLargeText ? {minHeight: height, paddingVertical: spacing('x1')} : {height, paddingVertical: spacing(y)}),
    paddingHorizontal: spacing(x),
  }
  return {sizeStyle, iconSize: icon}
}

/**
 * The second line allowed for large text relies on the minimum height from `useButtonSize`; change
 * both together.
 */
export function useButtonText() {
  const hasLargeText = useHasLargeText()
  const {type, appearance, size, disabled} = useButton()
  return {
    color: disabled ? 'text/inactive/tertiary' : looks[type][appearance].text,
    typography: sizes[size].text,
    underline: type === 'tertiary',
    numberOfLines: hasLargeText ? 2 : 1,
  } as const
}

/**
 * Being disabled outweighs the appearance, so the icon turns inactive over pictures too, where the
 * ground keeps its colour.
 */
export function useButtonIconColor(): ColorToken {
  const {type, appearance, disabled} = useButton()
  return disabled ? 'icon/inactive/primary' : looks[type][appearance].icon
}

/**
 * Has no colour for disabled buttons; the icon-based layout shows its spinner only on enabled
 * ones.
 */
export function useButtonSpinner() {
  const {type, appearance, size} = useButton()
  return {color: looks[type][appearance].spinner, size: sizes[size].spinner}
}

/** A primary button lies on its shadow, and sinks while pressed. */
export function useElevation() {
  const {type} = useButton()
  // Returns a function because `pressed` changes with the surface's state; `disabled` is taken
  // from that state as well, not from the settings.
  return ({pressed, disabled}: PressState): ElevationToken | undefined =>
    type === 'primary' && !disabled && !pressed ? 'hard/down/small' : undefined
}
