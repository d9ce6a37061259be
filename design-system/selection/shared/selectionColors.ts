import {firstMatch, type Rule} from '../../internal/firstMatch'
import type {PressState} from '../../internal/pressState'
import type {ColorToken} from '../../theme/VandraTheme'

type Facts = Partial<PressState> & {checked?: boolean}
type Rules = readonly Rule<Facts, ColorToken | undefined>[]

const backgrounds: Rules = [
  [{disabled: true, checked: true}, 'fill/inactive/primary'],
  [{hovered: true, checked: false}, 'fill/hover/secondary'],
  [{hovered: true}, 'fill/hover/primary'],
  [{checked: true}, 'fill/hover/secondary'],
]

const borders: Rules = [
  [{disabled: true}, 'border/inactive/primary'],
  [{checked: true}, 'border/active/tertiary'],
  [{}, 'border/active/primary'],
]

const texts: Rules = [
  [{disabled: true}, 'text/inactive/tertiary'],
  [{checked: true}, 'text/active/primary'],
  [{}, 'text/active/secondary'],
]

const icons: Rules = [
  [{disabled: true}, 'icon/inactive/primary'],
  [{checked: true}, 'icon/active/primary'],
  [{}, 'icon/active/secondary'],
]

const rows: Rules = [
  [{hovered: true}, 'fill/hover/secondary'],
  [{focused: true}, 'fill/hover/primary'],
]

/** Colours of a chip's or tile's surface, by its press state. */
export const selectionSurface = (checked?: boolean) => ({
  backgroundColor: (state: PressState) => firstMatch(backgrounds, {...state, checked}),
  borderColor: (state: PressState) => firstMatch(borders, {...state, checked}),
})

export const selectionTextColor = (item: Facts) => firstMatch(texts, item)
export const selectionIconColor = (item: Facts) => firstMatch(icons, item)

/** Check boxes, radios and switches are rows without a border. */
export const rowBackground = (state: PressState) => firstMatch(rows, state)
