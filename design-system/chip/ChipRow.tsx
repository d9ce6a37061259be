import {type ComponentRef, useEffect, useEffectEvent, useRef} from 'react'
import {ScrollView} from 'react-native'
import {useVandra} from '../theme/useVandra'
import {Chip, type ChipProps} from './Chip'

interface ChipRowProps<Key extends string> {
  choices: readonly (Omit<ChipProps, 'children'> & {key: Key; title: string})[]
  selected?: string
  onPress: (key: Key) => void
}

/** Chips to choose one of. The row is as long as it needs to be, and moves so that the chosen one is in sight. */
export function ChipRow<Key extends string>({choices, selected = '', onPress}: ChipRowProps<Key>) {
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
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={{flexGrow: 0}}
      contentContainerStyle={{gap: spacing('x2'), paddingHorizontal: inset}}
    >
      {choices.map(({key, title, ...chip}) => (
        <Chip
          key={key}
          {...chip}
          active={key === selected}
          onLayout={({nativeEvent}) => {
            places.current[key] = nativeEvent.layout.x
            if (key === selected) showChip(key, false)
          }}
          onPress={() => onPress(key)}
        >
          <Chip.Text>{title}</Chip.Text>
        </Chip>
      ))}
    </ScrollView>
  )
}
