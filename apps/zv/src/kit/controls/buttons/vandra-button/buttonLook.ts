/*
 * Turns the settings of a button into colour tokens and a shadow. `ButtonProvider` hands type and
 * disabled state down to the parts of a button; `useButtonLook` reads them there, picks an entry
 * of `looks` and swaps in the inactive tokens when disabled. The hook therefore has to run beneath
 * the provider.
 */
import {createStrictContext} from '@/design-system/internal/createStrictContext'
import type {PressState} from '@/design-system/internal/pressState'
import type {SpinnerColor} from '@/design-system/spinner/spinnerLook'
import type {ColorToken, ElevationToken} from '@/design-system/theme/VandraTheme'

export type ButtonType = 'primary' | 'secondary' | 'tertiary' | 'light' | 'dark'

interface ButtonSettings {
  type?: ButtonType
  disabled?: boolean
  small?: boolean
}

export const [ButtonProvider, useButton] = createStrictContext<ButtonSettings>("Component must be wrapped within Vandra's Button")

export const BORDER_WIDTH = 1
export const DEFAULT_MIN_HEIGHT = 48
export const SMALL_MIN_HEIGHT = 40
export const ICON_SIZE = 24

interface Look {
  /**
   * Left out for a type without a fill, which then gets neither the disabled fill nor a shadow.
   */
  background?: ColorToken
  border: ColorToken
  text: ColorToken
  icon: ColorToken
  spinner: SpinnerColor
}

const onDark = {text: 'text/static/primary', icon: 'icon/static/primary', spinner: 'light'} as const
const onLight = {text: 'text/active/primary', icon: 'icon/active/primary', spinner: 'dark'} as const

/**
 * In `light` the order counts: its own `text` follows the spread of `onLight` and replaces the
 * token from there.
 */
const looks: Record<ButtonType, Look> = {
  primary: {background: 'fill/active/primary', border: 'border/active/quaternary', ...onDark},
  secondary: {border: 'border/active/tertiary', ...onLight},
  tertiary: {background: 'fill/active/secondary', border: 'border/neutral/secondary', ...onLight},
  light: {background: 'fill/static/primary', border: 'border/active/secondary', ...onLight, text: 'text/static/secondary'},
  dark: {background: 'fill/static/secondary', border: 'border/active/tertiary', ...onDark},
}

/**
 * A disabled `secondary`, for example, gets inactive text and icon and the disabled border, while
 * its background and elevation stay undefined. The spinner keeps the colour of the type even when
 * disabled.
 */
export function useButtonLook() {
  const {type = 'primary', disabled} = useButton()
  const look = looks[type] ?? looks.primary
  return {
    text: disabled ? 'text/inactive/primary' : look.text,
    icon: disabled ? 'icon/inactive/primary' : look.icon,
    spinner: look.spinner,
    surface: {
      backgroundColor: disabled && look.background ? 'fill/inactive/primary' : look.background,
      borderColor: disabled ? 'border/active/secondary' : look.border,
      elevation: look.background && restingElevation,
    },
  } as const
}

/** A filled button lies on its shadow, and sinks while pressed. */
export const restingElevation = ({pressed, disabled}: PressState): ElevationToken | undefined =>
  pressed || disabled ? undefined : 'hard/down/small'
