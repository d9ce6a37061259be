/*
 * Draws the head of an agent's page: backdrop, photo, name, employer, marks, licences and links to
 * their pages elsewhere. The agent comes in whole, and a part without data is mostly left out
 * rather than shown empty. The country of the build decides how the agent's own licence is shown,
 * while the agency's line is the same everywhere. Links are worked out before drawing, so that the
 * row of buttons appears only if at least one can be opened.
 */
import {View} from 'react-native'
import {LicenseDetails} from '@/core/agent/LicenseDetails'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {webLink} from '@/core/enquiry/contactLinks'
import {captureException} from '@/core/report/captureException'
import {RoundButton} from '@/design-system/button/RoundButton'
import {FacebookColour} from '@/design-system/icons/FacebookColour'
import {GlobusMapEarthGlobeOutline} from '@/design-system/icons/GlobusMapEarthGlobeOutline'
import {InstagramColour} from '@/design-system/icons/InstagramColour'
import {LinkedinColour} from '@/design-system/icons/LinkedinColour'
import {YoutubeColour} from '@/design-system/icons/YoutubeColour'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import {linking} from '@/platform/linking'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import {type AgentProfile, type SocialLink, socialLinks} from '@zv/listings/agents/AgentProfile'
import {VerifiedAgent} from '../VerifiedAgent'
import {Backdrop} from './Backdrop'
import {OlderCheck} from './OlderCheck'

/**
 * Gives each kind of page its icon and the name of its view id. The satisfies clause makes a
 * SocialLink without an entry here a type error, and as const keeps each id a literal, so that it
 * can index the ids of the screen.
 */
const links = {
  website: {icon: GlobusMapEarthGlobeOutline, id: 'agentWebsiteLink'},
  facebook: {icon: FacebookColour, id: 'agentFacebookLink'},
  instagram: {icon: InstagramColour, id: 'agentInstagramLink'},
  linkedin: {icon: LinkedinColour, id: 'linkedInLink'},
  youtube: {icon: YoutubeColour, id: 'youtubeLink'},
} as const satisfies Record<SocialLink, object>

/** Who an agent is, for whom they work, and what entitles them to. */
export function Identity({agent}: {agent: AgentProfile}) {
  const {t} = useLocale()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {agentName, jobTitle, companyName: company, logoUrl, isVerified, headerImage, agentLicenseNo, licences} = agent
  // In Malaysia a verified agent's agentLicenseNo goes to LicenseDetails and the list of licences
  // is passed over. Elsewhere that list is joined into one line: A1 and B2 read "A1 / B2".
  const isInMalaysia = buildConfig.COUNTRY === 'my'
  // The CEA number wins if there is one; an empty value falls through to the other id. The result
  // is turned into a string when drawn, as Licence takes nothing else.
  const agencyLicense = agent.agencyCeaLicenseNo || agent.agencyLicenseId
  // Goes through the names in the order of socialLinks and keeps those for which webLink gives
  // something. An empty array adds nothing to the flat result, so two usable links out of five
  // names make two entries, and none at all leaves the row out.
  const pages = socialLinks.flatMap(name => {
    const link = webLink(agent.links[name])
    return link ? [{name, link}] : []
  })
  return (
    <View style={styles.card}>
      <Backdrop headerImage={headerImage} />
      <View style={styles.content}>
        <ListerImage id={{image: ids.pageTopAgentProfilePic}} agent={agent} withAgentAccountRule size={96} style={styles.photo} />
        <Text role="heading" aria-level={2} typography="title/s" style={styles.centred} {...injectViewId(ids.agentNameBelowTopProfilePic)}>
          {agentName}
        </Text>
        <View style={styles.work}>
          {logoUrl ? <Image source={logoUrl} contentFit="contain" style={styles.logo} /> : null}
          <View style={styles.employer}>
            {jobTitle ? (
              <Text typography="body/s" color="text/active/secondary" {...injectViewId(ids.jobTitle)}>
                {jobTitle}
              </Text>
            ) : null}
            {company ? (
              <Text typography="body/s" color="text/active/secondary" {...injectViewId(ids.companyName)}>
                {jobTitle ? t('agent_profile_at_company', {company}) : company}
              </Text>
            ) : null}
          </View>
        </View>
        {isVerified ? <VerifiedAgent currentPage="AgentDirectoryDetail" withIntroduction isCentred /> : null}
        <OlderCheck agent={agent} />
        {isInMalaysia && isVerified && agentLicenseNo ? <LicenseDetails t={t} agentLicense={agentLicenseNo} /> : null}
        <View style={styles.licences}>
          {licences.length && !isInMalaysia ? (
            <Licence id={ids.licenceNumber} title={t('agent_profile_licence_label')} number={licences.join(' / ')} />
          ) : null}
          {agencyLicense ? <Licence id={ids.agencyName} title={t('agent_profile_agency_label')} number={String(agencyLicense)} /> : null}
        </View>
        {pages.length ? (
          <View style={styles.links}>
            {pages.map(({name, link}) => {
              // The icon is renamed with a capital since JSX takes a lower-case tag for a built-in
              // element. Opening a link can fail, for instance when nothing on the device handles
              // it; the rejection is caught and reported with the name and the url, so a press
              // never ends in an unhandled promise.
              const {icon: Icon, id} = links[name]
              return (
                <RoundButton
                  key={name}
                  small
                  appearance="light"
                  role="link"
                  aria-label={t(`agent_link_${name}`)}
                  onPress={() => void linking.openURL(link).catch(error => captureException(error, {extras: {name, url: link}}))}
                  {...injectViewId(ids[id])}
                >
                  <Icon width={20} height={20} />
                </RoundButton>
              )
            })}
          </View>
        ) : null}
      </View>
    </View>
  )
}

/**
 * The number is a Text within a Text, so that title and number flow and wrap as one piece while
 * the number keeps its own typography.
 */
const Licence = ({id, title, number}: {id?: string; title: string; number: string}) => (
  <Text typography="body/xs" color="text/active/secondary" {...injectViewId(id)}>
    {title} <Text typography="label/xs">{number}</Text>
  </Text>
)

/**
 * The negative margin lifts the photo over the backdrop: of its 96 points, 56 lie above the top of
 * the content and 40 below. Backdrop must therefore stay directly before the content. The border
 * has the colour of the card and so cuts the photo out of the picture behind. The employer may
 * shrink, which lets a long company name wrap beside the logo instead of running out of the row.
 */
const useStyles = themedStyles(({color, spacing}) => ({
  card: {backgroundColor: color('surface')},
  content: {alignItems: 'center', gap: spacing('x2'), paddingHorizontal: spacing('x4'), paddingBottom: spacing('x5')},
  photo: {marginTop: -56, overflow: 'hidden', borderWidth: 4, borderColor: color('surface')},
  centred: {textAlign: 'center'},
  work: {flexDirection: 'row', alignItems: 'center', gap: spacing('x3')},
  logo: {width: 56, height: 40},
  employer: {flexShrink: 1},
  licences: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing('x4')},
  links: {flexDirection: 'row', gap: spacing('x2'), paddingTop: spacing('x2')},
}))
