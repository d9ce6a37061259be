import {RowText} from '../../internal/RowText'
import type {TextProps} from '../../text/Text'
import type {TypographyToken} from '../../theme/VandraTheme'
import {selectionIconColor, selectionTextColor} from './selectionColors'
import {useSelection, useSelectionView, type Selection} from './SelectionContext'
import {SelectionIcon, type SelectionIconProps} from './SelectionIcon'

/** Texts and icons that show whether their chip or tile is selected. */
function createSelectionMembers(useItem: () => Selection) {
  const createText = (typography: TypographyToken) =>
    function ItemText(props: TextProps) {
      const {checked, state} = useItem()
      return <RowText typography={typography} color={selectionTextColor({...state, checked})} {...props} />
    }
  const createIconMember = (defaultSize: number) =>
    function ItemIcon({iconSize = defaultSize, ...props}: SelectionIconProps) {
      const {checked, state} = useItem()
      return <SelectionIcon iconSize={iconSize} color={selectionIconColor({...state, checked})} {...props} />
    }
  return {createText, createIconMember}
}

/** The members of a chip or tile that stands alone. */
export const aloneMembers = createSelectionMembers(useSelection)
/** The members of one in a group. */
export const groupedMembers = createSelectionMembers(useSelectionView)
