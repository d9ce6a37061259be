import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BuildProfile} from '@/core/config/BuildProfile'
import {headerTop} from '@/core/constants/layout'
import {Portrait} from '@/core/enquiry/Addressee'
import {webLink} from '@/core/enquiry/contactLinks'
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
import {pictureAddress} from '@kvt/kit/pictureAddress'
import type {Media} from '@kvt/listings/Listing'
import {agentParameters} from '@kvt/listings/listingParameters'
import {t} from './texts'

export const PORTRAIT = 96

export interface Link {
  label?: string | null
  link?: string | null
}

/** The pages that people have elsewhere, by the service's word for them in lower case. */
const places = {
  facebook: {name: 'Facebook', icon: FacebookColour},
  instagram: {name: 'Instagram', icon: InstagramColour},
  wechat: {name: 'WeChat', icon: BubbleMessageTextOutline},
  linkedin: {name: 'LinkedIn', icon: LinkedinColour},
  tiktok: {name: 'TikTok', icon: TiktokColour},
  website: {name: t('website'), icon: GlobusMapEarthGlobeOutline},
}

const placeOf = (label?: string | null) => places[(label ?? '').toLowerCase() as keyof typeof places]

interface ListerInformationProps {
  id: string
  name?: string | null
  /** What they are, below their name. */
  lines: readonly (string | null | undefined)[]
  picture?: Media | null
  /** It is a sign, and no face. */
  isLogo?: boolean
  /** Typed by themselves. */
  links: readonly Link[]
  source: 'agentProfilePage' | 'developerProfilePage'
  /** How far down the name ends. */
  onNameEnd: (end: number) => void
}

/** Who somebody is, and where else they can be found. */
export function ListerInformation({id, name, lines, picture, isLogo, links, source, onNameEnd}: ListerInformationProps) {
  const {top} = useSafeAreaInsets()
  const [failed, setFailed] = useState<string>()
  const known = links.filter(({label, link}) => link && placeOf(label))

  async function open({label, link}: Link) {
    const told = {category: 'external', action: label === 'website' ? 'viewWebsite' : 'viewSocialPage', source} as const
    logEvent('agent_navigation', told, agentParameters({id, name}), {event_target: link})
    const address = webLink(link)
    setFailed(undefined)
    await (address ? linking.openURL(address) : Promise.reject(new Error())).catch(() => setFailed(link!))
  }
  return (
    <>
      <View style={[styles.who, {paddingTop: headerTop(top) + 12}]} onLayout={({nativeEvent: {layout}}) => onNameEnd(layout.height)}>
        <Portrait source={pictureAddress(picture, 'V150')} buildProfile={BuildProfile.Kelmora} isLogo={isLogo} size={PORTRAIT} />
        <Text role="heading" typography="title/s" style={styles.text}>
          {name}
        </Text>
        {lines.map(line =>
          line ? (
            <Text key={line} typography="body/s" color="text/active/secondary" style={styles.text}>
              {line}
            </Text>
          ) : null,
        )}
      </View>
      {known.length > 0 && (
        <View style={styles.links}>
          {known.map(link => {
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
