/*
 * Renders campaign HTML in a web frame as high as its text. campaignPage wraps the HTML into a
 * page, whose script posts the text's height and pressed links back; hear turns those into state,
 * a call of onLines or an opened address. Until the first height arrives the frame is one pixel
 * high.
 */
import {useMemo, useState} from 'react'
import {View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {captureException} from '@/core/report/captureException'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import {linking} from '@/platform/linking'
import {randomUuid} from '@/platform/random'
import {WebFrame} from '@/platform/web-frame'
import {campaignPage, heard, heightOf, linesOf} from './campaignPage'

interface CampaignInfoProps {
  /** HTML. */
  contentData: string
  headline?: string
  /** The text is cut after so many. */
  numberOfLines?: number
  testIds?: {campaignSubtitle?: string; campaignDescription?: string}
  /** Told how many lines the whole text takes. */
  onLines?: (count: number) => void
}

export function CampaignInfo({contentData, headline, numberOfLines, testIds, onLines}: CampaignInfoProps) {
  const styles = useStyles()
  const color = useVandra().color('text/active/primary')
  const [height, setHeight] = useState(0)
  // Each page gets a random nonce, so building it on every render would change the HTML and with
  // it the frame's key. The render after setHeight would then load the page anew.
  const source = useMemo(
    () => ({html: campaignPage(contentData, {lines: numberOfLines, color, nonce: randomUuid()})}),
    [contentData, numberOfLines, color],
  )

  function hear(text: string) {
    const said = heard(text)
    if (said.link) linking.openURL(said.link).catch(error => captureException(error))
    // A message about a link has no height and ends here, as does one whose height isn't a
    // positive number.
    if (!said.height) return
    // With 72 pixels and two lines the frame becomes 48 high, while onLines still hears 3.
    setHeight(heightOf(said.height, numberOfLines))
    onLines?.(linesOf(said.height))
  }

  return (
    <>
      {headline ? (
        <View style={styles.headline}>
          <View style={styles.bar} />
          <Text typography="body/s" style={styles.text} {...injectViewId(testIds?.campaignSubtitle)}>
            {headline}
          </Text>
        </View>
      ) : null}
      {/* Browsers don't load a frame that has no height. */}
      <View style={{height: height || 1}} {...injectGroupId(testIds?.campaignDescription)}>
        <WebFrame key={source.html} source={source} title={headline ?? ''} onMessage={hear} style={{flex: 1}} />
      </View>
    </>
  )
}

const useStyles = themedStyles(({color, spacing}) => ({
  headline: {flexDirection: 'row', gap: spacing('x2'), marginBottom: spacing('x2')},
  bar: {width: 2, backgroundColor: color('border/active/primary')},
  text: {flex: 1},
}))
