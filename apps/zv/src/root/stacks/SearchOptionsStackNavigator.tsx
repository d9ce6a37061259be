import {useState} from 'react'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES, type RouteName} from '@zv/base/routes/routes'
import {getStateDataFromAutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

const SCREEN_OF_SUGGESTION: Partial<Record<SuggestionObjectType, RouteName>> = {
  [SuggestionObjectType.OstrelDistrict]: ROUTES.SEARCH_BY_DISTRICT_SCREEN,
  [SuggestionObjectType.OstrelZone]: ROUTES.SEARCH_BY_AREA_SCREEN,
  [SuggestionObjectType.OstrelHdbEstate]: ROUTES.SEARCH_BY_HDB_ESTATE_SCREEN,
  [SuggestionObjectType.Location]: ROUTES.SEARCH_PICK_LOCATION,
  [SuggestionObjectType.OstrelMrtStation]: ROUTES.SEARCH_BY_MRT,
  [SuggestionObjectType.State]: ROUTES.SELECT_DISTRICTS,
}

/** A chosen place opens the screen it was chosen on. */
export function getInitialRouteName(searchCriteria?: SearchCriteria): RouteName {
  const suggestion = searchCriteria?.autoSuggestionItem
  const screen = suggestion?.isAlert ? undefined : SCREEN_OF_SUGGESTION[suggestion?.objectType as SuggestionObjectType]
  return screen ?? ROUTES.SEARCH_OPTIONS_SCREEN
}

export function SearchOptionsStackNavigator({route}: ScreenProps<'SEARCH_OPTIONS_STACK'>) {
  const {t} = useLocale()
  usePreload('SEARCH_RESULT_HOME_STACK')
  const [initialParams] = useState(() => ({
    ...route.params,
    searchCriteria: route.params?.searchCriteria ?? SearchCriteria.newResidential(),
  }))
  const screens = useScreens('SEARCH_OPTIONS_STACK', {
    SEARCH_OPTIONS_SCREEN: {initialParams, options: {headerShown: false}},
    SEARCH_BY_DISTRICT_SCREEN: {initialParams},
    SEARCH_BY_AREA_SCREEN: {initialParams},
    SEARCH_BY_HDB_ESTATE_SCREEN: {initialParams},
    SEARCH_PICK_LOCATION: {initialParams},
    SEARCH_BY_MRT: {initialParams},
    SELECT_DISTRICTS: {
      initialParams,
      options: ({route: {params}}) => ({
        header: titleBar({leftButtonType: 'back', subtitle: t('select_districts_subtitle', {location: stateName(params)})}),
      }),
    },
  })
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName(initialParams.searchCriteria)}
      screenOptions={{...cardOptions, header: titleBar({leftButtonType: 'back'})}}
    >
      {screens}
    </Stack.Navigator>
  )
}

function stateName({state, searchCriteria}: ParamsOf<'SELECT_DISTRICTS'> = {}) {
  if (state?.description) return state.description
  const suggestion = searchCriteria?.autoSuggestionItem
  return (suggestion && getStateDataFromAutoSuggestionItem(suggestion).state.description) ?? ''
}
