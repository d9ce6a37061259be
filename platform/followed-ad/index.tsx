import {StyleSheet, View} from 'react-native'
import {WebView} from 'react-native-webview'
import type {FollowedAdProps} from './types'

/** Follows an advertisement out of sight, past those who count its clicks, to the app's own link at the end. */
export const FollowedAd = ({address, onLink, onLoadingChange}: FollowedAdProps) => (
  <View style={styles.place} aria-hidden>
    <WebView
      source={{uri: address}}
      style={styles.page}
      // Whatever is not on this list would be handed to other apps without a question.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => {
        if (/^(?:https?|about):/i.test(url)) return true
        onLink(url)
        return false
      }}
      onLoadStart={() => onLoadingChange(true)}
      onLoadEnd={() => onLoadingChange(false)}
      renderError={() => <></>}
      incognito
      setSupportMultipleWindows={false}
    />
  </View>
)

const styles = StyleSheet.create({place: {position: 'absolute', width: 0, height: 0}, page: {width: 64, height: 1, opacity: 0}})
