/*
 * Picks the colours of a badge from its type, colour and activity. The provider holds these three
 * settings, and a hook for each part runs them through a table of rules in which the first match
 * counts. The order of the rows is therefore part of the rules: special cases stand above general
 * ones, and an empty condition at the end catches what is left.
 */
import {createStrictContext} from '../internal/createStrictContext'
import {firstMatch, type Rule} from '../internal/firstMatch'
import type {ColorToken} from '../theme/VandraTheme'

/** Filled, or drawn by its border alone. */
export type BadgeType = 'primary' | 'secondary'
export type BadgeColor = 'neutral' | 'red' | 'orange' | 'green'
export type BadgeSettings = {type: BadgeType; color: BadgeColor; inactivated?: boolean}

export const [BadgeProvider, useBadge] = createStrictContext<BadgeSettings>("Component must be wrapped within Vandra's Badge")

type Rules = readonly Rule<BadgeSettings, ColorToken | undefined>[]
/**
 * Lets a row say "not inactivated" in shorthand. A badge that leaves the setting out matches these
 * rows as well.
 */
const inactivated = false

/**
 * The outlined type comes first, or an outlined red badge would stop at the red row and get a
 * fill. Undefined means no background at all.
 */
const backgrounds: Rules = [
  [{type: 'secondary'}, undefined],
  [{inactivated, color: 'neutral'}, 'fill/neutral/primary'],
  [{inactivated, color: 'red'}, 'fill/error/secondary'],
  [{inactivated, color: 'orange'}, 'fill/warning/secondary'],
  [{inactivated, color: 'green'}, 'fill/success/secondary'],
  [{}, 'fill/inactive/primary'],
]

/**
 * For each of red, orange and green the row for the filled type has to stand above the one without
 * a type, which then serves the outlined type. Red and primary gives the primary error border, red
 * and secondary the tertiary one.
 */
const borders: Rules = [
  [{inactivated, color: 'neutral'}, 'border/active/primary'],
  [{inactivated, color: 'red', type: 'primary'}, 'border/error/primary'],
  [{inactivated, color: 'red'}, 'border/error/tertiary'],
  [{inactivated, color: 'orange', type: 'primary'}, 'border/warning/primary'],
  [{inactivated, color: 'orange'}, 'border/warning/tertiary'],
  [{inactivated, color: 'green', type: 'primary'}, 'border/success/primary'],
  [{inactivated, color: 'green'}, 'border/success/tertiary'],
  [{}, 'border/inactive/primary'],
]

const texts: Rules = [
  [{inactivated, color: 'neutral'}, 'text/active/secondary'],
  [{inactivated, color: 'red'}, 'text/error/primary'],
  [{inactivated, color: 'orange'}, 'text/warning/tertiary'],
  [{inactivated, color: 'green'}, 'text/success/tertiary'],
  [{}, 'text/inactive/primary'],
]

const icons: Rules = [
  [{inactivated, color: 'neutral'}, 'icon/active/secondary'],
  [{inactivated, color: 'red'}, 'icon/error/tertiary'],
  [{inactivated, color: 'orange'}, 'icon/warning/tertiary'],
  [{inactivated, color: 'green'}, 'icon/success/tertiary'],
  [{}, 'icon/inactive/primary'],
]

export const useBadgeBackgroundColor = () => firstMatch(backgrounds, useBadge())
export const useBadgeBorderColor = () => firstMatch(borders, useBadge())
export const useBadgeTextColor = () => firstMatch(texts, useBadge())
export const useBadgeIconColor = () => firstMatch(icons, useBadge())
