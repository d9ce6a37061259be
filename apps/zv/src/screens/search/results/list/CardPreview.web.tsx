import type {CSSProperties} from 'react'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {headingOf} from '@/core/listing/wording'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Vandra} from '@/design-system/theme/Vandra'
import {Picture} from '@/platform/picture'
import {stillOf} from '@zv/listing-card/pictures/mediaSource'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {cardOf} from './cardOf'
import {BANNER, DETAILS, skeletonOf} from './CardSkeleton'

/** What can be taken in of a card that flies past: five elements in place of fifty. */
function CardPreview({item}: {item: ListingRecord}) {
  const styles = stylesOf(useVandra())
  const picture = pictureOf(item)
  return (
    <div aria-hidden style={styles.frame}>
      {picture ? <Picture source={picture} style={styles.picture} /> : null}
      <div style={styles.price}>{item.prettyPrice}</div>
      <div style={styles.title}>{headingOf(item).title}</div>
    </div>
  )
}

export const renderPreview = (row: {item: ListingRecord}) => <CardPreview {...row} />

/** The same that the card opens with, so that it is there already. */
function pictureOf(item: ListingRecord) {
  const [first] = cardOf(item) === 'promoted' ? [] : getGalleryDataSource(getGalleryMedia(item))
  return first ? stillOf(first, item.coverImageUrl) : item.coverImageUrl
}

const made = new WeakMap<Vandra, ReturnType<typeof makeStyles>>()

function stylesOf(vandra: Vandra) {
  let styles = made.get(vandra)
  if (!styles) made.set(vandra, (styles = makeStyles(vandra)))
  return styles
}

function makeStyles({color, typography}: Vandra) {
  const text = (type: 'label/l' | 'label/s', bottom: number): CSSProperties => {
    const {lineHeight, ...font} = typography(type)
    return {...font, position: 'absolute', left: 16, bottom, lineHeight: `${lineHeight}px`, color: color('text/active/primary')}
  }
  return {
    frame: skeletonOf(color('fill/neutral/primary'), ['facts', 'address']),
    picture: {position: 'absolute', top: BANNER, right: 0, bottom: DETAILS, left: 0, borderTopLeftRadius: 16, borderTopRightRadius: 16},
    price: text('label/l', 136),
    title: text('label/s', 84),
  } as const
}
