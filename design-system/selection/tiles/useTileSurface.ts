import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {useVandra} from '../../theme/useVandra'

/** A selected tile's border is thicker and its padding as much smaller, so that nothing inside moves. */
export function useTileSurface(checked: boolean, style: StyleProp<ViewStyle>) {
  const {spacing, selectionTileBorderRadius} = useVandra()
  const padding = spacing('x4', checked ? 1 : 0)
  return {borderWidth: checked ? 2 : 1, borderRadius: selectionTileBorderRadius(), style: [styles.tile, {padding}, style]} as const
}

const styles = StyleSheet.create({tile: {width: 140, minWidth: 140, minHeight: 80}})
