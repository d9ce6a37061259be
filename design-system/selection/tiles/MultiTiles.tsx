import {compound} from '../../internal/compound'
import {Surface} from '../../surface/Surface'
import {SelectionProvider} from '../shared/SelectionContext'
import {useToggleItem, type ToggleProps} from '../shared/selectionItems'
import {aloneTileMembers} from './createTileMembers'
import {useTileSurface} from './useTileSurface'

function MultiTile({checked = false, children, style, ...rest}: ToggleProps) {
  const {props, state} = useToggleItem({...rest, checked, ...useTileSurface(checked, style)})
  return (
    <SelectionProvider checked={checked} state={state}>
      <Surface.Pressable {...props}>{children}</Surface.Pressable>
    </SelectionProvider>
  )
}

/** One tile that is on or off. */
export const MultiTiles = compound('MultiTiles', MultiTile, aloneTileMembers)
