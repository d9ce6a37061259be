/*
 * Stacks the search for an agent: the landing page, the subcategories and the agent's details. All
 * pages share a title bar with a back button, except that a subcategory builds its own from its
 * params and the details hide it, having a navigator with its own header.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.FIND_AGENT_LANDING_SCREEN

export function FindAgentNavigator() {
  const {t} = useLocale()
  const {backButton, pageHeader} = useAutomationTest().findAgentScreen
  // The const assertion keeps 'back' a literal type instead of a plain string.
  const bar = {withAnimation: true, leftButtonType: 'back'} as const
  const screens = useScreens('FIND_AGENT_STACK_NAVIGATOR', {
    AGENT_SUBCATEGORY_SCREEN: {
      // A function, because title and subtitle depend on the item with which the page was opened.
      // Its bar replaces that of the stack and carries no test ids.
      options({route: {params}}) {
        const category = params?.item?.description
        return {title: category, header: titleBar({...bar, subtitle: `${t('find_agents')}/${category}`})}
      },
    },
    AGENT_DETAILS: {options: {headerShown: false}},
  })
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{...cardOptions, header: titleBar({...bar, id: {leftButtonId: backButton, titleId: pageHeader}})}}
    >
      {screens}
    </Stack.Navigator>
  )
}
