/*
 * Draws a campaign as a picture, a title and a description that can be unfolded. Parts the
 * campaign lacks are left out. The headline travels with the description and the impression
 * address with the picture, so neither has any effect alone.
 */
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {CompositeText, useCompositeText} from '@/core/composite-text/CompositeText'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Campaign} from './Campaign'
import {CampaignImage} from './CampaignImage'
import {CampaignInfo} from './CampaignInfo'

/**
 * Lines of the description that show before it is unfolded.
 */
const LINES = 3

/** The campaign whose link led to the new launches. */
export function CampaignBlock({campaign}: {campaign: Campaign}) {
  const styles = useStyles()
  const {newHomesScreen: ids} = useAutomationTest()
  const {title, headline, description, imageUrl, impressionUrl} = campaign
  return (
    <View style={styles.block} {...injectGroupId(ids.campaignContainer)}>
      {imageUrl ? <CampaignImage url={imageUrl} impressionUrl={impressionUrl} /> : null}
      <View style={styles.texts}>
        {title ? (
          <Text role="heading" typography="title/xs" numberOfLines={2} style={styles.title} {...injectViewId(ids.campaignTitle)}>
            {title}
          </Text>
        ) : null}
        {description ? (
          <CompositeText maxNumberOfLines={LINES}>
            <Story description={description} headline={headline} />
            <CompositeText.Button id={ids.campaignReadMore} />
          </CompositeText>
        ) : null}
      </View>
    </View>
  )
}

/**
 * A component of its own because useCompositeText has to be called beneath CompositeText, and
 * CampaignBlock stands above it.
 */
function Story({description, headline}: Pick<Campaign, 'headline'> & {description: string}) {
  const {newHomesScreen: ids} = useAutomationTest()
  // Unfolded, the text gets undefined and so no limit; folded, it gets the maximum set above.
  // onLines is the way back, by which CampaignInfo reports to the surrounding CompositeText.
  const {isExpanded, maxNumberOfLines, onLines} = useCompositeText()
  return (
    <CampaignInfo
      contentData={description}
      headline={headline}
      numberOfLines={isExpanded ? undefined : maxNumberOfLines}
      testIds={ids}
      onLines={onLines}
    />
  )
}

const useStyles = themedStyles(({spacing}) => ({
  block: {gap: spacing('x4')},
  texts: {paddingHorizontal: spacing('x4')},
  title: {marginBottom: spacing('x2')},
}))
