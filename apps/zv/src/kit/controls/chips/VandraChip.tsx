/*
 * Maps an option of the kit to the design system's chip, as a radio for a single choice and a
 * checkbox for the other types. Without children it shows the description.
 */
import type {ReactNode} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {Chip} from '@/design-system/chip/Chip'
import {select, type ChipProps} from './chipTypes'

/** The design system's chip, with the options of the kit's. */
export const VandraChip = ({id, option, onPress, type = 'SINGLE_SELECT', style, children}: ChipProps & {children?: ReactNode}) => (
  <Chip
    active={option.selected}
    role={type === 'SINGLE_SELECT' ? 'radio' : 'checkbox'}
    aria-checked={Boolean(option.selected)}
    aria-pressed={undefined}
    style={style}
    onPress={() => {
      // Marks before it reports, so that `onPress` already finds the new `selected` on the option.
      select(option, type)
      onPress(option)
    }}
    {...injectViewId(id)}
  >
    {children ?? <Chip.Text numberOfLines={1}>{option.description}</Chip.Text>}
  </Chip>
)
