/*
 * Shows the quick filter bar for new launches, and for homes with two bedrooms without the sort
 * pill. Bar hands its own view model over as a route parameter, which QuickFilterOptions prefers
 * to the one in the store.
 */
import {use, useState} from 'react'
import {useStore} from '@zv/base/hooks/useStore'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {resultsTexts} from '../../results/texts/resultsTexts'
import {savedSearchTexts} from '../../saved/texts/savedSearchTexts'
import {searchMembers} from '../../searchMembers'
import {QuickFilterOptions} from './QuickFilterOptions'

function Bar({search, ...props}: {search: SearchCriteria; sortOptionHidden?: boolean}) {
  // Suspends the story until the texts are loaded, since the pills are labelled with them.
  use(filterTexts.load())
  use(resultsTexts.load())
  use(savedSearchTexts.load())
  const {createSearchFilterViewModel} = useStore(searchMembers)
  // Made on mount and kept through redraws, so choices made in the story last; a changed search
  // prop is not picked up.
  const [searchFilterViewModel] = useState(() => {
    const viewModel = createSearchFilterViewModel()
    viewModel.setSearchCriteria(search)
    return viewModel
  })
  return <QuickFilterOptions route={{params: {searchFilterViewModel}}} {...props} />
}

export const stories = [
  {title: 'New launches', render: () => <Bar search={SearchCriteria.forNewLaunches()} />},
  {
    title: 'Homes with two bedrooms, without an order',
    render: () => <Bar sortOptionHidden search={new SearchCriteria({...SearchCriteria.newResidential(), beds: ['2']})} />,
  },
]
