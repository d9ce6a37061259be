import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {DateService} from '@/core/dates/DateService'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import type {ContentCard} from '@/platform/engagement'
import {contentCardMembers, type ContentCards} from '@zv/base/engagement/ContentCards'
import {useStore} from '@zv/base/hooks/useStore'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'

/** For the people who make the app: the notes that the service for messages has for the user. */
export const NotificationsList = () => <CardList cardsOf={cards => cards.getNotificationsCards()} />

/** All that it has for them. */
export const NativeCardList = () => <CardList cardsOf={({cards}) => cards} />

function CardList({cardsOf}: {cardsOf: (contentCards: ContentCards) => ContentCard[]}) {
  const {contentCards} = useStore(contentCardMembers)
  useEffect(() => void contentCards.load.start(), [contentCards])
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Loaded load={contentCards.load} loading={<Preloader />} failed={LoadFailure} empty={<Text typography="label/m">Total: 0</Text>}>
        {() => {
          const cards = cardsOf(contentCards)
          return (
            <>
              <Text typography="label/m">Total: {cards.length}</Text>
              {cards.map(({id, title, created}) => (
                <View key={id}>
                  <Text typography="body/s">{title}</Text>
                  <Text typography="caption/xs" color="text/active/secondary">
                    created at {DateService.format(created * 1000, 'DD/MM/YYYY')}
                  </Text>
                </View>
              ))}
            </>
          )
        }}
      </Loaded>
    </ScrollView>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#FFFFFF'}, content: {gap: 16, padding: 16}})
