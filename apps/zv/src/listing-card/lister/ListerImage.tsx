/*
 * Draws the picture of a lister in a frame whose shape tells a person from a firm. It first
 * settles whether the subject is a developer, a company or a person; the photo's source, the
 * frame's size and corners, the icon and the crown follow from that. A given agent takes the
 * listing's place in those decisions. The same content then goes into a touchable when there is a
 * press handler, and into a plain view otherwise.
 */
import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {compactBoxShadow} from '@/design-system/surface/surfaceStyle'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {SvgCrown} from '@zv/kit/icons/svg/SvgCrown'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'

const ROUND_IMAGE_SIZE = 56
const SQUARE_IMAGE_SIZE = 50
const SQUARE_IMAGE_RADIUS = 4

interface ListerImageProps {
  id?: {cta?: string; image?: string}
  listing?: ListingRecord
  /** Shown in place of the listing's own. */
  agent?: Agent
  size?: number
  /** Width by height. */
  aspectRatio?: number
  /** Square also for a person. */
  overrideImageShape?: boolean
  /** An agent's record may tell of a company, too. */
  withAgentAccountRule?: boolean
  withShadow?: boolean
  /** Marks featured agents. */
  withCrown?: boolean
  isHighLoadPriority?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** People are round, companies square, and a developer's logo is shown whole. A face that can't be loaded leaves its outline. */
export function ListerImage({
  id,
  listing,
  agent,
  size,
  aspectRatio = 1,
  overrideImageShape = false,
  withAgentAccountRule = false,
  withShadow = true,
  withCrown = false,
  isHighLoadPriority = false,
  onPress,
  style,
}: ListerImageProps) {
  const {color} = useVandra()
  const styles = useStyles()
  // A given agent rules this out, so a project's listing shown with an agent gets that agent's
  // photo, cropped to fill, and may wear a crown.
  const isDeveloper = !agent && Boolean(listing?.isDeveloperProject)
  // For an agent the company flag counts only with withAgentAccountRule; without it even a
  // corporate agent is drawn as a person.
  const isCompany = agent ? withAgentAccountRule && Boolean(agent.isCorporateAgent) : Boolean(listing?.isCorporateListing)
  const hasLogo = isDeveloper || isCompany
  const isRound = !hasLogo && !overrideImageShape
  const photo = agent ? agent.photoUrl : isDeveloper ? listing?.agent?.agentPhotoUrl : listing?.agent?.photoUrl
  const height = size ?? (isRound ? ROUND_IMAGE_SIZE : SQUARE_IMAGE_SIZE)
  // A person at size 48 gets a circle with radius 24. A company with no size and an aspect ratio
  // of 2 gets 50 high by 100 wide, with radius 4.
  const frame = {height, width: height * aspectRatio, borderRadius: isRound ? height / 2 : SQUARE_IMAGE_RADIUS}
  const hasCrown = withCrown && !isDeveloper

  // The photo is laid over the icon at the frame's size. With a logo the icon is left out, because
  // a logo fitted whole can leave bare edges where the icon would show.
  const picture = (
    <>
      {hasLogo && photo ? null : <Icon icon={hasLogo ? BuildingOutline : PeopleUserPersonAvatarOutline} color="icon/active/secondary" />}
      {photo ? (
        <Image
          id={id?.image}
          source={photo}
          contentFit={isDeveloper ? 'contain' : 'cover'}
          loadPriority={isHighLoadPriority ? 'high' : 'normal'}
          style={[frame, styles.photo] as StyleProp<ImageStyle>}
        />
      ) : null}
      {hasCrown ? (
        <View style={styles.crown}>
          <SvgCrown width={16} height={16} fill={color('icon/active/tertiary')} />
        </View>
      ) : null}
    </>
  )
  // The caller's style comes last and so wins over the frame, shadow and border.
  const look = [styles.frame, frame, withShadow && styles.shadow, hasCrown && styles.featured, style]
  return onPress ? (
    <Touchable id={id?.cta} aria-label={agent?.agentName ?? listing?.agent?.name} style={look} onPress={onPress}>
      {picture}
    </Touchable>
  ) : (
    <View style={look} {...injectGroupId(id?.cta)}>
      {picture}
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius, elevation}) => ({
  frame: {alignItems: 'center', justifyContent: 'center', backgroundColor: color('fill/static/primary')},
  photo: {position: 'absolute'},
  shadow: {...compactBoxShadow(elevation('hard/down/small'))},
  featured: {borderWidth: 2, borderColor: color('border/brand/orange')},
  crown: {
    position: 'absolute',
    top: 0,
    right: -5,
    zIndex: 1,
    padding: spacing('x1'),
    borderRadius: borderRadius('full'),
    backgroundColor: color('fill/brand/orange'),
  },
}))
