/*
 * Shows a project's green score as a tile with two places to press. The upper one opens the
 * project's link, if there is one, and the lower one opens a sheet with an explanation. The sheet
 * repeats the link as a button, using the same `open` function, so both report the same action.
 * Events carry the score along with the common tracking data.
 */
import {useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {Button} from '@/design-system/button/Button'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {LaurelLeftOutline} from '@/design-system/icons/LaurelLeftOutline'
import {LaurelRightOutline} from '@/design-system/icons/LaurelRightOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {useCommonTracker} from '../state/useCommonTracker'
import {ProjectOverviewTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {VandraBottomModalWrapper} from '../ui/VandraBottomModalWrapper'

/** How sustainable the project is, and a sheet that tells what this means. */
export function GreenScore({project}: {project: ProjectEntity}) {
  const {spacing} = useVandra()
  const [isExplained, setExplained] = useState(false)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  // The empty object lets a project without a green score pass through to the check below.
  const {greenScore: score, url} = project.greenScore ?? {}
  // Has to stay below the hooks, which must run in the same order on every render. A score of 0
  // hides the tile just like a missing one.
  if (!score) return null
  const report = (action: string) => track('Click', {...tracker, action, eventData: {score}})
  // Being undefined without a url, `open` also decides the rest: the upper part is then disabled
  // and has no link role, and the sheet has no button.
  const open = url
    ? () => {
        report('Click_GreenScoreLearnMore')
        // A link that fails to open is ignored; without the catch it would be an unhandled
        // rejection.
        void inAppBrowser.open(url).catch(() => {})
      }
    : undefined
  return (
    <Card style={styles.tile}>
      <Pressable
        role={open ? 'link' : undefined}
        disabled={!open}
        aria-label={listingText('green_score_value', {score})}
        testID={ProjectOverviewTestId.viewGreenScore}
        style={[styles.score, {paddingTop: spacing('x3')}]}
        onPress={open}
      >
        <Icon icon={LaurelLeftOutline} color="icon/brand/green" width={40} height={40} />
        <Text typography="label/l">{`${score}/5`}</Text>
        <Icon icon={LaurelRightOutline} color="icon/brand/green" width={40} height={40} />
      </Pressable>
      <Pressable
        role="button"
        testID={ProjectOverviewTestId.greenScoreLink}
        style={[
          styles.score,
          {gap: spacing('x1'), paddingHorizontal: spacing('x2'), paddingTop: spacing('x1'), paddingBottom: spacing('x3')},
        ]}
        onPress={() => {
          report('Click_GreenScore')
          setExplained(true)
        }}
      >
        <Text typography="body/s" style={styles.name}>
          {listingText('green_score')}
        </Text>
        <Icon icon={InfoCircleTooltipOutline} width={16} height={16} />
      </Pressable>
      <VandraBottomModalWrapper title={listingText('green_score')} isVisible={isExplained} onClosePress={() => setExplained(false)}>
        <View style={{gap: spacing('x4')}}>
          <Text typography="body/m">{listingText('green_score_description')}</Text>
          {open && (
            <Button type="secondary" testID="learnMoreCTA" onPress={open}>
              <Button.Text>{listingText('green_score_learn_more')}</Button.Text>
            </Button>
          )}
        </View>
      </VandraBottomModalWrapper>
    </Card>
  )
}

/**
 * The name may shrink, so a long translation wraps beside the icon instead of pushing it out.
 */
const styles = StyleSheet.create({
  tile: {flex: 1},
  name: {flexShrink: 1, textAlign: 'center'},
  score: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
})
