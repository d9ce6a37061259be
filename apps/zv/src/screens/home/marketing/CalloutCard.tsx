/*
 * Draws one marketing card as a single touchable link: a coloured ground, two tilted bands and an
 * optional picture at its end, and the words on top. The variant picks the colours, while the
 * constants for the geometry are shared by the render and the style sheet, so bands and picture
 * shift together. Later children lie over earlier ones, so bands, picture and words must keep
 * their order. The caller decides what a press does.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {MarketingCard} from './MarketingCardDataRepository'

/**
 * Both bands are the same translucent black, so where they overlap the ground looks darker than
 * under the first alone.
 */
const onDark = {text: '#FFFFFF', button: '#FFFFFF', buttonText: '#0D1011', bands: ['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.1)']}
/**
 * These bands are opaque: the second reaches in less and would vanish if it were drawn before the
 * first.
 */
const onLight = {text: '#0D1011', button: '#1C1F22', buttonText: '#FFFFFF', bands: ['#FBC94A', '#FCD97D']}
const looks: Partial<Record<string, typeof onDark & {backgroundColor: string}>> = {
  'dark-teal': {...onDark, backgroundColor: '#007C80'},
  'dark-blue': {...onDark, backgroundColor: '#0E2638'},
  'light-yellow': {...onLight, backgroundColor: '#F9BA19'},
}
/**
 * Also taken for a card that names no variant, or one that is not in the table above.
 */
const usual = {...onDark, backgroundColor: '#C20000'}

/** Tilted squares reach in from the card's end, each a little less than the one before. */
const SQUARE = 458
/**
 * How far the first square lies past the card's end: 458 - 272 leaves 186 inside before the tilt,
 * then 166 for the second band and 146 for the picture's square.
 */
const BEYOND = 272
const STEP = 20
const TILT = 15
/**
 * The picture's offset in its square, 272 + 2 * 20 = 312, cancels the square's own, so its right
 * edge meets the card's. The view between them turns back by 15 degrees about the same centre: the
 * picture stands upright while the square cuts it at a slant.
 */
const PICTURE = {width: 164, height: 214}

interface CalloutCardProps {
  card: MarketingCard
  ids: {card?: string; button?: string}
  onPress: () => void
}

/** Invites people to something beside the homes. */
export function CalloutCard({card: {subheading, heading, action, image, variant = ''}, ids, onPress}: CalloutCardProps) {
  const {backgroundColor, text, button, buttonText, bands} = looks[variant] ?? usual
  return (
    <Touchable
      id={ids.card}
      withThrottle
      activeOpacity={0.85}
      accessibilityRole="link"
      style={[styles.card, {backgroundColor}]}
      onPress={onPress}
    >
      {bands.map((color, index) => (
        <View key={index} style={[styles.band, {right: -BEYOND - index * STEP, backgroundColor: color}]} />
      ))}
      {image?.src ? (
        <View style={[styles.band, {right: -BEYOND - 2 * STEP}]}>
          <View style={styles.upright}>
            <Image source={image.src} transition={300} style={styles.picture} />
          </View>
        </View>
      ) : null}
      <View style={styles.words}>
        {heading?.src ? (
          <Image source={heading.src} contentFit="contain" style={styles.logo} />
        ) : heading?.text ? (
          <Text numberOfLines={1} typography="caption/xs" style={{color: text}}>
            {heading.text}
          </Text>
        ) : null}
        <Text numberOfLines={3} typography="label/l" style={{color: text}}>
          {subheading}
        </Text>
        {action.text ? (
          <View style={[styles.button, {backgroundColor: button}]} {...injectGroupId(ids.button)}>
            <Text numberOfLines={1} typography="caption/s" style={{color: buttonText}}>
              {action.text}
            </Text>
          </View>
        ) : null}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {minHeight: 210, overflow: 'hidden', borderRadius: 16},
  band: {position: 'absolute', top: 0, width: SQUARE, height: SQUARE, overflow: 'hidden', transform: [{rotate: `${TILT}deg`}]},
  upright: {...StyleSheet.absoluteFill, transform: [{rotate: `${-TILT}deg`}]},
  picture: {position: 'absolute', top: 0, right: BEYOND + 2 * STEP, ...PICTURE},
  words: {flex: 1, alignItems: 'flex-start', gap: 8, padding: 24, paddingEnd: 144},
  logo: {width: 89, height: 24},
  button: {marginTop: 'auto', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 16},
})
