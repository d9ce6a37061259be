/*
 * Shows one post of an agent over the whole screen: a title row, the medium in the space that is
 * left, and a footer with page count, link and description. The agent's id goes from the route to
 * SubScreen, while the post's id is turned into text and looked up among the posts of the loaded
 * profile. Medium picks a drawing, a picture, a document view or a message, and the document view
 * reports its page back to PostDetails, which then shows the badge. Title and description are
 * masked before they are drawn.
 */
import {atom, useAtomValue} from 'jotai'
import {useState} from 'react'
import {Pressable, StatusBar, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {webLink} from '@/core/enquiry/contactLinks'
import {BackButton} from '@/core/navigation/BackButton'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {Image} from '@/core/pictures/Image'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {OpenLinkExternalOutline} from '@/design-system/icons/OpenLinkExternalOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {linking} from '@/platform/linking'
import {PdfView} from '@/platform/pdf'
import {getDomain} from '../../links/getDomain'
import {useOutsideLink} from '../../links/OutsideLinks'
import {applyMaskingToString} from '../../masking/applyMasking'
import {ProfileLoader} from '../../screen/ProfileLoader'
import {SubScreen} from '../../screen/SubScreen'
import {agentProfileAtom, buildProfileAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {ExpandableButton} from '../../ui/ExpandableButton'
import {getMimeType, MimeType} from '../cover/getMimeType'
import {DefaultPost} from './DefaultPost'

/**
 * Both ids are optional and may be numbers or text, which is why the post's id is compared as text
 * further down.
 */
interface PostRouteParams {
  agentId?: number | string
  postId?: number | string
}

/** One of an agent's posts, its picture or document as large as it can be. */
export function PostScreen({route: {params = {}}}: {route: {params?: PostRouteParams}}) {
  // The page pads itself by the insets, so its dark background still reaches behind the status bar
  // while the content stays clear of it.
  const {top, bottom} = useSafeAreaInsets()
  return (
    <SubScreen agentId={params.agentId}>
      <ProfileLoader HeaderComponent={ResultNavHeader}>
        <StatusBar barStyle="light-content" />
        <View style={[styles.page, {paddingTop: top, paddingBottom: bottom}]}>
          <PostDetails postId={String(params.postId ?? '')} />
        </View>
      </ProfileLoader>
    </SubScreen>
  )
}

/**
 * Falls back to an empty list while there is no profile, so that a lookup finds nothing instead of
 * throwing.
 */
const postsAtom = atom(get => get(agentProfileAtom)?.posts ?? [])

function PostDetails({postId}: {postId: string}) {
  const {spacing} = useVandra()
  const openLink = useOutsideLink()
  // Both sides are made text, so a post with id 42 is found by the route's 42 as well as by '42'.
  // When nothing matches, the message for a missing post takes the place of the medium.
  const post = useAtomValue(postsAtom).find(({id}) => String(id) === postId)
  // Stays undefined until the document view first reports a page, so pictures and drawings get no
  // badge.
  const [place, setPlace] = useState<{page: number; count: number}>()
  // Here webLink serves just as a test: the link that is shown and opened is the post's own text.
  // A link that does not pass leaves out the whole row.
  const link = post?.link && webLink(post.link) ? post.link : undefined
  // Masked once, before both uses, so the page title and the heading cannot differ. A missing post
  // gives an empty title.
  const title = applyMaskingToString(post?.title ?? '')
  usePageTitle(title)
  const description = applyMaskingToString(post?.description ?? '')
  return (
    <>
      <View style={[styles.row, {gap: spacing('x4'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}]}>
        <BackButton />
        <Text typography="label/l" color="text/static/primary" role="heading" aria-level={1} numberOfLines={2} style={styles.rest}>
          {title}
        </Text>
      </View>
      <View style={styles.rest}>
        {post ? (
          <Medium medium={post.featuredMedia?.[0]} onPage={(page, count) => setPlace({page, count})} />
        ) : (
          <Message text={agentText('post_gone')} />
        )}
      </View>
      <View style={{padding: spacing('x4'), gap: spacing('x3')}}>
        {place && (
          <BadgeSmall type="primary" color="lightNeutral" style={styles.place}>
            <BadgeSmall.Text>{agentText('page_of', {page: place.page, total: place.count})}</BadgeSmall.Text>
          </BadgeSmall>
        )}
        {link && (
          <Pressable role="link" hitSlop={8} style={[styles.row, {gap: spacing('x2')}]} onPress={() => openLink(link)}>
            <Icon icon={OpenLinkExternalOutline} color="icon/static/primary" width={16} height={16} />
            <Text typography="body/xs" color="text/static/primary" underline numberOfLines={1}>
              {getDomain(link)}
            </Text>
          </Pressable>
        )}
        {description ? (
          <ExpandableButton
            text={description}
            typography="body/xs"
            color="text/static/primary"
            title={agentText('post_description_title')}
          />
        ) : null}
      </View>
    </>
  )
}

interface MediumProps {
  medium?: {mediaUrl?: string; mimeType?: string | null}
  onPage: (page: number, count: number) => void
}

/**
 * The order of the checks matters: no address gives the drawing, an image type gives the picture,
 * and whatever is left is treated as a document. A post without media arrives as undefined, which
 * the default turns into an empty object.
 */
function Medium({medium: {mediaUrl, mimeType} = {}, onPage}: MediumProps) {
  const buildProfile = useAtomValue(buildProfileAtom)
  // Set when the document view reports an error and not set back, so the message stays for as long
  // as this component is mounted. The hook has to stand above the early returns to run on each
  // render.
  const [hasFailed, setFailed] = useState(false)
  if (!mediaUrl) return <DefaultPost style={styles.drawing} />
  if (getMimeType(mimeType) === MimeType.Image) {
    return <Image source={mediaUrl} buildProfile={buildProfile} contentFit="contain" accessibilityLabel="post image" style={styles.whole} />
  }
  if (hasFailed || !webLink(mediaUrl)) return <Message text={agentText('media_unavailable')} />
  return <PdfView uri={mediaUrl} onPage={onPage} onLink={openFromDocument} onError={() => setFailed(true)} style={styles.whole} />
}

/** Documents also name people to write to or call. */
function openFromDocument(address: string) {
  // Mail and phone addresses are kept as they are, in upper or lower case, so 'MAILTO:' passes
  // too. Anything else is opened in the form that webLink returns, or ignored when it returns
  // nothing. A failed opening is swallowed, since the reader can simply go on reading.
  const link = /^(?:mailto|tel):/i.test(address) ? address : webLink(address)
  if (link) linking.openURL(link).catch(() => {})
}

const Message = ({text}: {text: string}) => (
  <View style={styles.message}>
    <Text typography="body/s" color="text/static/primary">
      {text}
    </Text>
  </View>
)

/**
 * The part named rest takes the height left between title row and footer, and whole fills that
 * part; without its flex the medium would have no height to fill.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#0D1011'},
  row: {flexDirection: 'row', alignItems: 'center'},
  rest: {flex: 1, justifyContent: 'center'},
  whole: {width: '100%', height: '100%'},
  drawing: {width: '100%', aspectRatio: 328 / 254},
  place: {alignSelf: 'center'},
  message: {alignItems: 'center', padding: 24},
})
