/*
 * Builds the tab on a project's surroundings out of collapsible sections: trains, schools and,
 * when a home position is known, the commute to saved places. Each section has a header that sums
 * up its content, so the main facts can be read while it is closed. Stations and schools come in
 * as props, whereas saved places come from the view model's service and change while the tab is
 * open. Opening a section is reported to analytics.
 */
import {observer} from 'mobx-react-lite'
import {type ComponentRef, useEffect, useRef} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {mapProjectInsightsSectionToAnalytics} from '@zv/analytics/mapping/listingPage'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {CommuteSection} from './CommuteSection'
import {getSectionIllustration} from './getSectionIllustration'
import {insightPage} from './insightPage'
import type {ProjectLocation} from './mapProjectInsights'
import type {ProjectInsightViewModel} from './ProjectInsightViewModel'
import {isPrimarySchool, SchoolSection} from './SchoolSection'
import {Section} from './Section'
import {type SectionContent, Sections} from './Sections'
import {TrainSection} from './TrainSection'

interface LocationTabProps {
  viewModel: ProjectInsightViewModel
  location: ProjectLocation
  initialSection?: Section
}

/** What is around the project: stations, schools, and the ways to the user's own places. */
export const LocationTab = observer(function LocationTab({viewModel, location, initialSection = Section.Train}: LocationTabProps) {
  const {mapPoiService: service, nearestSavedLocation: nearest, searchId} = viewModel
  const {t} = useLocale()
  const {trackClickProjectInsights} = useAnalytics()
  const {bottom} = useSafeAreaInsets()
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  // Joined into one string so that the effect compares the ids by value. An array made in each
  // render would never equal the last one, and the effect would run every time.
  const savedIds = service.savedLocations.map(({id}) => id).join()
  // Runs on mount and again when a place is added, removed or moved, but not when only a place's
  // commute changes.
  useEffect(() => void service.initializeSavedLocation(), [service, savedIds])

  const {train, school} = location
  // The header speaks of the first station alone, so it counts on the stations being sorted with
  // the nearest first.
  const [station] = train
  // Counts schools, not blocks: a primary school with three blocks within 1 km adds one. A school
  // with no such blocks, or with none known, adds nothing.
  const primary = school.filter(one => isPrimarySchool(one) && one.buildingBlocks?.within1km?.length).length
  // Takes seconds. Walking times come in minutes, which is why they are multiplied by 60 below: 6
  // minutes go in as 360.
  const time = (seconds: number) => formatTravelTime(seconds, t)
  // A section without data stays in the list with isEmpty set and a header that says so. The
  // commute is different: without a home there is nothing to measure from, so the whole section is
  // left out. A station whose walking time is missing or 0 gets no description.
  const sections: SectionContent[] = [
    {
      id: Section.Train,
      image: getSectionIllustration(Section.Train),
      title: t('project_insight.trains'),
      isEmpty: !station,
      headerTitle: station?.name ?? t('empty_train_poi'),
      description: station?.walkingTime ? t('project_insight.on_foot', {time: time(station.walkingTime * 60)}) : undefined,
      children: <TrainSection data={train} home={service.home} />,
    },
    {
      id: Section.School,
      image: getSectionIllustration(Section.School),
      title: t('project_insight.schools'),
      isEmpty: school.length === 0,
      ...(school.length > 0
        ? {
            headerTitle: t('project_insight.schools_nearby', {count: school.length}),
            description: primary
              ? t('project_insight.primary_schools_within_km', {count: primary})
              : t('project_insight.no_primary_school_within_km'),
          }
        : {headerTitle: t('empty_school_poi')}),
      children: <SchoolSection data={school} home={service.home} onModalPress={() => viewModel.explain('LocationSchoolAdmission')} />,
    },
    ...(service.home
      ? [
          {
            id: Section.Commute,
            image: getSectionIllustration(Section.Commute),
            title: t('project_insight.commute'),
            headerTitle: nearest?.name ?? t('project_insight.ways_to_your_places'),
            description: nearest
              ? t('project_insight.by_car', {time: time(nearest.transit.car?.travelTime ?? 0)})
              : t('project_insight.how_long_it_takes'),
            children: <CommuteSection service={service} searchId={searchId} />,
          },
        ]
      : []),
  ]
  return (
    <ScrollView ref={scroller} contentContainerStyle={{paddingBottom: bottom + 24}}>
      <Sections
        sections={sections}
        initialSection={initialSection}
        scroller={scroller}
        onOpen={section =>
          trackClickProjectInsights({
            ...insightPage,
            searchId,
            dataCategory: 'Location',
            dataType: mapProjectInsightsSectionToAnalytics(section),
          })
        }
      />
    </ScrollView>
  )
})
