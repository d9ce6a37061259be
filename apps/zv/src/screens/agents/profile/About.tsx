import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Button} from '@/design-system/button/Button'
import {injectViewId} from '@/core/automation/injectViewId'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {Section} from '../Section'
import {AboutText} from './AboutText'

/** The agent in their own words. */
export function About({agent}: {agent: AgentProfile}) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {agentProfileScreen: ids} = useAutomationTest()
  const [isCut, setCut] = useState(false)
  const {agentName: name = '', description} = agent
  if (!description) return null
  const title = t('agent_about_title', {name})
  return (
    <Section id={ids.aboutAgentSectionLabel} title={title}>
      <AboutText description={description} onCut={() => setCut(true)} />
      {isCut ? (
        <Button
          type="secondary"
          size="medium"
          style={{alignSelf: 'flex-start'}}
          onPress={() => navigation.navigate(ROUTES.ABOUT_AGENT_SCREEN, {title, description})}
          {...injectViewId(ids.aboutReadMoreButton)}
        >
          <Button.Text>{t('read_more')}</Button.Text>
        </Button>
      ) : null}
    </Section>
  )
}
