/*
 * Shows a short preview of the lister's headline and description, and the whole text in a bottom
 * sheet. AboutProperty reads the atom and the tracker and passes them to AboutPropertyView, which
 * holds the state and can be drawn without either. The same content component is used twice: in
 * the preview with a line limit and a callback that decides on the button, in the sheet with
 * neither.
 */
import {useAtomValue} from 'jotai'
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {t} from '@/core/i18n/modular/t'
import {CountedText} from '@/design-system/text/CountedText'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useSeeMoreTracker} from '../../state/useSeeMoreTracker'
import {AboutPropertyTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {ListingAttributePreview} from '../../ui/ListingAttributePreview'
import {SheetContent} from '../../ui/SheetContent'
import {VandraBottomModalWrapper} from '../../ui/VandraBottomModalWrapper'
import {aboutPropertyUiAtom} from './aboutPropertyUiAtom'
import {formatAboutContentText} from './formatAboutContentText'

/**
 * Both the limit of the preview and the threshold for the button, since the content compares the
 * counted lines with this same number.
 */
const PREVIEW_LINES = 8

/** The home in its lister's own words. */
export function AboutProperty() {
  const trackSeeMore = useSeeMoreTracker('About Property')
  const {headline, description} = useAtomValue(aboutPropertyUiAtom)
  return <AboutPropertyView headline={headline} description={description} onSeeMore={trackSeeMore} />
}

interface Content {
  headline?: string
  description?: string
}

export function AboutPropertyView({onSeeMore, ...content}: Content & {onSeeMore: () => void}) {
  // Starts as false, so the button appears only after the description's lines have been counted.
  const [isLong, setLong] = useState(false)
  const [isOpen, setOpen] = useState(false)
  const title = listingText('about_the_property')
  return (
    <ListingAttributePreview>
      <ListingAttributePreview.Title>{title}</ListingAttributePreview.Title>
      <AboutPropertyContent {...content} numberOfLines={PREVIEW_LINES} showButton={setLong} />
      {isLong && (
        <ListingAttributePreview.Button
          text={t('common:see_more_button')}
          testID={AboutPropertyTestId.descriptionReadMore}
          onPress={() => {
            // Only opening is reported to the tracker; closing the sheet just resets this state.
            setOpen(true)
            onSeeMore()
          }}
        />
      )}
      <VandraBottomModalWrapper id={AboutPropertyTestId.aboutProperty} title={title} isVisible={isOpen} onClosePress={() => setOpen(false)}>
        <SheetContent>
          <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
            <AboutPropertyContent {...content} />
          </ScrollView>
        </SheetContent>
      </VandraBottomModalWrapper>
    </ListingAttributePreview>
  )
}

interface AboutPropertyContentProps extends Content {
  /** The lines of the description. */
  numberOfLines?: number
  /** Told whether the description fills its lines. */
  showButton?: (isFull: boolean) => void
}

/**
 * Leaves out whichever text is empty. Lines are reported only if both a limit and a callback are
 * given: with a limit of 8, 7 lines report false and 8 report true, so a description of exactly 8
 * lines gets the button too.
 */
export function AboutPropertyContent({headline, description, numberOfLines, showButton}: AboutPropertyContentProps) {
  const {color, spacing} = useVandra()
  return (
    <View style={{gap: spacing('x3')}}>
      {headline ? (
        <View style={[styles.headline, {gap: spacing('x3')}]}>
          <View style={[styles.bar, {backgroundColor: color('border/active/primary')}]} />
          <Text typography="body/s" testID={AboutPropertyTestId.descriptionHeader} style={styles.text}>
            {headline}
          </Text>
        </View>
      ) : null}
      {description ? (
        <CountedText
          typography="body/s"
          color="text/active/secondary"
          numberOfLines={numberOfLines}
          testID={AboutPropertyTestId.description}
          onLines={showButton && numberOfLines ? lines => showButton(lines >= numberOfLines) : undefined}
        >
          {formatAboutContentText(description)}
        </CountedText>
      ) : null}
    </View>
  )
}

/**
 * The bar has no height of its own: a row stretches its children, so it grows with the headline.
 * `flex: 1` keeps a long headline within the remaining width, where it wraps.
 */
const styles = StyleSheet.create({headline: {flexDirection: 'row'}, bar: {width: 2}, text: {flex: 1}})
