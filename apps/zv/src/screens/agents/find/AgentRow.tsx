/*
 * Lays out one found agent: the photo on the left, and beside it a column with the name, job
 * title, company, rating and verified mark. The surface and the name pass the same agent to the
 * same onPress, so a press anywhere in the row and a press on the name lead to the same place. A
 * missing job title or company leaves no gap, because its text is not rendered. The automation ids
 * come from the shared test id provider.
 */
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {AgentRating} from '@zv/listing-card/lister/AgentRating'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import type {Agent} from '@zv/listings/agents/Agent'
import {VerifiedAgent} from '../VerifiedAgent'

/**
 * The results list takes this as its rowHeight and the skeletons as their height, so a change here
 * moves all three. The photo of 72 and the padding of 16 above and below make 104.
 */
export const ROW_HEIGHT = 104

interface AgentRowProps {
  agent: Agent
  /**
   * Goes into the automation ids of the photo and the name, which tell the rows apart by it.
   */
  index: number
  /**
   * True for one row at most: the results screen picks the first verified agent, and VerifiedAgent
   * gets this as withIntroduction.
   */
  isFirstVerified: boolean
  onPress: (agent: Agent) => void
}

/** An agent among those that a search has found. */
export function AgentRow({agent, index, isFirstVerified, onPress}: AgentRowProps) {
  const {t} = useLocale()
  const {findAgentScreen: ids} = useAutomationTest()
  const {agentId, agentName, jobTitle, companyName: company, isVerified, rating} = agent
  return (
    <Surface.Pressable
      // Fingers may press anywhere, keyboards and screen readers use the name: more can be pressed in here.
      accessible={false}
      tabIndex={-1}
      foregroundColor={DefaultSurfaceForeground}
      style={styles.row}
      onPress={() => onPress(agent)}
      {...injectGroupId(`agent-${agentId}`)}
    >
      <ListerImage id={{image: `${ids.agentProfilePic}-${index}`}} agent={agent} size={72} withShadow={false} style={styles.photo} />
      <View style={styles.texts}>
        <PlatformPressable role="link" style={styles.name} onPress={() => onPress(agent)}>
          <Text typography="label/m" numberOfLines={1} {...injectViewId(`${ids.agentName}-${index}`)}>
            {agentName}
          </Text>
        </PlatformPressable>
        {jobTitle ? (
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1} {...injectViewId(ids.jobTitle)}>
            {jobTitle}
          </Text>
        ) : null}
        {company ? (
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1} {...injectViewId(ids.companyName)}>
            {jobTitle ? t('agent_profile_at_company', {company}) : company}
          </Text>
        ) : null}
        <AgentRating average={rating?.averageRating} reviews={rating?.reviewsReceived} />
        {isVerified ? <VerifiedAgent currentPage="AgentSearchResult" withIntroduction={isFirstVerified} /> : null}
      </View>
    </Surface.Pressable>
  )
}

/**
 * The row has a minimum height and no fixed one, so a column with many lines can grow beyond
 * ROW_HEIGHT. The column takes the width that the photo leaves, and alignSelf keeps the link no
 * wider than the name.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 16, minHeight: ROW_HEIGHT, padding: 16},
  photo: {overflow: 'hidden'},
  name: {alignSelf: 'flex-start'},
  texts: {flex: 1, justifyContent: 'center', gap: 4},
})
