/*
 * Shows buttons in every type and appearance, in their sizes and as icon-only versions, and lets
 * one be pressed to see it load. The stories for the types are made from two lists, so a value
 * added to either turns up without further work. Light and dark buttons are laid over a coloured
 * panel instead of the plain page.
 */
import {useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {SearchMagnifyingGlassOutline} from '../icons/SearchMagnifyingGlassOutline'
import {StarFavoriteAwardOutline} from '../icons/StarFavoriteAwardOutline'
import {Text} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {Button} from './Button'
import type {ButtonAppearance, ButtonType} from './buttonLook'
import {IconButton} from './IconButton'
import {RoundButton} from './RoundButton'

const types: ButtonType[] = ['primary', 'secondary', 'tertiary']
const appearances: ButtonAppearance[] = ['brand', 'tinted', 'success', 'warning', 'destructive', 'light', 'dark']

const Row = ({children}: {children: ReactNode}) => <View style={styles.row}>{children}</View>

/**
 * Stands in for a picture behind the buttons, with the same row layout as Row.
 */
function OverPicture({children}: {children: ReactNode}) {
  const {color} = useVandra()
  return <View style={[styles.row, styles.picture, {backgroundColor: color('fill/brand/teal')}]}>{children}</View>
}

/**
 * Plays through a request: a press sets the button loading, and two seconds later it is ready
 * again and the count goes up by one.
 */
function Enquiry() {
  const [sending, setSending] = useState(false)
  const [sent, setSent] = useState(0)
  const send = () => {
    setSending(true)
    setTimeout(() => {
      setSending(false)
      // Uses the count from the render in which the button was pressed. That holds as long as a
      // loading button takes no press, since two runs at once would both write the same number.
      setSent(sent + 1)
    }, 2000)
  }
  return (
    <Row>
      <Button loading={sending} onPress={send}>
        <Button.Text>Send enquiry</Button.Text>
      </Button>
      <Text typography="body/xs">Sent {sent} times</Text>
    </Row>
  )
}

/**
 * The stories for the types are spread in between the others, one for each entry of the list.
 */
export const stories = [
  {title: 'Press it: it loads for two seconds', render: () => <Enquiry />},
  ...types.map(type => ({
    title: type,
    // The styles are defined further down, so they may be read only when a story is drawn, not
    // while this list is being built. Each type gets seven rows of three buttons: ready, loading
    // and disabled.
    render: () => (
      <View style={styles.column}>
        {appearances.map(appearance => {
          // The capital letter matters: JSX would take a lower-case name for a built-in element.
          const Frame = appearance === 'light' || appearance === 'dark' ? OverPicture : Row
          return (
            <Frame key={appearance}>
              <Button type={type} appearance={appearance} size="medium">
                <Button.Icon>
                  <SearchMagnifyingGlassOutline />
                </Button.Icon>
                <Button.Text>{appearance}</Button.Text>
              </Button>
              <Button type={type} appearance={appearance} size="medium" loading>
                <Button.Text>Load</Button.Text>
              </Button>
              <Button type={type} appearance={appearance} size="medium" disabled>
                <Button.Text>Off</Button.Text>
              </Button>
            </Frame>
          )
        })}
      </View>
    ),
  })),
  {
    title: 'Sizes',
    render: () => (
      <Row>
        {(['large', 'medium', 'small'] as const).map(size => (
          <Button key={size} size={size}>
            <Button.Text>{size}</Button.Text>
          </Button>
        ))}
      </Row>
    ),
  },
  {
    title: 'Icon buttons, round buttons',
    // Both components take the same props, so one row serves for either. The display name is the
    // key and has to differ between them. Each button needs a label because an icon gives it no
    // name.
    render: () => (
      <OverPicture>
        {[IconButton, RoundButton].map(IconOnly => (
          <Row key={IconOnly.displayName}>
            <IconOnly aria-label="Save" appearance="light">
              <StarFavoriteAwardOutline />
            </IconOnly>
            <IconOnly aria-label="Save" type="secondary" appearance="light" small>
              <StarFavoriteAwardOutline />
            </IconOnly>
            <IconOnly aria-label="Save" loading>
              <StarFavoriteAwardOutline />
            </IconOnly>
            <IconOnly aria-label="Save" disabled>
              <StarFavoriteAwardOutline />
            </IconOnly>
          </Row>
        ))}
      </OverPicture>
    ),
  },
]

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8},
  column: {gap: 8},
  picture: {padding: 8, borderRadius: 8},
})
