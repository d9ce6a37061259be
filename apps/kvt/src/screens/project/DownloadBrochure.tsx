import {StyleSheet, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {DocumentWithLinesListPageFileOutline} from '@/design-system/icons/DocumentWithLinesListPageFileOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import {listingParameters} from '@kvt/listings/listingParameters'
import {brochureOf} from '@kvt/listings/openBrochure'
import {pageSourceOf} from '@kvt/listings/pageSource'
import {usePush} from '@kvt/navigation/usePush'
import type {Project} from './Project'
import {t} from './texts'

/** Leads to the developer's brochure, or asks for one. Either way developers want to know first who reads it. */
export function DownloadBrochure({project}: {project: Project}) {
  const {spacing} = useVandra()
  const openEnquiry = usePush('Enquiry')
  const hasBrochure = Boolean(brochureOf(project))
  const source = pageSourceOf(project)

  function open() {
    const action = hasBrochure ? 'downloadBrochure' : 'requestBrochure'
    logEvent('view_item', {category: 'listingInteractions', action, source, content: 'Listing'}, listingParameters(project))
    openEnquiry({listing: project, entities: entitiesOf(project), source, withBrochure: hasBrochure, brochureChecked: true})
  }
  return (
    <View style={{paddingHorizontal: spacing('x4')}}>
      <Divider />
      <Surface.Pressable
        role="button"
        backgroundColor={surfaceBackground}
        style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x4')}]}
        onPress={open}
      >
        <Icon icon={DocumentWithLinesListPageFileOutline} color="text/focus/primary" />
        <View style={styles.texts}>
          <Text typography="label/s">{t(hasBrochure ? 'download_brochure' : 'request_for_brochure')}</Text>
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={2}>
            {t(hasBrochure ? 'download_brochure_description' : 'request_for_brochure_description', {projectTitle: project.title ?? ''})}
          </Text>
        </View>
        <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
      </Surface.Pressable>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
