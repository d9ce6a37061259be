/*
 * Shows a name with lines about its owner, round buttons for their pages elsewhere, and an alert
 * when such a page can't be opened. The block with the name fades as the page is scrolled, and
 * reports its measured height through onNameEnd, so that the caller can tell when the name is out
 * of sight. A tap is logged first, then the address is checked and opened; a refused address and a
 * failed opening end in the same alert.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {webLink} from '@/core/enquiry/contactLinks'
import {FollowingView} from '@/core/list/FollowingView'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {headerTop} from '@/core/navigation/barSizes'
import {RoundButton} from '@/design-system/button/RoundButton'
import {BubbleMessageTextOutline} from '@/design-system/icons/BubbleMessageTextOutline'
import {FacebookColour} from '@/design-system/icons/FacebookColour'
import {GlobusMapEarthGlobeOutline} from '@/design-system/icons/GlobusMapEarthGlobeOutline'
import {InstagramColour} from '@/design-system/icons/InstagramColour'
import {LinkedinColour} from '@/design-system/icons/LinkedinColour'
import {TiktokColour} from '@/design-system/icons/TiktokColour'
import {Text} from '@/design-system/text/Text'
import {linking} from '@/platform/linking'
import {logEvent} from '@kvt/analytics/logEvent'
import {agentParameters} from '@kvt/listings/listingParameters'
import {PORTRAIT, PORTRAIT_TOP} from './ShrinkingPortrait'
import {t} from './texts'

export interface Link {
  label?: string | null
  link?: string | null
}

/** Scrolled so far, a name has made way for the portrait, which moves across it. */
const FADE = 50

/** The pages that people have elsewhere, by the service's word for them in lower case. */
const places = {
  facebook: {name: 'Facebook', icon: FacebookColour},
  instagram: {name: 'Instagram', icon: InstagramColour},
  wechat: {name: 'WeChat', icon: BubbleMessageTextOutline},
  linkedin: {name: 'LinkedIn', icon: LinkedinColour},
  tiktok: {name: 'TikTok', icon: TiktokColour},
  website: {name: t('website'), icon: GlobusMapEarthGlobeOutline},
}

/**
 * Labels match whatever their case, so 'LinkedIn' finds linkedin. An unlisted one such as
 * 'youtube', or none at all, gives undefined, although the type doesn't say so.
 */
const placeOf = (label?: string | null) => places[(label ?? '').toLowerCase() as keyof typeof places]

interface ListerInformationProps {
  /**
   * Typed by what the logging helper accepts, so that agents and developers both fit.
   */
  lister: Parameters<typeof agentParameters>[0]
  /** What they are, below their name. */
  lines: readonly (string | null | undefined)[]
  /** Typed by themselves. */
  links: readonly Link[]
  source: 'agentProfilePage' | 'developerProfilePage'
  scrollPosition: ScrollPosition
  /** How far down the name ends. */
  onNameEnd: (end: number) => void
}

/** Who somebody is, below their portrait, and where else they can be found. */
export function ListerInformation({lister, lines, links, source, scrollPosition, onNameEnd}: ListerInformationProps) {
  // The padding made from this leaves room for the portrait, which is drawn over the page
  // elsewhere: 12 above it, 96 for itself and 4 below. As the padding belongs to the measured box,
  // the box's height also tells how far down the name ends.
  const {top} = useSafeAreaInsets()
  // Holds the address itself and not a flag, because the alert quotes it.
  const [failed, setFailed] = useState<string>()
  // Drops links without an address or a listed place. The buttons below rely on this: they
  // destructure what placeOf returns, which would throw on undefined.
  const known = links.filter(({label, link}) => link && placeOf(label))

  // Gets only links that passed the filter above, so the assertion on link in the catch holds.
  async function open({label, link}: Link) {
    const told = {category: 'external', action: label === 'website' ? 'viewWebsite' : 'viewSocialPage', source} as const
    // Logged before the attempt, so that a link that won't open is counted as well.
    logEvent('agent_navigation', told, agentParameters(lister), {event_target: link})
    const address = webLink(link)
    // Takes an earlier alert away before the new attempt.
    setFailed(undefined)
    // An address that webLink gives nothing for becomes a rejected promise, so that one catch
    // serves both this and an opening that fails.
    await (address ? linking.openURL(address) : Promise.reject(new Error())).catch(() => setFailed(link!))
  }
  return (
    <>
      <FollowingView
        position={scrollPosition}
        look={scrolled => {
          'worklet'
          // Opacity is 1 at rest, 0.5 at 25 and 0 from 50 on. The clamp also covers a list pulled
          // down beyond its top, where -20 would otherwise give 1.4.
          return {opacity: Math.min(Math.max(1 - scrolled / FADE, 0), 1)}
        }}
        style={[styles.who, {paddingTop: headerTop(top) + PORTRAIT_TOP + PORTRAIT + 4}]}
        onLayout={({nativeEvent: {layout}}) => onNameEnd(layout.height)}
      >
        <Text role="heading" typography="title/s" style={styles.text}>
          {lister.name}
        </Text>
        {lines.map(line =>
          line ? (
            <Text key={line} typography="body/s" color="text/active/secondary" style={styles.text}>
              {line}
            </Text>
          ) : null,
        )}
      </FollowingView>
      {known.length > 0 && (
        <View style={styles.links}>
          {known.map(link => {
            // Renamed with a capital, since JSX takes a lower-case tag for a built-in element and
            // not for a variable.
            const {name: place, icon: Icon} = placeOf(link.label)
            return (
              <RoundButton key={place} small appearance="light" role="link" aria-label={place} onPress={() => void open(link)}>
                <Icon />
              </RoundButton>
            )
          })}
        </View>
      )}
      {failed && (
        <Text role="alert" typography="body/xs" color="text/error/primary" style={[styles.text, styles.failed]}>
          {t('invalid_url', {url: failed})}
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  who: {alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingBottom: 16},
  text: {textAlign: 'center'},
  links: {flexDirection: 'row', justifyContent: 'center', gap: 12, paddingBottom: 20},
  failed: {paddingHorizontal: 16, paddingBottom: 20},
})
