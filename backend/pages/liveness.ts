import { html, raw } from 'hono/html';
import { renderPage, scriptValue } from './shell';
import { drawSign } from './signs';

/** The check that lifts a suspension, and the one that people do of their own accord. */
export type LivenessFlow = 'liveness' | 'self-liveness';

const screen = (flow: LivenessFlow, step = '') => `mirvo/${flow}${step}`;

export const onBoardingPage = (flow: LivenessFlow) =>
  renderPage({
    lang: 'ko',
    title: '얼굴 인증',
    body: html`<main>
        <div class="sign">${raw(drawSign('smile'))}</div>
        <h1>본인 확인을 위해${'\n'}얼굴을 인증해 주세요</h1>
        <ul>
          <li>밝은 곳에서 촬영해 주세요</li>
          <li>모자와 마스크는 벗어 주세요</li>
          <li>촬영한 얼굴은 프로필 사진과 비교하는 데만 사용해요</li>
        </ul>
      </main>
      <button id="start">인증 시작하기</button>
      ${flow === 'self-liveness' ? html`<button id="later" class="plain">다음에 하기</button>` : ''}`,
    script: `
      document.getElementById('start').onclick = () =>
        app.request('NAVIGATION_NAVIGATE', { screenName: ${scriptValue(screen(flow))} });
      document.getElementById('later')?.addEventListener('click', () => app.request('NAVIGATION_GO_BACK'));`,
  });

export const cameraPage = (flow: LivenessFlow) =>
  renderPage({
    lang: 'ko',
    title: '얼굴 촬영',
    isDark: true,
    body: html`<main>
        <video id="camera" autoplay playsinline muted></video>
        <h1>얼굴을 원 안에 맞춰 주세요</h1>
      </main>
      <button id="shoot" disabled>촬영하기</button>
      <button id="cancel" class="plain">취소</button>`,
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

export const succeededPage = (flow: LivenessFlow) =>
  renderPage({
    lang: 'ko',
    title: '인증 완료',
    body: html`<main>
        <div class="sign">${raw(drawSign('check'))}</div>
        <h1>얼굴 인증이 완료되었어요</h1>
        <p>이제 안심하고 친구를 만나보세요</p>
      </main>
      <button id="done">확인</button>`,
    script: `document.getElementById('done').onclick = async () => {
      await app.request('SESSION_REFRESH_SESSION', { invalidateMessage: true });
      ${flow === 'self-liveness' ? "app.request('NAVIGATION_NAVIGATE', { screenName: 'main/my-page' });" : ''}
    };`,
  });

const failTexts: Record<string, string> = {
  camera_unavailable: '카메라를 사용할 수 없어요.\n설정에서 카메라 권한을 확인해 주세요.',
  face_not_matched: '프로필 사진과 얼굴이 달라요.\n본인 사진으로 바꾼 뒤 다시 시도해 주세요.',
};

export const failedPage = (flow: LivenessFlow, reason = '') =>
  renderPage({
    lang: 'ko',
    title: '인증 실패',
    body: html`<main>
        <div class="sign">${raw(drawSign('sorry'))}</div>
        <h1>얼굴 인증에 실패했어요</h1>
        <p>${failTexts[reason] ?? '밝은 곳에서 다시 시도해 주세요.'}</p>
      </main>
      <button id="again">다시 시도하기</button>
      <button id="help" class="plain">문의하기</button>`,
    script: `
      document.getElementById('again').onclick = () =>
        app.request('NAVIGATION_REPLACE', { screenName: ${scriptValue(screen(flow, '/on-boarding'))} });
      document.getElementById('help').onclick = () => app.publish('openHelpCenterInquiry');`,
  });
