import {webLink} from '@/core/enquiry/contactLinks'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {openArticle} from '@kvt/base/openArticle'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {listingParameters} from '@kvt/listings/listingParameters'
import {Section} from '@kvt/listings/page/Section'
import type {Project} from './Project'
import {t} from './texts'

/** What our editors think of the project. */
export function PropertyReview({project}: {project: Project}) {
  const {borderRadius} = useVandra()
  const {title, snippet, url, cover} = project.review ?? {}
  const link = webLink(url)
  if (!title || !link) return null
  function read() {
    const told = {category: 'listingInteractions', action: 'readMoreNewReview', source: 'npdp', content: 'Listing'} as const
    logEvent('show_review', told, listingParameters(project), {event_target: link})
    openArticle(link)
  }
  return (
    <Section title={t('property_review')} more={{text: t('read_more'), onPress: read}}>
      {cover ? <MediaPicture media={cover} isLarge style={{aspectRatio: 2, borderRadius: borderRadius('medium')}} /> : null}
      <Text typography="label/m">{title}</Text>
      {snippet ? (
        <Text typography="body/s" color="text/active/secondary" numberOfLines={3}>
          {snippet}
        </Text>
      ) : null}
    </Section>
  )
}
