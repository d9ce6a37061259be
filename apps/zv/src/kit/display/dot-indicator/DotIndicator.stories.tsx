import {useState} from 'react'
import {Button, View} from 'react-native'
import {DotIndicator} from './DotIndicator'
import {DotIndicatorV2} from './DotIndicatorV2'

const colors = {activeDotColor: '#E03C31', inactiveDotColor: '#CCCCCC'}

function Live({autoplay}: {autoplay?: boolean}) {
  const [page, setPage] = useState(0)
  const next = () => setPage(now => (now + 1) % 10)
  return (
    <View>
      {autoplay ? (
        <DotIndicatorV2
          curPage={page}
          maxPage={10}
          {...colors}
          loopEnabled
          shouldAutoPlayComputed={{get: () => true}}
          autoPlayInterval={1500}
          onAutoPlayAnimationFinished={next}
        />
      ) : (
        <DotIndicator curPage={page} maxPage={10} {...colors} />
      )}
      <Button title={`Page ${page + 1} of 10`} onPress={next} />
    </View>
  )
}

export const stories = [
  {title: 'Three pages', render: () => <DotIndicator curPage={1} maxPage={3} {...colors} />},
  ...[0, 3, 7, 9].map(page => ({title: `Page ${page + 1} of 10`, render: () => <DotIndicator curPage={page} maxPage={10} {...colors} />})),
  {title: 'Moved by hand', render: () => <Live />},
  {title: 'Moves by itself', render: () => <Live autoplay />},
]
