import {StyleSheet, View} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {linking} from '@/platform/linking'
import {CollapsibleText} from '@kvt/listings/page/CollapsibleText'
import {type Fact, knownFacts, LabelValueList} from '@kvt/listings/page/LabelValueList'
import {Section} from '@kvt/listings/page/Section'
import type {Media} from '@kvt/listings/Listing'
import {t} from './texts'

type Link = {label?: string | null; link?: string | null}

interface ListerInformationProps {
  name?: string | null
  /** What they are, below their name. */
  lines: readonly (string | null | undefined)[]
  picture?: Media | null
  /** It is a sign, and no face. */
  isLogo?: boolean
  facts: readonly Fact[]
  /** HTML. */
  description?: string | null
  /** Typed by themselves. */
  links: readonly Link[]
}

/** Who somebody is, as far as they tell. */
export function ListerInformation({name, lines, picture, isLogo = false, facts, description, links}: ListerInformationProps) {
  const known = knownFacts(facts)
  // Only pages open: what else somebody typed leads nowhere.
  const pages = links.flatMap(({label, link}) => {
    const address = webLink(link)
    return address ? [{label: label || address, address}] : []
  })
  return (
    <>
      <View style={styles.who}>
        {picture && <MediaPicture media={picture} isWhole={isLogo} style={isLogo ? styles.logo : styles.face} />}
        <View style={styles.texts}>
          <Text role="heading" typography="title/s">
            {name}
          </Text>
          {lines.map(line =>
            line ? (
              <Text key={line} typography="body/s">
                {line}
              </Text>
            ) : null,
          )}
        </View>
      </View>
      {known.length > 0 && (
        <Section>
          <LabelValueList items={known} />
        </Section>
      )}
      {description ? <CollapsibleText title={t('about')} htmlString={description} /> : null}
      {pages.length > 0 && (
        <Section title={t('links')}>
          <View style={styles.links}>
            {pages.map(({label, address}) => (
              <Button
                key={address}
                type="secondary"
                size="medium"
                role="link"
                onPress={() => void linking.openURL(address).catch(() => {})}
              >
                <Button.Text>{label}</Button.Text>
              </Button>
            ))}
          </View>
        </Section>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  who: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16},
  face: {width: 80, height: 80, borderRadius: 40},
  logo: {width: 96, height: 64},
  texts: {flex: 1, gap: 2},
  links: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
})
