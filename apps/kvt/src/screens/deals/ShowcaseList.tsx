import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {Chip} from '@/design-system/chip/Chip'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import type {Source} from '@kvt/analytics/vocabulary'
import {textsFrom} from '@kvt/base/texts'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import {ListingCard} from '@kvt/listings/card/ListingCard'
import {ListingCardsToCome} from '@kvt/listings/card/ListingCardsToCome'
import type {Listing} from '@kvt/listings/Listing'
import type {Showcase, StateChip} from './Showcase'

const t = textsFrom({
  all_states: 'All states',
  none: 'Nothing here at the moment',
  none_description: 'Come back soon: new projects start all the time.',
})

/** The height of a card, roughly. */
const ROW_HEIGHT = 420

interface ShowcaseListProps {
  showcase: Showcase
  source: Source
  icon: SvgIcon
  title: string
  description: string
  isWarm?: boolean
}

/** Special projects below a word on what makes them so. */
export function ShowcaseList({showcase, source, ...hero}: ShowcaseListProps) {
  const [renderItem] = useState(() => ({item}: {item: Listing}) => <ListingCard listing={item} source={source} />)
  useEffect(() => void showcase.loadFirst(), [showcase])
  return (
    <View style={styles.page}>
      <PagedRows
        list={showcase}
        keyOf={({id}) => id}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          <>
            <Hero {...hero} />
            <States showcase={showcase} />
          </>
        }
        loading={<ListingCardsToCome />}
        failed={LoadFailure}
        empty={<FailureColumn title={t('none')} reason={t('none_description')} />}
      />
    </View>
  )
}

const Hero = ({icon, title, description, isWarm}: Omit<ShowcaseListProps, 'showcase' | 'source'>) => (
  <View style={[styles.hero, isWarm && styles.warm]}>
    <View style={styles.words}>
      <Text role="heading" typography="title/xs">
        {title}
      </Text>
      <Text typography="body/s">{description}</Text>
    </View>
    <View style={styles.disc}>
      <Icon icon={icon} width={32} height={32} color={isWarm ? 'icon/warning/primary' : 'icon/focus/primary'} />
    </View>
  </View>
)

const States = observer(function States({showcase}: {showcase: Showcase}) {
  const {states, state} = showcase
  const chip = (title: string, value: StateChip | null) => (
    <Chip key={title} active={state?.id === value?.id} onPress={() => void showcase.choose(value)}>
      <Chip.Text>{title}</Chip.Text>
    </Chip>
  )
  return (
    <View style={styles.states}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {states.length > 1 && [chip(t('all_states'), null), ...states.map(one => chip(one.title, one))]}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  hero: {flexDirection: 'row', alignItems: 'center', gap: 16, margin: 16, padding: 16, borderRadius: 12, backgroundColor: '#E5ECFF'},
  warm: {backgroundColor: '#FFF1D6'},
  words: {flex: 1, gap: 4},
  disc: {width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF'},
  // There before the states are known, so that nothing moves.
  states: {height: 56},
  chips: {alignItems: 'flex-start', gap: 8, paddingHorizontal: 16},
})
