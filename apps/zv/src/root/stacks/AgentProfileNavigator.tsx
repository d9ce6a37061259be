import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {createStack} from '@/core/navigation/stack/createStack'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.AGENT_PROFILE_SCREEN

interface Titled {
  route: {params?: {title?: string}}
}

export const titleFromParams = ({route}: Titled) => ({title: route.params?.title})

export function useAgentProfileIds() {
  const {backButton, pageHeader} = useAutomationTest().agentProfileScreen
  return {leftButtonId: backButton, titleId: pageHeader}
}

/** The older agent profile and the pages it leads to. */
export function AgentProfileNavigator({route}: ScreenProps<'AGENT_DETAILS'>) {
  const {t} = useLocale()
  const id = useAgentProfileIds()
  const [initialParams] = useState(route.params)
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{...cardOptions, header: titleBar({withAnimation: true, leftButtonType: 'back', id})}}
    >
      {stackScreen('AGENT_PROFILE_SCREEN', ({route: {params}}) => ({title: params?.agentName ?? t('find_agents')}), {initialParams})}
      {stackScreen('AGENT_OPERATES_DETAILS_SCREEN', titleFromParams)}
      {stackScreen('ABOUT_AGENT_SCREEN', titleFromParams)}
      {stackScreen('AGENT_VIDEO_SCREEN', titleFromParams)}
      {stackScreen('VIEW_PRIVACY_POLICY_SCREEN', {title: t('privacy_policy')})}
      {stackScreen('AGENT_REVIEWS_SCREEN', titleFromParams)}
      {stackScreen('AGENT_REVIEWS_STACK_NAVIGATOR', {headerShown: false})}
    </Stack.Navigator>
  )
}
