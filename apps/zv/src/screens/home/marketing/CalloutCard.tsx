import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {Picture} from '@/platform/picture'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {MarketingCard} from './MarketingCardDataRepository'

const onDark = {text: '#FFFFFF', button: '#FFFFFF', buttonText: '#0D1011'}
const onLight = {text: '#0D1011', button: '#1C1F22', buttonText: '#FFFFFF'}
const looks: Partial<Record<string, typeof onDark & {backgroundColor: string}>> = {
  'dark-teal': {...onDark, backgroundColor: '#007C80'},
  'dark-blue': {...onDark, backgroundColor: '#0E2638'},
  'light-yellow': {...onLight, backgroundColor: '#F9BA19'},
}
const usual = {...onDark, backgroundColor: '#C20000'}

interface CalloutCardProps {
  card: MarketingCard
  ids: {card?: string; button?: string}
  onPress: () => void
}

/** Invites people to something beside the homes. */
export function CalloutCard({card: {subheading, heading, action, image, variant = ''}, ids, onPress}: CalloutCardProps) {
  const {backgroundColor, text, button, buttonText} = looks[variant] ?? usual
  return (
    <Touchable
      id={ids.card}
      withThrottle
      activeOpacity={0.85}
      accessibilityRole="link"
      style={[styles.card, {backgroundColor}]}
      onPress={onPress}
    >
      <View style={styles.words}>
        {heading?.src ? (
          <Picture source={heading.src} contentFit="contain" style={styles.logo} />
        ) : heading?.text ? (
          <Text numberOfLines={1} typography="caption/xs" style={{color: text}}>
            {heading.text}
          </Text>
        ) : null}
        <Text numberOfLines={3} typography="label/m" style={{color: text}}>
          {subheading}
        </Text>
        {action.text ? (
          <View style={[styles.button, {backgroundColor: button}]} {...injectViewId(ids.button)}>
            <Text numberOfLines={1} typography="caption/s" style={{color: buttonText}}>
              {action.text}
            </Text>
          </View>
        ) : null}
      </View>
      {image?.src ? <Picture source={image.src} transition={300} style={styles.picture} /> : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', minHeight: 152, overflow: 'hidden', borderRadius: 16},
  words: {flex: 1, alignItems: 'flex-start', gap: 4, padding: 16},
  logo: {width: 88, height: 24},
  button: {marginTop: 'auto', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 16},
  picture: {width: '38%'},
})
