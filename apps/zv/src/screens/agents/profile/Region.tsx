/*
 * Draws one region with its name and counts, and below it a row for each of its areas. Region and
 * areas share HomesThere, which puts the numbers for sale and rent into words. It keeps no state
 * and draws whatever region it is given.
 */
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {AgentPlace, AgentRegion} from '@zv/listings/agents/AgentProfile'

/** A part of the country that an agent works in, and what they offer there. */
export function Region({region}: {region: AgentRegion}) {
  const styles = useStyles()
  // The areas add their index to these ids, as in "_0" for the first, so that each row has one of
  // its own. HomesThere gets its id after the spread, and so this one wins over any id within the
  // data.
  const {agentProfileScreen: ids} = useAutomationTest()
  return (
    <View style={styles.region}>
      <View>
        <Text typography="label/m" {...injectViewId(ids.operatesRegionTitle)}>
          {region.name}
        </Text>
        <HomesThere {...region} id={ids.operatesRegionDescription} />
      </View>
      {region.areas.map((area, index) => (
        <View key={area.code} style={styles.area}>
          <Text typography="body/s" style={styles.name} {...injectViewId(`${ids.operatesAreaTitle}_${index}`)}>
            {area.name}
          </Text>
          <HomesThere {...area} id={`${ids.operatesAreaDescription}_${index}`} />
        </View>
      ))}
    </View>
  )
}

function HomesThere({sale, rent, id}: Pick<AgentPlace, 'sale' | 'rent'> & {id: string}) {
  const {t} = useLocale()
  // A count of 0 leaves false in the list, which the filter removes before joining. With 2 for
  // sale and 0 for rent only the first text remains, without a stray comma; with neither, nothing
  // is drawn.
  const counts = [sale > 0 && t('agent_for_sale', {count: sale}), rent > 0 && t('agent_for_rent', {count: rent})].filter(Boolean)
  return counts.length ? (
    <Text typography="body/xs" color="text/active/secondary" {...injectViewId(id)}>
      {counts.join(', ')}
    </Text>
  ) : null
}

/**
 * The name takes all the room that is left and so pushes the counts to the end of the row; the
 * baseline lines up the two sizes of text.
 */
const useStyles = themedStyles(({spacing}) => ({
  region: {gap: spacing('x3')},
  area: {flexDirection: 'row', alignItems: 'baseline', gap: spacing('x3')},
  name: {flex: 1},
}))
