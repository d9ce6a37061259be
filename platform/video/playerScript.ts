/**
 * A script for the page of a video's site: from then on `playVideo` and `pauseVideo` move its video, and the app hears "videoPlaying",
 * "videoPaused" and "videoEnded". A page may get it again.
 */
export const getJavaScriptToInject = () => `(() => {
  if (window.playVideo) return
  let wanted
  const tell = text => () => window.ReactNativeWebView.postMessage(text)
  const move = way => () => {
    wanted = way
    const video = document.querySelector('video')
    // Nobody has touched the page, so the phone may refuse.
    if (video) Promise.resolve(video[way]()).catch(() => {})
  }
  window.playVideo = move('play')
  window.pauseVideo = move('pause')

  // Many players make their video after the page has loaded.
  const follow = () => {
    const video = document.querySelector('video')
    if (!video) return setTimeout(follow, 200)
    video.muted = true
    video.addEventListener('playing', tell('videoPlaying'))
    video.addEventListener('pause', tell('videoPaused'))
    video.addEventListener('ended', tell('videoEnded'))
    if (!video.paused) tell('videoPlaying')()
    if (wanted) move(wanted)()
  }
  follow()
})()
true`
