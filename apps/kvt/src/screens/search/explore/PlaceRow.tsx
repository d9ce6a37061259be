/*
 * Shows one pickable place as a labelled checkbox without state of its own: the Choice passed in
 * decides how it looks and what a press does.
 */
import type {ReactNode} from 'react'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import type {Choice} from './selectors'

interface PlaceRowProps extends Choice {
  title: string
  suffix?: ReactNode
}

/** A place to pick; several can be. */
export const PlaceRow = ({title, suffix, isPicked, isDisabled, onPress}: PlaceRowProps) => (
  <Checkbox checked={isPicked} disabled={isDisabled} suffixIcon={suffix} onCheckedChange={onPress}>
    <Checkbox.Label>{title}</Checkbox.Label>
  </Checkbox>
)
