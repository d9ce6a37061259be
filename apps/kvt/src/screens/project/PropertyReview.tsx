import {Platform, type ImageStyle} from 'react-native'
import {BuildProfile} from '@/core/config/BuildProfile'
import {webLink} from '@/core/enquiry/contactLinks'
import {addressOf} from '@/core/listing/media'
import {Image} from '@/core/pictures/Image'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {logEvent} from '@kvt/analytics/logEvent'
import {listingParameters} from '@kvt/listings/listingParameters'
import {Section} from '@kvt/listings/page/Section'
import type {Project} from './Project'
import {t} from './texts'

/** The site lays an article out for the phone that it is read on. */
export const articleLink = (url: string) => `${url}${url.includes('?') ? '&' : '?'}platform=${Platform.OS}`

/** What our editors think of the project. */
export function PropertyReview({project}: {project: Project}) {
  const {borderRadius} = useVandra()
  const {title, snippet, url, cover} = project.review ?? {}
  const link = webLink(url)
  if (!title || !link) return null
  function read() {
    const told = {category: 'listingInteractions', action: 'readMoreNewReview', label: 'npdp', source: 'npdp', content: 'Listing'} as const
    logEvent('show_review', told, listingParameters(project), {event_target: link})
    void inAppBrowser.open(articleLink(link)).catch(() => {})
  }
  return (
    <Section title={t('property_review')} more={{text: t('read_more'), onPress: read}}>
      {cover ? (
        <Image
          source={addressOf(cover.urlTemplate, 'V800', BuildProfile.Kelmora) ?? cover.url}
          buildProfile={BuildProfile.Kelmora}
          contentFit="cover"
          style={{aspectRatio: 2, borderRadius: borderRadius('medium')} as ImageStyle}
        />
      ) : null}
      <Text typography="label/m">{title}</Text>
      {snippet ? (
        <Text typography="body/s" color="text/active/secondary" numberOfLines={3}>
          {snippet}
        </Text>
      ) : null}
    </Section>
  )
}
