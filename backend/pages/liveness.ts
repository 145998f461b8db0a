import { html, raw } from 'hono/html';

import type { Market } from '../../src/core/api/records/common';
import { renderPage, scriptValue } from './shell';
import { drawSign } from './signs';

/** The check that lifts a suspension, and the one that people do of their own accord. */
export type LivenessFlow = 'liveness' | 'self-liveness';

const screen = (flow: LivenessFlow, step = '') => `mirvo/${flow}${step}`;

const texts = {
  KR: {
    lang: 'ko',
    check: '얼굴 인증',
    request: '본인 확인을 위해\n얼굴을 인증해 주세요',
    hints: [
      '밝은 곳에서 촬영해 주세요',
      '모자와 마스크는 벗어 주세요',
      '촬영한 얼굴은 프로필 사진과 비교하는 데만 사용해요',
    ],
    start: '인증 시작하기',
    later: '다음에 하기',
    camera: '얼굴 촬영',
    aim: '얼굴을 원 안에 맞춰 주세요',
    shoot: '촬영하기',
    cancel: '취소',
    succeeded: '얼굴 인증이 완료되었어요',
    welcome: '이제 안심하고 친구를 만나보세요',
    done: '확인',
    failed: '얼굴 인증에 실패했어요',
    reasons: {
      camera_unavailable: '카메라를 사용할 수 없어요.\n설정에서 카메라 권한을 확인해 주세요.',
      face_not_matched: '프로필 사진과 얼굴이 달라요.\n본인 사진으로 바꾼 뒤 다시 시도해 주세요.',
    },
    anyReason: '밝은 곳에서 다시 시도해 주세요.',
    again: '다시 시도하기',
    help: '문의하기',
  },
  JP: {
    lang: 'ja',
    check: 'お顔の確認',
    request: 'ご本人確認のため\nお顔を撮影してください',
    hints: [
      '明るい場所で撮影してください',
      '帽子とマスクは外してください',
      '撮影したお顔は、プロフィール写真との照合だけに使います',
    ],
    start: '撮影をはじめる',
    later: 'あとで',
    camera: 'お顔の撮影',
    aim: 'お顔を円の中に合わせてください',
    shoot: '撮影する',
    cancel: 'キャンセル',
    succeeded: 'お顔の確認が完了しました',
    welcome: '安心してお相手をさがしましょう',
    done: '確認',
    failed: 'お顔を確認できませんでした',
    reasons: {
      camera_unavailable: 'カメラを使えません。\n設定でカメラの許可をご確認ください。',
      face_not_matched:
        'プロフィール写真とお顔が一致しません。\nご本人の写真に変更してから、もう一度お試しください。',
    },
    anyReason: '明るい場所で、もう一度お試しください。',
    again: 'もう一度試す',
    help: '問い合わせる',
  },
} as const;

const findReason = (reasons: Record<string, string>, reason: string) => reasons[reason];

export const onBoardingPage = (market: Market, flow: LivenessFlow) => {
  const { lang, ...words } = texts[market];
  return renderPage({
    lang,
    title: words.check,
    body: html`<main>
        <div class="sign">${raw(drawSign('smile'))}</div>
        <h1>${words.request}</h1>
        <ul>
          ${words.hints.map((hint) => html`<li>${hint}</li>`)}
        </ul>
      </main>
      <button id="start">${words.start}</button>
      ${flow === 'self-liveness' ? html`<button id="later" class="plain">${words.later}</button>` : ''}`,
    script: `
      document.getElementById('start').onclick = () =>
        app.request('NAVIGATION_NAVIGATE', { screenName: ${scriptValue(screen(flow))} });
      document.getElementById('later')?.addEventListener('click', () => app.request('NAVIGATION_GO_BACK'));`,
  });
};

export const cameraPage = (market: Market, flow: LivenessFlow) => {
  const { lang, ...words } = texts[market];
  return renderPage({
    lang,
    title: words.camera,
    isDark: true,
    body: html`<main>
        <video id="camera" autoplay playsinline muted></video>
        <h1>${words.aim}</h1>
      </main>
      <button id="shoot" disabled>${words.shoot}</button>
      <button id="cancel" class="plain">${words.cancel}</button>`,
    script: `
      const camera = document.getElementById('camera');
      const shoot = document.getElementById('shoot');
      const fail = (failReason) =>
        app.request('NAVIGATION_REPLACE', { screenName: ${scriptValue(screen(flow, '/failed'))}, params: { failReason } });
      navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } })
        .then((stream) => { camera.srcObject = stream; shoot.disabled = false; })
        .catch(() => fail('camera_unavailable'));
      document.getElementById('cancel').onclick = () => app.request('NAVIGATION_GO_BACK');
      shoot.onclick = async () => {
        shoot.disabled = true;
        try {
          await app.api('POST', '/api/mirvo/user/v1/liveness', { width: camera.videoWidth, height: camera.videoHeight });
          camera.srcObject.getTracks().forEach((track) => track.stop());
          await app.request('NAVIGATION_REPLACE', { screenName: ${scriptValue(screen(flow, '/succeed'))} });
        } catch (error) { fail(error.message); }
      };`,
  });
};

export const succeededPage = (market: Market, flow: LivenessFlow) => {
  const { lang, ...words } = texts[market];
  return renderPage({
    lang,
    title: words.succeeded,
    body: html`<main>
        <div class="sign">${raw(drawSign('check'))}</div>
        <h1>${words.succeeded}</h1>
        <p>${words.welcome}</p>
      </main>
      <button id="done">${words.done}</button>`,
    script: `document.getElementById('done').onclick = async () => {
      await app.request('SESSION_REFRESH_SESSION', { invalidateMessage: true });
      ${flow === 'self-liveness' ? "app.request('NAVIGATION_NAVIGATE', { screenName: 'main/my-page' });" : ''}
    };`,
  });
};

export const failedPage = (market: Market, flow: LivenessFlow, reason = '') => {
  const { lang, ...words } = texts[market];
  return renderPage({
    lang,
    title: words.failed,
    body: html`<main>
        <div class="sign">${raw(drawSign('sorry'))}</div>
        <h1>${words.failed}</h1>
        <p>${findReason(words.reasons, reason) ?? words.anyReason}</p>
      </main>
      <button id="again">${words.again}</button>
      <button id="help" class="plain">${words.help}</button>`,
    script: `
      document.getElementById('again').onclick = () =>
        app.request('NAVIGATION_REPLACE', { screenName: ${scriptValue(screen(flow, '/on-boarding'))} });
      document.getElementById('help').onclick = () => app.publish('openHelpCenterInquiry');`,
  });
};
