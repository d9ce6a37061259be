import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {mediasOf} from '@kvt/listings/page/mediaGroups'
import {pageSourceOf} from '@kvt/listings/pageSource'
import {usePush} from '@kvt/navigation/usePush'
import {ActionRow} from './ActionRow'
import type {Project} from './Project'
import {t} from './texts'

/** The way into the show flat, from where people read about it. */
export function ThreeSixtyTour({project}: {project: Project}) {
  const openGallery = usePush('PropertyGallery')
  const initialItemIndex = mediasOf(project).findIndex(({mediaType}) => mediaType === 'virtual_tour')
  if (initialItemIndex < 0) return null
  return (
    <ActionRow
      icon={Three60VirtualTourFill}
      title={t('three_sixty_tour')}
      text={t('view_in_gallery')}
      onPress={() => openGallery({listing: project, initialItemIndex, eventSource: `${pageSourceOf(project)}Gallery`})}
    />
  )
}
