/*
 * Shows the schools around a project on a map and, below it, in a primary and a secondary list.
 * Both lists set the same selected id, which is handed to the map, so a press in one list replaces
 * the choice made in the other. Each list gives a sentence instead when it has no schools, and
 * each school can show badges for the blocks near it.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {PoiSubCategories} from '@/core/places/poiCategories'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Coordinate} from '@/platform/map'
import {useLocale} from '@zv/base/hooks/useLocale'
import {InfoTitle} from './InfoTitle'
import type {School} from './mapProjectInsights'
import {MapSection} from './MapSection'
import {PlaceList} from './PlaceList'

export const isPrimarySchool = ({poiTypes}: School) => Boolean(poiTypes?.includes(PoiSubCategories.PrimarySchool))
/**
 * A school without types matches neither kind: it is still handed to the map but stands in neither
 * list. mapLocationResponse gives a school one type at most, so a school from there can't stand in
 * both.
 */
const isSecondarySchool = ({poiTypes}: School) => Boolean(poiTypes?.includes(PoiSubCategories.SecondarySchool))

interface SchoolSectionProps {
  data: readonly School[]
  home?: Coordinate
  /** Explains what the distance is good for. */
  onModalPress: () => void
}

/** The schools around, and which blocks are near enough to be taken first. */
export function SchoolSection({data, home, onModalPress}: SchoolSectionProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {projectInsightScreen: ids} = useAutomationTest()
  // Undefined until the first press. Nothing here clears it, so a later press can only move the
  // choice to another school.
  const [selectedId, select] = useState<string>()
  // Only the primary entry has an onPress. For the secondary one it is undefined, and so is the
  // header id that is made from it with && below, which leaves that title without an explanation
  // to open.
  const kinds = [
    {
      id: ids.primarySchool,
      title: t('project_insight.primary_school'),
      schools: data.filter(isPrimarySchool),
      emptyText: t('project_insight.no_nearby_primary_school'),
      onPress: onModalPress,
    },
    {
      id: ids.secondarySchool,
      title: t('project_insight.secondary_school'),
      schools: data.filter(isSecondarySchool),
      emptyText: t('project_insight.no_nearby_secondary_school'),
    },
  ]
  return (
    <View style={{gap: spacing('x4')}}>
      <MapSection id="school" title={t('project_insight.schools')} home={home} places={data} selectedId={selectedId} />
      {kinds.map(({id, title, schools, emptyText, onPress}) => (
        <View key={id}>
          <InfoTitle id={onPress && `${id}-header`} textId={`${id}-title`} typography="label/m" title={title} onPress={onPress} />
          {schools.length > 0 ? (
            <PlaceList id={id} places={schools} onPress={school => select(school.id)}>
              {({buildingBlocks}) => (
                <>
                  <SchoolBuildingSection
                    id={ids.within1km}
                    title={t('project_insight.blocks_within_km')}
                    blocks={buildingBlocks?.within1km}
                  />
                  <SchoolBuildingSection
                    id={ids.within2km}
                    title={t('project_insight.blocks_between_km')}
                    blocks={buildingBlocks?.within2km}
                  />
                </>
              )}
            </PlaceList>
          ) : (
            <Text typography="body/s" color="text/active/secondary" style={{paddingTop: spacing('x2')}} {...injectViewId(`${id}-empty`)}>
              {emptyText}
            </Text>
          )}
        </View>
      ))}
    </View>
  )
}

interface SchoolBuildingSectionProps {
  id: string
  title: string
  /**
   * Names must differ within one list, as each is the React key of its badge. The name "all", in
   * whatever case, is shown as the translated words for all blocks; others are shown as they come.
   */
  blocks?: readonly string[]
}

/**
 * The default covers a school without buildingBlocks as well as one that lacks just this distance.
 */
function SchoolBuildingSection({id, title, blocks = []}: SchoolBuildingSectionProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // Without blocks the title goes too, so a school may show both groups, one or neither.
  if (blocks.length === 0) return null
  return (
    <View {...injectGroupId(id)} style={{gap: spacing('x1')}}>
      <Text typography="caption/xs" color="text/active/secondary" {...injectViewId(`${id}-title`)}>
        {title}
      </Text>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x1')}}>
        {blocks.map(block => (
          <Surface
            key={block}
            {...injectViewId(`${id}-badge-${block}`)}
            backgroundColor="fill/neutral/primary"
            borderRadius="small"
            style={{paddingHorizontal: spacing('x2'), paddingVertical: 2}}
          >
            <Text typography="caption/xs">{block.toLowerCase() === 'all' ? t('project_insight.all_blocks') : block}</Text>
          </Surface>
        ))}
      </View>
    </View>
  )
}
