import type {CSSProperties} from 'react'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Vandra} from '@/design-system/theme/Vandra'
import {Picture} from '@/platform/picture'
import {formatPrices} from '@kvt/base/price'
import {pictureAddress} from '@kvt/kit/pictureAddress'
import type {Listing} from '../Listing'
import {titleOf} from '../listingFacts'
import {showsSRPLead} from './brandOf'
import {getTierConfiguration} from './getTierConfiguration'

/** What stands below the pictures, and the gap to the next card. */
const DETAILS = 178
/** The foot with a button to get in touch. */
const LEAD = 57

/** What can be taken in of a card that flies past: five elements in place of fifty. */
function CardPreview({item}: {item: Listing}) {
  const styles = stylesOf(useVandra())
  const {brandingHeight, carouselAspectRatio} = getTierConfiguration(item)
  // The same that the card opens with, so that it is there already.
  const picture = pictureAddress(item.medias?.[0], 'V800')
  const below = DETAILS + (showsSRPLead(item) ? LEAD : 0)
  return (
    <div aria-hidden style={{...styles.frame, paddingBottom: `calc(${100 / carouselAspectRatio}% + ${brandingHeight + below}px)`}}>
      {picture ? <Picture source={picture} style={[styles.picture, {top: brandingHeight, bottom: below}]} /> : null}
      <div style={{...styles.price, bottom: below - 40}}>{formatPrices(item.prices ?? [], {separator: '  |  '})}</div>
      <div style={{...styles.title, bottom: below - 72}}>{titleOf(item)}</div>
    </div>
  )
}

export const renderCardPreview = (row: {item: Listing}) => <CardPreview {...row} />

const made = new WeakMap<Vandra, ReturnType<typeof makeStyles>>()

function stylesOf(vandra: Vandra) {
  let styles = made.get(vandra)
  if (!styles) made.set(vandra, (styles = makeStyles(vandra)))
  return styles
}

function makeStyles({color, typography, borderRadius}: Vandra) {
  const text = (type: 'label/l' | 'label/m'): CSSProperties => {
    const {lineHeight, ...font} = typography(type)
    return {...font, position: 'absolute', left: 0, lineHeight: `${lineHeight}px`, color: color('text/active/primary')}
  }
  return {
    frame: {position: 'relative', margin: '0 16px'} satisfies CSSProperties,
    picture: {
      position: 'absolute',
      right: 0,
      left: 0,
      borderRadius: borderRadius('medium'),
      backgroundColor: color('fill/neutral/primary'),
    },
    price: text('label/l'),
    title: text('label/m'),
  } as const
}
