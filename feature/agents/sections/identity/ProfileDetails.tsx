/*
 * Draws the head of the profile: photo, agency logo, name, work, licences, verified badge and
 * award. It takes no props; all of it comes from atoms, and each optional part is left out when
 * its value is missing. The photo itself is drawn by ProfilePhoto, which reads the same
 * identityAtom, while the press on it is handled here and opens the photo screen with the agent's
 * ID and picture.
 */
import {useAtomValue} from 'jotai'
import {Pressable, StyleSheet, View} from 'react-native'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Image} from '@/core/pictures/Image'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {identityAtom} from '../../state/identityAtom'
import {agentIdParamAtom} from '../../state/params'
import {buildProfileAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {AwardTag} from './AwardTag'
import {getLicenceDetails} from './getLicenceDetails'
import {ProfilePhoto} from './ProfilePhoto'

/**
 * The overlap below is half of this, 120 / 2 = 60, but is written as a number of its own. Change
 * both together, or the edge of the cover no longer meets the middle of the photo.
 */
const PHOTO_SIZE = 120
/** The photo's upper half lies over the cover. */
const OVERLAP = 60

/** Who the agent is. */
export function ProfileDetails() {
  const {color, spacing} = useVandra()
  const {name, photoUrl, jobTitle, agencyName, logoUrl, licence, agencyLicence, isVerified, isCompany, award} = useAtomValue(identityAtom)
  const agentId = useAtomValue(agentIdParamAtom)
  const buildProfile = useAtomValue(buildProfileAtom)
  // May be undefined, hence the optional call further down. The photo can be pressed only when
  // there is both a picture and a screen to show it; without a picture it also has no button role
  // or label, so the outline isn't announced as something to press.
  const showPhoto = usePush(SHARED_ROUTES.PROFILE_PHOTO_SCREEN)
  // Holds none, one or two texts, the agent's own licence first. Each text is also the React key
  // of its caption, so the two must differ.
  const captions = getLicenceDetails(licence, agencyLicence)
  // The word for "at" precedes the agency only when a job title stands before it; an agency alone
  // shows just its name. A separator follows every caption but the last: with two captions index 0
  // gets one, since 0 < 1, and a single caption gets none.
  return (
    <View style={{paddingHorizontal: spacing('x4'), paddingBottom: spacing('x5'), gap: spacing('x3')}}>
      <View style={styles.top}>
        <Pressable
          role={photoUrl ? 'button' : undefined}
          aria-label={photoUrl ? agentText('photo_of_agent', {name}) : undefined}
          disabled={!photoUrl || !showPhoto}
          style={styles.photo}
          onPress={() => showPhoto?.({agentId, agent: {photoUrl, isCorporateAgent: isCompany}})}
        >
          <ProfilePhoto size={PHOTO_SIZE} />
        </Pressable>
        {logoUrl ? (
          <View testID="agency-logo-container" style={{marginTop: spacing('x3')}}>
            <Image
              source={logoUrl}
              buildProfile={buildProfile}
              contentFit="contain"
              accessibilityLabel={agencyName ?? ''}
              testID="agency-logo"
              style={styles.logo}
            />
          </View>
        ) : null}
      </View>
      <View style={{gap: spacing('x1')}}>
        {name ? (
          <Text typography="title/xs" role="heading" aria-level={1} testID="profile-title">
            {name}
          </Text>
        ) : null}
        {jobTitle || agencyName ? (
          <View style={[styles.work, {columnGap: spacing('x1')}]}>
            {jobTitle ? (
              <Text typography="body/s" testID="profile-job-title" style={styles.words}>
                {jobTitle}
              </Text>
            ) : null}
            {agencyName ? (
              <Text typography="body/s" testID="profile-agency-name" style={styles.words}>
                {jobTitle ? `${agentText('at')} ${agencyName}` : agencyName}
              </Text>
            ) : null}
          </View>
        ) : null}
        {captions.length > 0 && (
          <View testID="captions-container" style={[styles.captions, {columnGap: spacing('x2'), rowGap: spacing('x1')}]}>
            {captions.map((caption, index) => (
              <View key={caption} testID={`caption-item-${index}`} style={[styles.caption, {gap: spacing('x2')}]}>
                <Text typography="caption/xs" color="text/active/secondary" testID={`caption-text-${index}`} style={styles.words}>
                  {caption}
                </Text>
                {index < captions.length - 1 && (
                  <View testID="separator" style={[styles.separator, {backgroundColor: color('border/inactive/tertiary')}]} />
                )}
              </View>
            ))}
          </View>
        )}
      </View>
      {isVerified ? (
        <BadgeSmall type="primary" backgroundColor="fill/brand/blue" style={styles.badge}>
          <Icon icon={BadgeVerifiedAwardFill} color="icon/static/primary" width={14} height={14} />
          <BadgeSmall.Text color="text/static/primary">{agentText('verified_agent')}</BadgeSmall.Text>
        </BadgeSmall>
      ) : null}
      {award ? <AwardTag award={award} /> : null}
    </View>
  )
}

/**
 * The negative margin pulls the photo up by 60 over whatever is drawn above this view, while the
 * logo beside it stays below that edge. Work and captions wrap onto further lines, and their words
 * can shrink, so long names don't push past the side of the screen.
 */
const styles = StyleSheet.create({
  top: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start'},
  photo: {marginTop: -OVERLAP},
  logo: {width: 64, height: 48},
  work: {flexDirection: 'row', flexWrap: 'wrap'},
  words: {flexShrink: 1},
  captions: {flexDirection: 'row', flexWrap: 'wrap'},
  caption: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  separator: {width: 1, height: 16},
  badge: {alignSelf: 'flex-start'},
})
