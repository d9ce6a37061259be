import {StyleSheet, View} from 'react-native'
import {Modal} from '@/platform/modal'
import {defaultWord} from '../internal/defaultWords'
import {Surface} from '../surface/Surface'
import {useVandra} from '../theme/useVandra'
import {Spinner} from './Spinner'

/** Keeps people from the page while something is under way that they can't take back. */
export function LoadingModal({isVisible}: {isVisible: boolean}) {
  const {color, spacing} = useVandra()
  return (
    // The back button waits as well.
    <Modal transparent visible={isVisible} aria-label={defaultWord('loading')} onRequestClose={() => {}}>
      <View style={[styles.page, {backgroundColor: color('fill/overlay')}]}>
        <Surface
          accessible
          role="progressbar"
          aria-label={defaultWord('loading')}
          backgroundColor="surface"
          borderRadius="medium"
          style={{padding: spacing('x4')}}
        >
          <Spinner />
        </Surface>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({page: {flex: 1, alignItems: 'center', justifyContent: 'center'}})
