import {useAtom, useAtomValue} from 'jotai'
import {useEffect, useEffectEvent, useRef, type ComponentRef} from 'react'
import {ScrollView} from 'react-native'
import {Chip} from '@/design-system/chip/Chip'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import {getPoiCategoryLabel} from '../eventWords'
import {locationUiAtom, setSelectedCategoryAtom} from '../locationUiAtom'
import {type SubPageType, useLocationEvent} from '../useLocationEvent'

/** The kinds of places to choose from. */
export function PoiChipGroup({subPageType, onPress}: {subPageType: SubPageType; onPress?: () => void}) {
  const {poiCategoryGroup} = useAtomValue(locationUiAtom)
  const [selected, select] = useAtom(setSelectedCategoryAtom)
  const report = useLocationEvent(subPageType)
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
      {poiCategoryGroup.map(({key}) => (
        <Chip
          key={key}
          active={key === selected}
          onLayout={({nativeEvent}) => {
            places.current[key] = nativeEvent.layout.x
            if (key === selected) showChip(key, false)
          }}
          onPress={() => {
            select(key)
            onPress?.()
            report(`Click ${getPoiCategoryLabel(key)}`, {dataType: key})
          }}
        >
          <Chip.Text>{listingText(`amenities_section_title_${key}`)}</Chip.Text>
        </Chip>
      ))}
    </ScrollView>
  )
}
