import type {ReactNode} from 'react'
import {compound} from '../../internal/compound'
import {Surface} from '../../surface/Surface'
import {withStaticProperties} from '../../theme/withStaticProperties'
import {SelectionProvider, SelectionViewProvider, useSelection, type SelectionValue} from '../shared/SelectionContext'
import {useChoiceItem, type ChoiceProps, type SingleSelectionProps} from '../shared/selectionItems'
import {groupedTileMembers} from './createTileMembers'
import {useTileSurface} from './useTileSurface'

function SingleTilesGroup<Value extends SelectionValue>(props: SingleSelectionProps<Value> & {children?: ReactNode}) {
  return <SelectionProvider {...props} />
}

function SingleTile({value, children, style, ...rest}: ChoiceProps) {
  const surface = useTileSurface(value === useSelection().value, style)
  const {props, state, checked} = useChoiceItem({...rest, value, ...surface})
  return (
    <SelectionViewProvider state={state} value={value} checked={checked}>
      <Surface.Pressable {...props}>{children}</Surface.Pressable>
    </SelectionViewProvider>
  )
}

/** Tiles of which one is selected. */
export const SingleTiles = compound('SingleTiles', SingleTilesGroup, {View: withStaticProperties(SingleTile, groupedTileMembers)})
