import {View} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import type {mapUnitTypes} from './mapUnitConfiguration'

interface UnitTypesProps {
  types: ReturnType<typeof mapUnitTypes>
  /** The place of the type by which the page was opened. */
  chosen?: number
}

/** What a developer's project has on offer. */
export function UnitTypes({types, chosen}: UnitTypesProps) {
  const {spacing} = useVandra()
  return (
    <View style={{padding: spacing('x4'), gap: spacing('x2')}}>
      <Text typography="label/m" role="heading" aria-level={2}>
        {listingText('available_unit_types')}
      </Text>
      <View role="list" style={{gap: spacing('x2')}}>
        {types.map(({id, price, facts}, index) => (
          <Surface
            key={id}
            role="listitem"
            borderWidth={1}
            borderColor={index === chosen ? 'border/active/primary' : 'border/active/secondary'}
            borderRadius="medium"
            style={{padding: spacing('x3')}}
          >
            <Text typography="label/m">{facts}</Text>
            {price ? <Text typography="body/s">{price}</Text> : null}
          </Surface>
        ))}
      </View>
    </View>
  )
}
