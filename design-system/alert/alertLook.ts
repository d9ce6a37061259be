/*
 * Decides how an alert looks from its colour alone. The colour travels through context, and
 * useAlertLook turns it into one record of tokens, border width and icon, from which the surface,
 * the icon and the texts each take their share. The close button has a rule of its own.
 */
import type {SvgIcon} from '../icon/Icon'
import {BubbleMessageAnnotationExclamationMarkAlertTooltipOutline} from '../icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '../icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {ErrorWarningAlertOutline} from '../icons/ErrorWarningAlertOutline'
import {InfoCircleTooltipOutline} from '../icons/InfoCircleTooltipOutline'
import {createStrictContext} from '../internal/createStrictContext'
import type {ColorToken, ElevationToken} from '../theme/VandraTheme'

export type AlertColor = 'light' | 'gray' | 'dark' | 'orange' | 'red' | 'green'

export const [AlertContextProvider, useAlert] = createStrictContext<{color?: AlertColor}>("Component must be wrapped within Vandra's Alert")

/**
 * Everything about an alert that depends on its colour; sizes and spacing are set in the
 * components.
 */
type Look = {
  background: ColorToken
  borderWidth: number
  elevation?: ElevationToken
  icon: SvgIcon
  iconColor: ColorToken
  text: ColorToken
}

/**
 * The look of an alert without a colour, and the base that light, gray and dark start from.
 */
const colorless: Look = {
  background: 'fill/neutral/tertiary',
  borderWidth: 0,
  icon: InfoCircleTooltipOutline,
  iconColor: 'icon/active/primary',
  text: 'text/active/primary',
}

/**
 * The Record type makes a new AlertColor fail to compile until it has a look here. Fields after
 * the spread replace those of the base: gray differs from the colourless look only by its border
 * of 1, and dark keeps the info icon but changes the background and both foreground colours.
 */
const looks: Record<AlertColor, Look> = {
  light: {...colorless, background: 'fill/neutral/secondary', borderWidth: 1, elevation: 'soft/down/small'},
  gray: {...colorless, borderWidth: 1},
  dark: {...colorless, background: 'fill/neutral/quaternary', iconColor: 'icon/active/tertiary', text: 'text/active/tertiary'},
  orange: {
    background: 'fill/warning/secondary',
    borderWidth: 0,
    icon: BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
    iconColor: 'icon/warning/tertiary',
    text: 'text/warning/tertiary',
  },
  red: {
    background: 'fill/error/secondary',
    borderWidth: 0,
    icon: ErrorWarningAlertOutline,
    iconColor: 'icon/error/primary',
    text: 'text/error/primary',
  },
  green: {
    background: 'fill/success/secondary',
    borderWidth: 0,
    icon: CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline,
    iconColor: 'icon/success/tertiary',
    text: 'text/success/tertiary',
  },
}

/**
 * Without a colour the lookup gives undefined, and the fallback steps in.
 */
export function useAlertLook() {
  const {color} = useAlert()
  return (color && looks[color]) ?? colorless
}

export const useAlertTextColor = () => useAlertLook().text

/** The cross doesn't take the alert's colour; it only has to stand out from a dark one. */
export const useAlertCloseColor = (): ColorToken => (useAlert().color === 'dark' ? 'icon/active/tertiary' : 'icon/active/primary')
