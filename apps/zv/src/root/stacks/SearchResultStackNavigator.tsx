import {useEffect, useState} from 'react'
import {useArrival} from '@/core/async/useArrival'
import {firstRows} from '@/core/first-screen/firstRows'
import {isFirstScreenUp} from '@/core/first-screen/firstScreen'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import type {StoreWith} from '@/core/store/Members'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {screenOf} from '@zv/navigation/screenOf'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {fetchBehind, usePreload} from '@zv/navigation/usePreload'
import {searchMembers} from '@zv/screens/search/searchMembers'
import {transitionOf} from './deeplinkTransitionSpec'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.SEARCH_RESULT

/** A search that is opened again is sent while the code of its screen still travels. */
function reopened(
  {storedCriteria, ...params}: ParamsOf<'SEARCH_RESULT_HOME_STACK'> = {},
  {createSearchResultsViewModel}: StoreWith<typeof searchMembers>,
) {
  if (!storedCriteria) return params
  const viewModel = createSearchResultsViewModel()
  const searchCriteria = new SearchCriteria(storedCriteria)
  viewModel.search(searchCriteria)
  const found = {...params, searchCriteria, viewModel}
  return isFirstScreenUp() ? found : firstRows(viewModel, screenOf('SEARCH_RESULT').preload?.()).then(() => found)
}

export function SearchResultStackNavigator({route}: ScreenProps<'SEARCH_RESULT_HOME_STACK'>) {
  usePreload('LISTING_DETAILS_STACK', 'FILTER', 'MAP_SEARCH_SCREEN', 'AGENT_DETAILS_HOME_STACK_V2')
  const store = useStore(searchMembers)
  const [opened] = useState(() => reopened(route.params, store))
  const initialParams = useArrival<ParamsOf<'SEARCH_RESULT'>>(opened)
  useEffect(() => void fetchBehind('SEARCH_RESULT', 'LISTING_DETAILS_STACK'), [])
  const screens = useScreens('SEARCH_RESULT_HOME_STACK', {
    SEARCH_RESULT: {initialParams, options: props => transitionOf(props.route)},
  })
  if (!initialParams) return <LoadingScreen />
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {screens}
    </Stack.Navigator>
  )
}
