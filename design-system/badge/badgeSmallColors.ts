/*
 * Picks the colours of a small badge in the same way as badgeColors: settings from context, then
 * the first matching row of a table. It adds a light version of each colour, and its tables treat
 * inactivated badges in their own places. Moving a row can change the result for others below it.
 */
import {createStrictContext} from '../internal/createStrictContext'
import {firstMatch, type Rule} from '../internal/firstMatch'
import type {ColorToken} from '../theme/VandraTheme'
import type {BadgeColor, BadgeType} from './badgeColors'

/**
 * A new colour here also needs rows in the tables below, as the compiler doesn't ask for them.
 */
export type BadgeSmallColor = BadgeColor | 'lightNeutral' | 'lightGreen' | 'lightRed' | 'lightOrange'
export type BadgeSmallSettings = {type: BadgeType; color: BadgeSmallColor; inactivated?: boolean}

export const [BadgeSmallProvider, useBadgeSmall] = createStrictContext<BadgeSmallSettings>(
  "Component must be wrapped within Vandra's BadgeSmall",
)

type Rules = readonly Rule<BadgeSmallSettings, ColorToken | undefined>[]
const inactivated = false

/**
 * Once the outlined and the inactivated badges are dealt with, the rows below can go by colour
 * alone. An outlined badge that is inactivated stops at the first row and has no fill.
 */
const backgrounds: Rules = [
  [{type: 'secondary'}, undefined],
  [{inactivated: true}, 'fill/inactive/primary'],
  [{color: 'neutral'}, 'fill/neutral/tertiary'],
  [{color: 'lightNeutral'}, 'fill/neutral/primary'],
  [{color: 'green'}, 'fill/success/primary'],
  [{color: 'lightGreen'}, 'fill/success/secondary'],
  [{color: 'red'}, 'fill/error/primary'],
  // The brand's own light colour: red for Zorvani, blue for Kelmora.
  [{color: 'lightRed'}, 'fill/active/secondary'],
  [{color: 'orange'}, 'fill/warning/primary'],
  [{color: 'lightOrange'}, 'fill/warning/secondary'],
]

const borders: Rules = [
  [{inactivated: true}, 'border/inactive/primary'],
  [{type: 'primary'}, undefined],
  [{color: 'neutral'}, 'border/active/primary'],
  [{color: 'green'}, 'border/success/tertiary'],
  [{color: 'red'}, 'border/error/tertiary'],
  [{color: 'orange'}, 'border/warning/tertiary'],
]

/**
 * The first row is for text on a solid fill and has to come before the rows by colour. Filled
 * green stops there; outlined green and light green go on to the success text. A list of colours
 * matches any one of them, and an inactivated badge falls through to the last row.
 */
const texts: Rules = [
  [{inactivated, type: 'primary', color: ['green', 'red', 'orange']}, 'text/active/tertiary'],
  [{inactivated, color: ['neutral', 'lightNeutral']}, 'text/active/secondary'],
  [{inactivated, color: ['green', 'lightGreen']}, 'text/success/tertiary'],
  [{inactivated, color: ['red', 'lightRed']}, 'text/error/tertiary'],
  [{inactivated, color: ['orange', 'lightOrange']}, 'text/warning/tertiary'],
  [{}, 'text/inactive/primary'],
]

export const useBadgeSmallBackgroundColor = () => firstMatch(backgrounds, useBadgeSmall())
export const useBadgeSmallBorderColor = () => firstMatch(borders, useBadgeSmall())
export const useBadgeSmallTextColor = () => firstMatch(texts, useBadgeSmall())
