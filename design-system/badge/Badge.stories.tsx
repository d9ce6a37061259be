/*
 * Shows the three kinds of badge and the dot in their variants. The first two stories share one
 * list of type and activity, and each draws a row per entry with a badge per colour in it.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {InfoCircleTooltipOutline} from '../icons/InfoCircleTooltipOutline'
import {Badge} from './Badge'
import {BadgeCount} from './BadgeCount'
import {BadgeDot} from './BadgeDot'
import {BadgeSmall} from './BadgeSmall'

/**
 * Wraps onto further lines, so that a long set of badges stays visible in a narrow window.
 */
const Row = ({children}: {children: ReactNode}) => (
  <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center'}}>{children}</View>
)
const types = ['primary', 'secondary'] as const
/**
 * Two types, each active and inactivated, make four looks. The key joins both values, as in
 * "primaryfalse", which keeps the four apart.
 */
const looks = types.flatMap(type => [false, true].map(inactivated => ({type, inactivated, key: type + inactivated})))

export const stories = [
  {
    title: 'Badge',
    // The key is taken out of the look first, so that only type and inactivated are spread onto
    // the badges. Four rows of four colours make 16 badges.
    render: () => (
      <View style={{gap: 8}}>
        {looks.map(({key, ...look}) => (
          <Row key={key}>
            {(['neutral', 'red', 'orange', 'green'] as const).map(color => (
              <Badge key={color} color={color} {...look}>
                <Badge.Icon>
                  <InfoCircleTooltipOutline />
                </Badge.Icon>
                <Badge.Text>{color}</Badge.Text>
              </Badge>
            ))}
          </Row>
        ))}
      </View>
    ),
  },
  {
    title: 'BadgeSmall',
    // The small badge knows the light colours as well, so here four rows of eight make 32.
    render: () => (
      <View style={{gap: 8}}>
        {looks.map(({key, ...look}) => (
          <Row key={key}>
            {(['neutral', 'lightNeutral', 'green', 'lightGreen', 'red', 'lightRed', 'orange', 'lightOrange'] as const).map(color => (
              <BadgeSmall key={color} color={color} {...look}>
                <BadgeSmall.Text>{color}</BadgeSmall.Text>
              </BadgeSmall>
            ))}
          </Row>
        ))}
      </View>
    ),
  },
  {
    title: 'Counts and dot',
    // The counts lie on both sides of the limit: 99 is still written out, 100 turns into 99+.
    render: () => (
      <Row>
        {[0, 7, 99, 100].map(count => (
          <BadgeCount key={count} count={count} />
        ))}
        <BadgeDot />
      </Row>
    ),
  },
]
