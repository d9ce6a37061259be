/*
 * Draws the strip that names the lister, from the header part of the card's config. Photo, name,
 * rating and agency are each left out when missing; if photo, name and agency all are, nothing is
 * drawn. The text colours follow from the background through colorsOn, as tokens that are resolved
 * while drawing. With onPress the strip can be pressed, without it a plain view holds the same
 * content.
 */
import {Text, View, type ImageStyle} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {AgentRating} from '@zv/listing-card/lister/AgentRating'
import type {CardConfig} from './cardConfig'
import {baseBannerColor} from './listConstants'
import {VerifiedAgentBadge} from './VerifiedAgentBadge'

/**
 * backgroundColor is a finished colour that goes straight into the style, unlike the tokens in
 * Colors.
 */
interface SrpAgentBannerProps extends Pick<CardConfig['header'], 'title' | 'description' | 'avatar' | 'backgroundColor'> {
  id?: {profileCta?: string; profileImageId?: string; agentNameId?: string}
  rating?: CardConfig['header']['rating']
  isPromoted?: boolean
  onPress?: () => void
}

interface Colors {
  text: ColorToken
  quiet: ColorToken
  star: ColorToken
}

/**
 * A promoted strip or the base colour gets the plain set. No background leaves the neutral fill,
 * with a quieter agency line. Another colour, such as '#B5531C', takes the static tokens for text
 * and star alike. The order matters: a promoted strip is given a background too and must be caught
 * first.
 */
function colorsOn(background: string | undefined, isPromoted: boolean): Colors {
  const plain = {text: 'text/active/primary', quiet: 'text/active/primary', star: 'icon/brand/gold'} as const
  if (isPromoted || background === baseBannerColor) return plain
  if (!background) return {...plain, quiet: 'text/active/secondary'}
  return {text: 'text/static/primary', quiet: 'text/static/primary', star: 'icon/static/primary'}
}

/** Who offers the home, on top of its card. A promoted card tells the name only. */
export function SrpAgentBanner({
  id,
  avatar,
  title,
  description,
  rating,
  backgroundColor,
  isPromoted = false,
  onPress,
}: SrpAgentBannerProps) {
  const {color} = useVandra()
  const styles = useStyles()
  const photo = isPromoted ? undefined : avatar
  // A description may come without a text, when the agency's name is missing, so the text is what
  // counts below.
  const agency = isPromoted ? undefined : description?.text
  // A rating doesn't keep the strip by itself. A title with an empty text does, as the object is
  // tested and not its text.
  if (!photo && !title && !agency) return null

  const colors = colorsOn(backgroundColor, isPromoted)
  const text = {color: color(colors.text)}
  const content = (
    <>
      {photo ? <Avatar {...photo} id={id?.profileImageId} /> : null}
      <View style={styles.column}>
        <View style={styles.row}>
          {title ? (
            <Text numberOfLines={1} style={[styles.name, text]} {...injectViewId(id?.agentNameId)}>
              {title.text}
            </Text>
          ) : null}
          {rating?.shouldShow && !isPromoted ? (
            <AgentRating {...rating} color={colors.text} starColor={colors.star} isApart={Boolean(title)} />
          ) : null}
        </View>
        {agency ? (
          <Text numberOfLines={1} style={[styles.quiet, {color: color(colors.quiet)}]} {...injectViewId('srp-agent-banner-agency-name')}>
            {agency}
          </Text>
        ) : null}
      </View>
    </>
  )
  // Comes last, so it overrides the neutral fill in styles.banner; null changes nothing.
  const style = [styles.banner, backgroundColor ? {backgroundColor} : null]
  // Both branches carry profileCta, so the strip keeps its test id whether or not it can be
  // pressed.
  return onPress ? (
    <Touchable id={id?.profileCta} style={style} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View style={style} {...injectGroupId(id?.profileCta)}>
      {content}
    </View>
  )
}

/**
 * Without src the outline icon stands in the circle. The circle doesn't clip its content, so the
 * photo rounds its own corners: 24 is half of 48.
 */
function Avatar({src, isVerified, id}: {src?: string; isVerified?: boolean; id?: string}) {
  const styles = useStyles()
  return (
    <View style={styles.avatar} {...injectGroupId(id)}>
      {src ? (
        <Image source={src} contentFit="cover" cachePolicy="memory-disk" style={styles.photo as ImageStyle} />
      ) : (
        <Icon icon={PeopleUserPersonAvatarOutline} color="icon/active/secondary" />
      )}
      {isVerified ? (
        <View style={styles.verified} {...injectGroupId('srp-agent-banner-avatar-badge')}>
          <VerifiedAgentBadge width={14} height={14} />
        </View>
      ) : null}
    </View>
  )
}

/**
 * A long name is cut to one line rather than pushing the rating out, since the name may shrink and
 * the column has no minimum width. The disc of 16 leaves a rim of 1 around the badge of 14.
 */
const useStyles = themedStyles(({typography, color, spacing, borderRadius}) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing('x3'),
    paddingHorizontal: spacing('x3'),
    paddingVertical: spacing('x2'),
    borderTopLeftRadius: borderRadius('large'),
    borderTopRightRadius: borderRadius('large'),
    backgroundColor: color('fill/neutral/primary'),
  },
  column: {flex: 1, minWidth: 0, gap: 2},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  name: {...typography('label/s'), flexShrink: 1, marginRight: spacing('x1')},
  quiet: typography('caption/xs'),
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: borderRadius('full'),
    backgroundColor: color('fill/neutral/secondary'),
    boxShadow: `0 0 0 1px ${color('border/active/secondary')}`,
  },
  photo: {width: 48, height: 48, borderRadius: 24},
  verified: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: color('fill/static/primary'),
  },
}))
