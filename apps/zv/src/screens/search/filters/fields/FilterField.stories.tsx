/*
 * Shows filter rows and pills in a gallery, over choices made up here instead of those of a
 * market. One hook builds a real view model whose data service answers from the table of choices.
 * The stories draw from it either as rows of the filter screen or as pills that start with some
 * codes chosen.
 */
import {runInAction} from 'mobx'
import {use, useState} from 'react'
import {View} from 'react-native'
import {EyeOpenOutline} from '@/design-system/icons/EyeOpenOutline'
import {useStore} from '@zv/base/hooks/useStore'
import type {FilterChoice} from '@zv/criteria/config/filterReference'
import type {FilterRow} from '@zv/criteria/config/filterRows'
import type {FilterId} from '@zv/criteria/filterFields'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {searchMembers} from '../../searchMembers'
import {DropDownQuickFilter} from '../quick/DropDownQuickFilter'
import {SearchFilterViewModel} from '../SearchFilterViewModel'
import {fieldKinds} from './fieldKinds'
import {FilterField} from './FilterField'

// What a market's rows and choices may tell, beyond what those of today do.
const choices: Partial<Record<FilterId, FilterChoice[]>> = {
  furnishing: [
    {code: 'FULL', description: 'Fully furnished, with all appliances', shortDescription: 'Fully'},
    {code: 'PART', description: 'Partly furnished', shortDescription: 'Partly'},
    {code: 'UNFUR', description: 'Unfurnished'},
  ],
  listingFeatures: [
    {
      code: 'tour',
      description: 'Virtual tours',
      subtext: 'Walk through the home from where you are.',
      iconProps: {icon: EyeOpenOutline},
      type: 'card',
      isNew: true,
    },
    {code: 'plan', description: 'Floor plans', type: 'card'},
    {code: 'video', description: 'Videos', isNew: true},
  ],
}
const checkboxes: FilterRow = {
  id: ['furnishing'],
  type: 'checkbox',
  title: 'filter_furnishing',
  allSelectedTitle: 'filter_any',
  viewAttributes: {isExpand: true, isShowNewLabel: true},
  defaultSelectedCode: '',
}
/**
 * A switch is drawn without asking for a value set, so newProject needs no entry in the table of
 * choices.
 */
const rows: FilterRow[] = [
  checkboxes,
  {...checkboxes, id: ['listingFeatures'], type: 'multi-switch', title: 'filter_listing_features'},
  {...checkboxes, id: ['newProject'], type: 'switch', title: 'filter_new_project'},
]

/** The search of a gallery, with choices of its own. */
function useFilters(chosen: string[] = []) {
  // Suspends the component until the texts are loaded, which takes a Suspense boundary somewhere
  // above the story.
  use(filterTexts.load())
  const {filterDataService, appState} = useStore(searchMembers)
  // State keeps the first model for as long as the component is mounted, so a later change of
  // chosen has no effect.
  const [viewModel] = useState(() => {
    const getValueSet = ({id}: {id: FilterId}) => choices[id]
    // The new object inherits from the shared service and covers getValueSet alone. Everything
    // else is still found on the service, which itself stays unchanged.
    const filters = new SearchFilterViewModel({
      filterDataService: Object.assign(Object.create(filterDataService), {getValueSet}),
      appState,
    })
    // MobX wants observables changed within an action. It happens before the model is returned, so
    // the first render has the codes already.
    runInAction(() => filters.searchCriteria.setFurnishing(chosen))
    return filters
  })
  return viewModel
}

function Fields() {
  const viewModel = useFilters()
  return rows.map(row => <FilterField key={row.id[0]} isExpand row={row} viewModel={viewModel} />)
}

/**
 * The hook is called per pill, so two pills side by side have a view model each and can start from
 * different codes.
 */
function Pill({chosen}: {chosen: string[]}) {
  return <DropDownQuickFilter row={checkboxes} viewModel={useFilters(chosen)} Control={fieldKinds.checkbox} />
}

/**
 * FULL and PART are two of three choices, so pillText names them by their short descriptions:
 * Fully, Partly. With UNFUR as well tickedOf gives true, and the text of allSelectedTitle takes
 * their place.
 */
export const stories = [
  {title: 'New filters, and switches on cards', render: () => <Fields />},
  {
    title: 'Pills: two choices, and all of them',
    render: () => (
      <View style={{flexDirection: 'row', gap: 8}}>
        <Pill chosen={['FULL', 'PART']} />
        <Pill chosen={['FULL', 'PART', 'UNFUR']} />
      </View>
    ),
  },
]
