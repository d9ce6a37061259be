/*
 * Stacks the newer agent profile with its search results, reviews, awards, transactions and terms.
 * The params of the first render feed both the profile and the results, and also the view that is
 * reported to analytics. Headers are off by default, and the screens that need one switch it on
 * for themselves.
 */
import {useEffect, useState} from 'react'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {useVandra} from '@/design-system/theme/useVandra'
import {CancelHeader} from '@/feature/agents'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {getInitialRouteName, useAgentProfileIds} from './AgentProfileNavigator'
import {transitionOf} from './deeplinkTransitionSpec'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

/** The newer agent profile, with the agent's listings and media. */
export function AgentProfileNavigatorNew({route}: ScreenProps<'AGENT_DETAILS_HOME_STACK_V2'>) {
  const {color} = useVandra()
  const id = useAgentProfileIds()
  const [initialParams] = useState(route.params)
  const {trackViewScreen} = useAnalytics()
  // The params are held in state and keep their identity, so the view is not reported again on an
  // ordinary render.
  useEffect(() => {
    // Without an agent in the params, a minimal one is made from the id: agentId 7 alone is
    // reported as an agent with agentId 7.
    const {agentId, agent = {agentId}, originPage} = initialParams
    const page = 'AgentDirectoryDetail'
    trackViewScreen({label: page, currentPage: page, category: 'Agent-Engagement', agent, originPage})
  }, [trackViewScreen, initialParams])
  const withHeader = {headerShown: true, header: titleBar({withAnimation: true, leftButtonType: 'back', id})}
  // The profile keeps the route name of the older stack, so the shared getInitialRouteName still
  // fits, while the screen entry points to the newer version. The search results take their
  // options from the transition that their route calls for.
  const screens = useScreens('AGENT_DETAILS_HOME_STACK_V2', {
    SEARCH_RESULT: {initialParams: initialParams as object, options: props => transitionOf(props.route)},
    AGENT_PROFILE_SCREEN: {initialParams, screen: 'AGENT_PROFILE_SCREEN_V2'},
    AGENT_REVIEWS_SCREEN: {options: withHeader},
    AWARDS_SCREEN: {options: withHeader},
    TRANSACTION_SCREEN: {options: ({route: {params}}) => ({headerShown: true, header: CancelHeader, title: params?.headerTitle})},
    TERMS_AND_CONDITIONS_SCREEN: {
      options: {headerShown: true, header: titleBar({withAnimation: true, leftButtonType: 'cancel', id})},
    },
  })
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{headerShown: false, ...cardOptions, cardStyle: {backgroundColor: color('fill/neutral/secondary')}}}
    >
      {screens}
    </Stack.Navigator>
  )
}
