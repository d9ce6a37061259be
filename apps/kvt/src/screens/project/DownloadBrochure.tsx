import {StyleSheet, View} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {usePush} from '@/core/navigation/usePush'
import {surfaceBackground} from '@/core/places/surfaceBackground'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {DocumentWithLinesListPageFileOutline} from '@/design-system/icons/DocumentWithLinesListPageFileOutline'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {logEvent} from '@kvt/analytics/logEvent'
import {listingParameters} from '@kvt/listings/listingParameters'
import {useLeadGate} from '@kvt/user/useSignIn'
import {sourceOf} from '@kvt/listings/greatDeal'
import type {Project} from './Project'
import {t} from './texts'

/** Opens the developer's brochure, where the phone can keep it too. Developers want to know who reads it. */
export function DownloadBrochure({project}: {project: Project}) {
  const {spacing} = useVandra()
  const isSingleTap = useSingleTap()
  const mayGoOn = useLeadGate()
  const openEnquiry = usePush('Enquiry')
  const link = webLink(project.attributes?.downloadUrl)
  const source = sourceOf(project)
  const told = {category: 'listingInteractions', label: source, source, content: 'Listing'} as const
  // Without the form there is no way to ask for one.
  if (!link && !openEnquiry) return null

  async function open() {
    if (!isSingleTap()) return
    logEvent('view_item', {...told, action: link ? 'downloadBrochure' : 'requestBrochure'}, listingParameters(project))
    if (!link) return openEnquiry?.({listing: project, entities: project.organisations ?? [], source, brochureChecked: true})
    if (!(await mayGoOn({triggerPoint: 'enquiry', source}))) return
    await inAppBrowser.open(link)
    logEvent('download', {...told, action: 'pdfDownload'}, listingParameters(project))
  }
  return (
    <View style={{paddingHorizontal: spacing('x4')}}>
      <Divider />
      <Surface.Pressable
        role="button"
        backgroundColor={surfaceBackground}
        style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x4')}]}
        onPress={() => void open().catch(() => {})}
      >
        <Icon icon={DocumentWithLinesListPageFileOutline} color="text/focus/primary" />
        <View style={styles.texts}>
          <Text typography="label/s">{t(link ? 'download_brochure' : 'request_for_brochure')}</Text>
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={2}>
            {t(link ? 'download_brochure_description' : 'request_for_brochure_description', {projectTitle: project.title ?? ''})}
          </Text>
        </View>
        <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
      </Surface.Pressable>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
