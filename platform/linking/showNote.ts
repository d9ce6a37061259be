import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import {openWindow} from '@/platform/modal/windows'

const close = {en: 'Close', th: 'ปิด'}

const [strong, plain] = buildConfig.BUILD_PROFILE === 'kvt' ? ['Mulish-SemiBold', 'Mulish-Regular'] : ['Poppins-SemiBold', 'Inter-Regular']

const look = `
dialog.handover {
  position: fixed; inset: 0; z-index: 9999; box-sizing: border-box;
  width: calc(100% - 24px); max-width: 420px; max-height: 80%; margin: auto auto 12px; padding: 20px;
  border: 0; border-radius: 16px; color: #2c2c2c; background: #fff; font: 16px/1.5 ${plain}, sans-serif;
  box-shadow: 0 0 0 100vmax rgba(44, 44, 44, 0.6);
}
dialog.handover h2 { margin: 0 0 12px; font: 20px/1.4 ${strong}, sans-serif }
dialog.handover p { margin: 0 0 12px; white-space: pre-wrap; overflow-wrap: anywhere }
dialog.handover button {
  width: 100%; min-height: 48px; border: 1px solid; border-radius: 24px; color: inherit; background: none; font: 16px ${strong}, sans-serif;
}`

/** Shows in a browser what a phone would do. */
export function showNote(heading: string, lines: readonly string[]) {
  const element = <Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') =>
    Object.assign(document.createElement(name), {textContent: text})
  const dialog = Object.assign(element('dialog'), {className: 'handover'})
  const title = Object.assign(element('h2', heading), {id: 'handover'})
  const button = Object.assign(element('button', close[appLanguage.current]), {onclick: () => dialog.close()})
  dialog.setAttribute('aria-labelledby', title.id)
  dialog.ariaModal = 'true'
  dialog.append(element('style', look), title, ...lines.map(text => element('p', text)), button)
  document.body.append(dialog)
  // Not by `showModal`: that one stays above whatever opens later, which nobody could press.
  dialog.open = true
  const leave = openWindow(dialog, () => dialog.close())
  dialog.addEventListener('close', () => {
    leave()
    dialog.remove()
  })
}
