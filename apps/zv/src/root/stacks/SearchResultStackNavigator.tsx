import {useState} from 'react'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {createStack} from '@/core/navigation/stack/createStack'
import {usePreload} from '@zv/navigation/usePreload'
import {transitionOf} from './deeplinkTransitionSpec'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.SEARCH_RESULT

function reopened({storedCriteria, ...params}: ParamsOf<'SEARCH_RESULT_HOME_STACK'> = {}) {
  return storedCriteria ? {...params, searchCriteria: new SearchCriteria(storedCriteria)} : params
}

export function SearchResultStackNavigator({route}: ScreenProps<'SEARCH_RESULT_HOME_STACK'>) {
  usePreload('LISTING_DETAILS_STACK', 'FILTER', 'MAP_SEARCH_SCREEN', 'AGENT_DETAILS_HOME_STACK_V2')
  const [initialParams] = useState(() => reopened(route.params))
  const screens = useScreens('SEARCH_RESULT_HOME_STACK', {
    SEARCH_RESULT: {initialParams, options: props => transitionOf(props.route)},
  })
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {screens}
    </Stack.Navigator>
  )
}
