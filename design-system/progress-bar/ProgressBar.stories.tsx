/*
 * Shows the progress bar at rest at several percentages, once with text inside, and once in
 * motion. `Running` feeds the moving one from a timer that lives as long as the component is
 * mounted.
 */
import {useEffect, useState, type ReactElement} from 'react'
import {View} from 'react-native'
import {Text} from '../text/Text'
import {ProgressBar} from './ProgressBar'

function Running() {
  const [percentage, setPercentage] = useState(0)
  useEffect(() => {
    // Counts to 100 and starts over, as (100 + 1) % 101 is 0. The updater form reads the latest
    // number, so the effect needs no dependencies.
    const steps = setInterval(() => setPercentage(now => (now + 1) % 101), 30)
    return () => clearInterval(steps)
  }, [])
  return <ProgressBar percentage={percentage} aria-label="Opening" />
}

export const stories: {title: string; render: () => ReactElement}[] = [
  {
    title: 'ProgressBar: 0, 40 and 100 percent, with text',
    render: () => (
      <View style={{gap: 12}}>
        <ProgressBar aria-label="Done" />
        <ProgressBar percentage={40} aria-label="Done" />
        <ProgressBar percentage={100} aria-label="Done" />
        <ProgressBar percentage={60} aria-label="Done">
          <Text typography="caption/xs" style={{textAlign: 'center'}}>
            60 %
          </Text>
        </ProgressBar>
      </View>
    ),
  },
  {title: 'ProgressBar: running', render: () => <Running />},
]
