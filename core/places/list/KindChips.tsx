import {type ComponentRef, useEffect, useEffectEvent, useRef} from 'react'
import {ScrollView} from 'react-native'
import type {PoiCategoryKey} from '@/core/constants/places'
import {Chip} from '@/design-system/chip/Chip'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/placesTexts'

interface KindChipsProps {
  kinds: readonly PoiCategoryKey[]
  selected: PoiCategoryKey | ''
  say: Say
  onPress: (kind: PoiCategoryKey) => void
}

/** The kinds of places to choose from. */
export function KindChips({kinds, selected, say, onPress}: KindChipsProps) {
  const {spacing} = useVandra()
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  const places = useRef<Partial<Record<string, number>>>({})
  const inset = spacing('x4')

  const showChip = (key: string, animated: boolean) => row.current?.scrollTo({x: (places.current[key] ?? 0) - inset, animated})
  const follow = useEffectEvent(() => showChip(selected, true))

  useEffect(() => follow(), [selected])

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{flexGrow: 0}}
      contentContainerStyle={{gap: spacing('x2'), paddingHorizontal: inset}}
    >
      {kinds.map(key => (
        <Chip
          key={key}
          active={key === selected}
          onLayout={({nativeEvent}) => {
            places.current[key] = nativeEvent.layout.x
            if (key === selected) showChip(key, false)
          }}
          onPress={() => onPress(key)}
        >
          <Chip.Text>{say(`amenities_section_title_${key}`)}</Chip.Text>
        </Chip>
      ))}
    </ScrollView>
  )
}
