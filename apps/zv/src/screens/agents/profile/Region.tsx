import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {AgentPlace, AgentRegion} from '@zv/listings/agents/AgentProfile'

/** A part of the country that an agent works in, and what they offer there. */
export function Region({region}: {region: AgentRegion}) {
  const styles = useStyles()
  return (
    <View style={styles.region}>
      <View>
        <Text typography="label/m">{region.name}</Text>
        <HomesThere {...region} />
      </View>
      {region.areas.map(area => (
        <View key={area.code} style={styles.area}>
          <Text typography="body/s" style={styles.name}>
            {area.name}
          </Text>
          <HomesThere {...area} />
        </View>
      ))}
    </View>
  )
}

function HomesThere({sale, rent}: Pick<AgentPlace, 'sale' | 'rent'>) {
  const {t} = useLocale()
  const counts = [sale > 0 && t('agent_for_sale', {count: sale}), rent > 0 && t('agent_for_rent', {count: rent})].filter(Boolean)
  return counts.length ? (
    <Text typography="body/xs" color="text/active/secondary">
      {counts.join(', ')}
    </Text>
  ) : null
}

const useStyles = themedStyles(({spacing}) => ({
  region: {gap: spacing('x3')},
  area: {flexDirection: 'row', alignItems: 'baseline', gap: spacing('x3')},
  name: {flex: 1},
}))
