import {StyleSheet, View, type ViewProps} from 'react-native'
import {BadgeSmall} from '../../badge/BadgeSmall'
import {useVandra} from '../../theme/useVandra'
import {aloneMembers, groupedMembers} from '../shared/createSelectionMembers'
import {useSelection, useSelectionView, type Selection} from '../shared/SelectionContext'

const TILES_ICON_SIZE = 24

const createBadge = (useItem: () => Selection) =>
  /** Looks the same whether the tile is selected or not. */
  function TileBadge({children, style, ...props}: ViewProps) {
    const {color} = useVandra()
    const {state} = useItem()
    const look = state?.disabled
      ? ({type: 'secondary', backgroundColor: 'fill/inactive/primary', borderColor: 'border/inactive/primary'} as const)
      : ({type: 'primary', backgroundColor: 'fill/success/secondary'} as const)
    return (
      <View {...props} style={[styles.end, style]}>
        <BadgeSmall {...look}>
          <BadgeSmall.Text style={{color: color(state?.disabled ? 'text/inactive/tertiary' : 'text/success/tertiary')}}>
            {children}
          </BadgeSmall.Text>
        </BadgeSmall>
      </View>
    )
  }

const styles = StyleSheet.create({end: {flexDirection: 'row', justifyContent: 'flex-end'}})

const createTileMembers = ({createText, createIconMember}: typeof aloneMembers, useItem: () => Selection) => ({
  Label: createText('label/s'),
  SecondaryText: createText('caption/xs'),
  Badge: createBadge(useItem),
  Icon: createIconMember(TILES_ICON_SIZE),
})

export const aloneTileMembers = createTileMembers(aloneMembers, useSelection)
export const groupedTileMembers = createTileMembers(groupedMembers, useSelectionView)
