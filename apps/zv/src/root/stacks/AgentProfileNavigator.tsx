/*
 * Stacks the older agent profile with the reviews that open from it. The route's params go to the
 * profile as its initial params, and a shared title bar with a back button heads the stack. The
 * first route and the test ids are exported, as the newer profile's navigator uses them too.
 */
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.AGENT_PROFILE_SCREEN

export function useAgentProfileIds() {
  const {backButton, pageHeader} = useAutomationTest().agentProfileScreen
  return {leftButtonId: backButton, titleId: pageHeader}
}

/** The older agent profile and the pages it leads to. */
export function AgentProfileNavigator({route}: ScreenProps<'AGENT_DETAILS'>) {
  const {t} = useLocale()
  const id = useAgentProfileIds()
  // Keeps the params of the first render, so later changes to this route do not alter the
  // profile's initial params.
  const [initialParams] = useState(route.params)
  // The title is the agent's name, or the general text while the params bring none. The reviews
  // are a stack with a title bar of their own, so this one hides its bar.
  const screens = useScreens('AGENT_DETAILS_HOME_STACK', {
    AGENT_PROFILE_SCREEN: {initialParams, options: ({route: {params}}) => ({title: params?.agentName ?? t('find_agents')})},
    AGENT_REVIEWS_STACK_NAVIGATOR: {options: {headerShown: false}},
  })
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{...cardOptions, header: titleBar({withAnimation: true, leftButtonType: 'back', id})}}
    >
      {screens}
    </Stack.Navigator>
  )
}
