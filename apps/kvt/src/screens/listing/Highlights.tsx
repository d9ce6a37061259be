import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import {Section} from '@kvt/listings/page/Section'
import type {Highlight} from './codedFeatures'

const t = textsFrom({more: 'See all {{count}}'})

const SHOWN = 6

/** What a home or its building has, two to a row unless texts are large. */
export function Highlights({title, items}: {title: string; items: readonly Highlight[]}) {
  const {spacing} = useVandra()
  const hasLargeText = useHasLargeText()
  const [isOpen, setOpen] = useState(false)
  const count = items.length
  if (!count) return null
  const more = count > SHOWN && !isOpen ? {text: t('more', {count}), onPress: () => setOpen(true)} : undefined
  return (
    <Section title={title} more={more}>
      <View role="list" style={[styles.list, {rowGap: spacing('x3')}]}>
        {items.slice(0, isOpen ? undefined : SHOWN).map(item => (
          <View
            key={item.code}
            role="listitem"
            style={[styles.item, !hasLargeText && styles.half, {gap: spacing('x2'), paddingRight: spacing('x2')}]}
          >
            <Icon icon={item.icon} />
            <Text typography="body/s" style={styles.text}>
              {item.title}
            </Text>
          </View>
        ))}
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({
  list: {flexDirection: 'row', flexWrap: 'wrap'},
  item: {flexDirection: 'row', alignItems: 'center', width: '100%'},
  half: {width: '50%'},
  text: {flex: 1},
})
