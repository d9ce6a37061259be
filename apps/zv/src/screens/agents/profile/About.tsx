/*
 * Shows the agent's video and description as one section of the profile, or nothing when both are
 * missing. The description comes with the agent, the video from the view model, and each is
 * rendered independently of the other. The thumbnail opens the video screen; the button opens the
 * full description, and appears once AboutText has reported that its text was cut.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {succeededOr} from '@/core/network/Result'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {Section} from '../Section'
import {AboutText} from './AboutText'
import type {AgentProfileViewModel} from './AgentProfileViewModel'
import {VideoThumbnail} from './VideoThumbnail'

/** The agent in their own words. */
export const About = observer(function About({agent, viewModel}: {agent: AgentProfile; viewModel: AgentProfileViewModel}) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {agentProfileScreen: ids} = useAutomationTest()
  // Set by onCut and not set back, so the button stays once it has appeared.
  const [isCut, setCut] = useState(false)
  const {agentName: name = '', description} = agent
  // Without a successful result there is no video here, so a failed one does not keep the
  // description from showing.
  const video = succeededOr(viewModel.video.result, undefined)
  const address = video?.address
  // Stands after the hooks, which must run in the same order on each render. A video that arrives
  // later can still bring the section up, as the observer renders again.
  if (!description && !address) return null
  // Serves as the heading of the section and travels to both screens, so they carry the same
  // title.
  const title = t('agent_about_title', {name})
  return (
    <Section id={ids.aboutAgentSectionLabel} title={title}>
      {address ? (
        <VideoThumbnail
          {...video}
          listerImage={agent.photoUrl}
          onPress={() => navigation.navigate(ROUTES.AGENT_VIDEO_SCREEN, {title, address})}
        />
      ) : null}
      {description ? <AboutText description={description} onCut={() => setCut(true)} /> : null}
      {isCut && description ? (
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
})
