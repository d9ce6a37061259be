import {webLink} from '@/core/enquiry/contactLinks'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {openArticle} from '@kvt/base/openArticle'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {listingParameters} from '@kvt/listings/listingParameters'
import {Section} from '@kvt/listings/page/Section'
import type {Project, ProjectArticle} from './Project'
import {t} from './texts'

interface ProjectProfileArticleProps {
  title: string
  data?: ProjectArticle | null
  more: string
  /** Hears which page is opened. */
  onRead?: (link: string) => void
}

/** The beginning of a text on the project, which opens the rest of it. */
function ProjectProfileArticle({title, data, more, onRead}: ProjectProfileArticleProps) {
  const {borderRadius} = useVandra()
  const link = webLink(data?.url)
  if (!data?.title || !link) return null
  function read() {
    onRead?.(link!)
    openArticle(link!)
  }
  return (
    <Section title={title} more={{text: more, onPress: read}}>
      {data.cover ? <MediaPicture media={data.cover} isLarge style={{aspectRatio: 2, borderRadius: borderRadius('medium')}} /> : null}
      <Text typography="label/m">{data.title}</Text>
      {data.snippet ? (
        <Text typography="body/s" color="text/active/secondary" numberOfLines={3}>
          {data.snippet}
        </Text>
      ) : null}
    </Section>
  )
}

/** What our editors think of the project. */
export function PropertyReview({project}: {project: Project}) {
  function tell(link: string) {
    const told = {category: 'listingInteractions', action: 'readMoreNewReview', source: 'npdp', content: 'Listing'} as const
    logEvent('show_review', told, listingParameters(project), {event_target: link})
  }
  return <ProjectProfileArticle title={t('property_review')} data={project.review} more={t('read_more')} onRead={tell} />
}

/** What else they have written about it. */
export const FeaturedArticle = ({project}: {project: Project}) => (
  <ProjectProfileArticle title={t('featured_article')} data={project.articles?.[0]} more={t('read_article')} />
)
