import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {WalkingWalkFill} from '@/design-system/icons/WalkingWalkFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {distanceText} from '../distanceText'
import {LineBadges} from '../list/LineBadges'
import {isSavedPoi, type Poi} from '../Poi'
import type {Say} from '../texts/placesTexts'
import {BalloonTail} from './BalloonTail'

/** What the chosen pin stands for. */
export function MapCallout({poi, say}: {poi: Poi; say: Say}) {
  const {spacing, popoverBorderRadius} = useVandra()
  const walk = walkOf(poi, say)
  return (
    <View style={styles.column}>
      <Surface
        elevation="hard/down/small"
        backgroundColor="surface"
        borderRadius={popoverBorderRadius()}
        style={[styles.card, {padding: spacing('x3'), gap: spacing('x2')}]}
      >
        <View style={[styles.texts, {gap: spacing('x1')}]}>
          <Text typography="label/s">{poi.name.trim()}</Text>
          {isSavedPoi(poi) ? (
            poi.address ? (
              <Text typography="body/xs" numberOfLines={1}>
                {poi.address}
              </Text>
            ) : null
          ) : (
            <>
              <LineBadges badges={poi.badges} />
              {walk ? (
                <View style={[styles.row, {gap: spacing('x1')}]}>
                  <Icon icon={WalkingWalkFill} width={16} height={16} />
                  <Text typography="body/xs">{walk}</Text>
                </View>
              ) : null}
            </>
          )}
        </View>
        <Icon icon={CrossedSmallDeleteRemoveFill} />
      </Surface>
      <BalloonTail />
    </View>
  )
}

const walkOf = ({walkingTime, walkingDistance}: Poi, say: Say) =>
  walkingDistance
    ? `${say('minute_short', {count: Math.round(walkingTime ?? 0)})} · ${say(...distanceText(walkingDistance, 'callout'))}`
    : undefined

/** All that it shows, for people who don't see it. */
export function textOfCallout(poi: Poi, say: Say) {
  const lines = isSavedPoi(poi) ? [poi.address] : [...(poi.badges ?? []).map(({name}) => name), walkOf(poi, say)]
  return [poi.name.trim(), ...lines].filter(Boolean).join(' ')
}

const styles = StyleSheet.create({
  // Stands on the pin that it tells of.
  column: {alignItems: 'center', paddingBottom: 57},
  card: {flexDirection: 'row', alignItems: 'flex-start', width: 260},
  texts: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center'},
})
