import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {createStack} from '@/core/navigation/stack/createStack'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.FIND_AGENT_LANDING_SCREEN

export function FindAgentNavigator() {
  const {t} = useLocale()
  const {backButton, pageHeader} = useAutomationTest().findAgentScreen
  const bar = {withAnimation: true, leftButtonType: 'back'} as const
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{
        title: t('find_agents'),
        ...cardOptions,
        header: titleBar({...bar, id: {leftButtonId: backButton, titleId: pageHeader}}),
      }}
    >
      {stackScreen('FIND_AGENT_LANDING_SCREEN')}
      {stackScreen('AGENT_SUBCATEGORY_SCREEN', ({route: {params}}) => {
        const category = params?.item?.description
        return {title: category, header: titleBar({...bar, subtitle: `${t('find_agents')}/${category}`})}
      })}
      {stackScreen('AGENT_SEARCH_RESULTS_SCREEN')}
      {stackScreen('AGENT_DETAILS', {headerShown: false})}
    </Stack.Navigator>
  )
}
