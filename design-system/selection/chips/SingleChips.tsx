/*
 * Draws a group of chips for choosing one value. The group puts its props into a context, each
 * chip gets its press props and checked state from `useChoiceItem`, and a second context hands
 * these on to the chip's label and icons.
 */
import type {ReactNode} from 'react'
import {compound} from '../../internal/compound'
import {Surface} from '../../surface/Surface'
import {withStaticProperties} from '../../theme/withStaticProperties'
import {groupedMembers} from '../shared/createSelectionMembers'
import {SelectionProvider, SelectionViewProvider, type SelectionValue} from '../shared/SelectionContext'
import {useChoiceItem, type ChoiceProps, type SingleSelectionProps} from '../shared/selectionItems'
import {useChipSurface} from './useChipSurface'

/**
 * The type parameter ties the value given to the group to the one its callback receives.
 */
function SingleChipsGroup<Value extends SelectionValue>(props: SingleSelectionProps<Value> & {children?: ReactNode}) {
  return <SelectionProvider {...props} />
}

function SingleChip({value, children, style, ...rest}: ChoiceProps) {
  const {props, state, checked} = useChoiceItem({...rest, value, ...useChipSurface(style)})
  return (
    <SelectionViewProvider state={state} value={value} checked={checked}>
      <Surface.Pressable {...props}>{children}</Surface.Pressable>
    </SelectionViewProvider>
  )
}

/**
 * Serves as both prefix and suffix; the place of an icon follows from its order among the chip's
 * children.
 */
const Icon = groupedMembers.createIconMember(20)

/** Chips of which one is selected. */
export const SingleChips = compound('SingleChips', SingleChipsGroup, {
  View: withStaticProperties(SingleChip, {Label: groupedMembers.createText('label/s'), PrefixIcon: Icon, SuffixIcon: Icon}),
})
