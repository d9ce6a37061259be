/*
 * Shows where an agent works: a map of all points, the first region in full and, if there are
 * more, a button to a screen with the rest. That screen is handed the whole agent along with the
 * title, so it can draw without asking again.
 */
import {useNavigation} from '@react-navigation/native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {Section} from '../Section'
import {AreasMap} from './AreasMap'
import {Region} from './Region'

/** Where the agent works. */
export function OperatingAreas({agent}: {agent: AgentProfile}) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {points, regions, agentName: value = ''} = agent
  // Both lists are needed: the map draws the points, and regions[0] below relies on there being at
  // least one.
  if (!points.length || !regions.length) return null
  // One text serves as heading, as label of the map and as title of the next screen. The button
  // counts only what isn't shown yet, so 3 regions read as 2 more.
  const title = t('agent_operates_title', {value})
  return (
    <Section id={ids.whereAgentOperatesLabel} sectionId={ids.agentOperateSection} title={title}>
      <AreasMap points={points} label={title} id={ids.operatesMap} />
      <Text typography="body/xs" color="text/active/secondary">
        {t('agent_operates_description')}
      </Text>
      <Region region={regions[0]} />
      {regions.length > 1 ? (
        <Button
          type="secondary"
          size="medium"
          style={{alignSelf: 'flex-start'}}
          onPress={() => navigation.navigate(ROUTES.AGENT_OPERATES_DETAILS_SCREEN, {title, agent})}
          {...injectViewId(ids.seeMoreOperations)}
        >
          <Button.Text>{t('see_more_operations', {count: regions.length - 1})}</Button.Text>
        </Button>
      ) : null}
    </Section>
  )
}
