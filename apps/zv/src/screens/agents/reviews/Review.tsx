import {useState} from 'react'
import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {webLink} from '@/core/enquiry/contactLinks'
import {Stars} from '@/core/ratings/Stars'
import {captureException} from '@/core/report/captureException'
import {unescapeHtml} from '@/core/text/masking'
import {Icon} from '@/design-system/icon/Icon'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {inAppBrowser} from '@/platform/in-app-browser'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import type {AgentReview} from '@zv/listings/agents/AgentReview'
import {getNameInitials} from './getNameInitials'

interface ReviewProps {
  review: AgentReview
  index: number
  /** Shows the beginning only, without what was answered. */
  isPreview?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** What somebody says of an agent. */
export function Review({review, index, isPreview = false, onPress, style}: ReviewProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {customerName, overallRating, receivedOn, comment, source, replies, agentPhotoUrl} = review
  const name = unescapeHtml(customerName) || t('agent_reviewer')
  return (
    <Surface.Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      // What it holds can be pressed otherwise.
      accessible={Boolean(onPress)}
      backgroundColor="surface"
      foregroundColor={DefaultSurfaceForeground}
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="large"
      style={[styles.card, style]}
      onPress={onPress}
      {...injectGroupId(`${ids.reviewContainer}-${index}`)}
    >
      <View style={styles.body}>
        <View style={styles.row}>
          <Avatar name={name} />
          <View style={styles.rest}>
            <Text typography="label/m" numberOfLines={1} {...injectViewId(ids.reviewerName)}>
              {name}
            </Text>
            <View style={styles.row}>
              <Stars rating={overallRating} size={12} {...injectViewId(ids.reviewStars)} />
              <Text typography="body/xs" color="text/active/secondary" {...injectViewId(ids.receivedReviewDate)}>
                {receivedOn}
              </Text>
            </View>
          </View>
        </View>
        {source && !isPreview ? <Source {...source} /> : null}
        <Text typography="body/s" numberOfLines={isPreview ? 3 : undefined} {...injectViewId(ids.reviewMessage)}>
          {unescapeHtml(comment)}
        </Text>
      </View>
      {isPreview
        ? null
        : replies.map(({id, username, repliedOn, reply}) => (
            <View key={id} style={styles.reply} {...injectGroupId(ids.reviewReply)}>
              <View style={styles.row}>
                <Avatar name={username || t('agent_reviewer')} photoUrl={agentPhotoUrl} />
                <View style={styles.rest}>
                  <Text typography="label/m">{unescapeHtml(username)}</Text>
                  <Text typography="body/xs" color="text/active/secondary">
                    {repliedOn}
                  </Text>
                </View>
              </View>
              <Text typography="body/s">{unescapeHtml(reply)}</Text>
            </View>
          ))}
    </Surface.Pressable>
  )
}

function Avatar({name, photoUrl}: {name: string; photoUrl?: string}) {
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  return photoUrl ? (
    <Image id={ids.reviewAvatarImage} source={photoUrl} contentFit="cover" style={styles.avatar as ImageStyle} />
  ) : (
    <View aria-hidden style={styles.avatar} {...injectGroupId(ids.reviewAvatarContainer)}>
      <Text typography="label/s" color="text/active/secondary" {...injectViewId(ids.reviewAvatarInitials)}>
        {getNameInitials(name)}
      </Text>
    </View>
  )
}

/** Where a review comes from that was not written here. */
function Source({name, url}: {name: string; url: string}) {
  const {t} = useLocale()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  const [isExplained, explain] = useState(false)
  const link = webLink(url)
  return (
    <View style={styles.row} {...injectGroupId(ids.externalLink)}>
      <Touchable id={ids.externalLinkInfoIcon} aria-label={t('external_review')} hitSlop={16} onPress={() => explain(true)}>
        <Icon icon={InfoCircleTooltipOutline} color="icon/active/secondary" width={16} height={16} />
      </Touchable>
      <Text typography="body/xs" color="text/active/secondary">
        {t('agent_review_provided_by')}{' '}
        <Text
          typography="body/xs"
          underline={link !== ''}
          role={link ? 'link' : undefined}
          onPress={link ? () => void inAppBrowser.open(link).catch(captureException) : undefined}
          {...injectViewId(ids.externalLinkCta)}
        >
          {unescapeHtml(name)}
        </Text>
      </Text>
      <VandraBottomModalWrapper isVisible={isExplained} title={t('external_review')} onClosePress={() => explain(false)}>
        <Text typography="body/s" {...injectViewId(ids.externalReviewDescription)}>
          {t('external_review_description')}
        </Text>
      </VandraBottomModalWrapper>
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  card: {overflow: 'hidden'},
  body: {gap: spacing('x3'), padding: spacing('x4')},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  rest: {flex: 1},
  avatar: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius('full'),
    backgroundColor: color('fill/neutral/primary'),
  },
  reply: {
    gap: spacing('x3'),
    padding: spacing('x4'),
    borderTopWidth: 1,
    borderColor: color('border/active/secondary'),
    backgroundColor: color('fill/neutral/primary'),
  },
}))
