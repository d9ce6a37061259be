/*
 * Draws the scrolling bar of pills in the order the view model gives its rows. The type of a row
 * picks its pill: one for all filters, one for saving the search, and a drop-down for the rest.
 * They share one view model, so what is chosen in one shows in the others.
 */
import {observer} from 'mobx-react-lite'
import {ScrollView} from 'react-native'
import {useStore} from '@zv/base/hooks/useStore'
import {searchMembers} from '../../searchMembers'
import {fieldKinds} from '../fields/fieldKinds'
import type {SearchFilterViewModel} from '../SearchFilterViewModel'
import {ButtonQuickFilter} from './ButtonQuickFilter'
import {DropDownQuickFilter} from './DropDownQuickFilter'
import {SaveSearchQuickFilter} from './SaveSearchQuickFilter'

interface QuickFilterOptionsProps {
  route: {params?: {searchFilterViewModel?: SearchFilterViewModel}}
  sortOptionHidden?: boolean
}

/** The filters that people want most, one press away from the list. */
export const QuickFilterOptions = observer(function QuickFilterOptions({route, sortOptionHidden}: QuickFilterOptionsProps) {
  const {searchFilterViewModel} = useStore(searchMembers)
  // A screen may bring its own filters by route; otherwise the bar changes those of the store.
  const viewModel = route.params?.searchFilterViewModel ?? searchFilterViewModel
  // The first id stands for the whole row, here and as its key, so no two rows may start with the
  // same one.
  const rows = viewModel.getQuickFilterComponentList().filter(({id}) => !(sortOptionHidden && id[0] === 'sort'))
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{flexGrow: 0}}
      contentContainerStyle={{gap: 8, paddingHorizontal: 16, paddingVertical: 8}}
    >
      {rows.map(row => {
        const {type, id} = row
        if (type === 'button') return <ButtonQuickFilter key={id[0]} row={row} viewModel={viewModel} />
        if (type === 'save-search') return <SaveSearchQuickFilter key={id[0]} row={row} viewModel={viewModel} />
        // With the two types above ruled out, what is left can look up its control in fieldKinds.
        return <DropDownQuickFilter key={id[0]} row={row} viewModel={viewModel} Control={fieldKinds[type]} />
      })}
    </ScrollView>
  )
})
