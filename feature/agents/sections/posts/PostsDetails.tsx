/*
 * Lays out an agent's posts as a row of cards, each with a picture, a masked title and, where
 * there are any, the link's domain and a masked description. The picture is the first image among
 * the post's media, so a post that begins with a document can still show one; otherwise the card
 * falls back to DefaultPost. A press is tracked and then opens the post's own screen, which finds
 * the post again by the ids passed here.
 */
import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {webLink} from '@/core/enquiry/contactLinks'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import type {AgentPost} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {getDomain} from '../../links/getDomain'
import {applyMaskingToString} from '../../masking/applyMasking'
import {agentIdParamAtom} from '../../state/params'
import {agentText} from '../../texts/agentText'
import {AGENT_PROFILE_CATEGORY} from '../../trackedAs'
import {BaseCard} from '../../ui/BaseCard'
import {CardRow} from '../../ui/CardRow'
import {PageSection} from '../../ui/PageSection'
import {getMimeType, MimeType} from '../cover/getMimeType'
import {DefaultPost} from './DefaultPost'

/** What the agent writes about. */
export function PostsDetails({posts}: {posts: readonly AgentPost[]}) {
  const {spacing} = useVandra()
  const track = useScreenEventTracker()
  // Handed on with the post's id, because the post's screen loads the profile through the agent's
  // id.
  const agentId = useAtomValue(agentIdParamAtom)
  const push = usePush(SHARED_ROUTES.POST_SCREEN)
  // Comes after the hooks, which must run in the same order whether or not there are posts.
  if (!posts.length) return null
  return (
    <PageSection title={agentText('posts_details_section_title')}>
      <CardRow
        testID="post-card-list"
        items={posts}
        renderCard={({id, title = '', description = '', link = '', featuredMedia}) => (
          <BaseCard
            testID={`post-card-${id}`}
            image={featuredMedia?.find(({mimeType}) => getMimeType(mimeType) === MimeType.Image)?.mediaUrl}
            FallbackImage={DefaultPost}
            onPress={() => {
              track(AGENT_PROFILE_CATEGORY, {action: 'click_posts_post'})
              // The push function may be undefined, and then a press is still tracked but leads
              // nowhere.
              push?.({postId: id, agentId})
            }}
          >
            <Text typography="caption/m" numberOfLines={2} testID="post-title">
              {applyMaskingToString(title)}
            </Text>
            {webLink(link) || description ? (
              <View testID="post-content" style={{gap: spacing('x2')}}>
                {webLink(link) ? (
                  <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1} testID="post-link">
                    {getDomain(link)}
                  </Text>
                ) : null}
                {description ? (
                  <Text typography="body/xs" numberOfLines={2} testID="post-description">
                    {applyMaskingToString(description)}
                  </Text>
                ) : null}
              </View>
            ) : null}
          </BaseCard>
        )}
      />
    </PageSection>
  )
}
