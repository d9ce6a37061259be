/*
 * Lays out a showcase as one paged list whose header holds an introduction, optional extra content
 * and a heading. It starts the first load itself, so a caller just hands over the model. As an
 * observer it follows the model's data, and parts of the header come and go with the rows.
 * Loading, failure and emptiness are left to PagedRows, which gets a view for each.
 */
import {observer} from 'mobx-react-lite'
import {type ReactElement, type ReactNode, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import {EmptyView} from '@kvt/kit/EmptyView'
import {IconDisc} from '@kvt/kit/IconDisc'
import {ListingCardsToCome} from '@kvt/listings/card/ListingCardsToCome'
import type {Listing} from '@kvt/listings/Listing'
import type {Showcase} from './Showcase'

const t = textsFrom({
  none: 'Nothing here at the moment',
  none_description: 'Come back soon: new projects start all the time.',
})

/** The height of a card, roughly. */
const ROW_HEIGHT = 480

/**
 * A plain value instead of a theme colour, so it is the same in the light and the dark theme.
 */
const SILVER = '#B8BABC'

interface HeroProps {
  icon: SvgIcon
  title: string
  description: string
  disclaimer?: string
  isWarm?: boolean
  /** In the colours of the time, in both themes. */
  isCampaign?: boolean
}

interface ShowcaseListProps extends HeroProps {
  showcase: Showcase
  renderItem: (row: {item: Listing}) => ReactElement
  listTitle: string
  /** Who has narrowed the list is past the introduction, and sees nothing of others. */
  hasHero?: boolean
  /** Stands between the two, and comes with the list. */
  children?: ReactNode
}

/** Special projects below a word on what makes them so. */
export const ShowcaseList = observer(function ShowcaseList({
  showcase,
  renderItem,
  listTitle,
  hasHero = true,
  children,
  ...hero
}: ShowcaseListProps) {
  // While there are no rows, the list title and the children stay away, so neither stands above a
  // placeholder, an error or the empty view. The introduction doesn't wait for them.
  const hasRows = showcase.data.length > 0
  // Runs on mount and again if another showcase is passed. The void keeps the promise from being
  // returned to React, which would take it for a cleanup function.
  useEffect(() => void showcase.loadFirst(), [showcase])
  return (
    <PagedRows
      list={showcase}
      keyOf={({id}) => id}
      renderItem={renderItem}
      rowHeight={ROW_HEIGHT}
      header={
        <>
          {hasHero && <Hero {...hero} />}
          {hasHero && hasRows && children}
          {hasRows && (
            <Text role="heading" aria-level={2} typography="label/l" style={styles.title}>
              {listTitle}
            </Text>
          )}
        </>
      }
      loading={<ListingCardsToCome />}
      failed={LoadFailure}
      empty={<EmptyView icon={hero.icon} isWarm={hero.isWarm} title={t('none')} text={t('none_description')} />}
    />
  )
})

function Hero({icon, title, description, disclaimer, isWarm, isCampaign}: HeroProps) {
  const {color} = useVandra()
  // A campaign wins over isWarm here: a warm hero in a campaign turns silver, yet keeps its warm
  // margin and icon disc.
  const backgroundColor = isCampaign ? SILVER : color(isWarm ? 'fill/warning/secondary' : 'fill/active/secondary')
  // The silver doesn't follow the theme, so the text on it must not either. Outside a campaign,
  // undefined leaves Text to its default colour.
  const ink = isCampaign ? 'text/static/secondary' : undefined
  return (
    <View style={[styles.hero, isWarm && styles.warm, {backgroundColor}]}>
      <View style={styles.words}>
        <Text role="heading" aria-level={2} typography="title/xs" color={ink}>
          {title}
        </Text>
        <Text typography="body/s" color={ink}>
          {description}
        </Text>
        {disclaimer ? (
          <Text typography="caption/xs" color={ink}>
            {disclaimer}
          </Text>
        ) : null}
      </View>
      <IconDisc isOnColor icon={icon} isWarm={isWarm} size={64} />
    </View>
  )
}

/**
 * The more specific marginTop wins over margin, so a warm hero has 16 at the sides and below, and
 * nothing above.
 */
const styles = StyleSheet.create({
  hero: {flexDirection: 'row', alignItems: 'center', gap: 16, margin: 16, padding: 16, borderRadius: 12},
  warm: {marginTop: 0},
  words: {flex: 1, gap: 4},
  title: {paddingHorizontal: 16, paddingBottom: 12},
})
