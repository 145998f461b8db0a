import { ask, type TestQuestion } from './question';

/** Each letter is one way to be by day and by night; an option counts for the eight that it fits. */
const dayThinking = 'CDGHKLMN';
const dayFeeling = 'ABEFIJOP';
const daySpontaneous = 'ACEGILMO';
const dayPlanned = 'BDFHJKNP';
const nightFeeling = 'ABCDEFGH';
const nightThinking = 'IJKLMNOP';
const nightPlanned = 'EFGHMNOP';
const nightSpontaneous = 'ABCDIJKL';

/** In Korean only. */
export const YASU_QNA_TEST_DATA: readonly TestQuestion[] = [
  ask(
    '늦은 밤, 연인에게 전화가 왔어요',
    ['나도 모르게 목소리가 달콤해져요', nightFeeling],
    ['짧은 한마디로 애를 태워요', nightThinking],
  ),
  ask(
    '낮에 친구가 고민을 털어놓으면?',
    ['마음부터 토닥여 줘요', dayFeeling],
    ['해결할 방법부터 찾아요', dayThinking],
  ),
  ask(
    '불을 끄고 둘만 남으면 나는?',
    ['품에 파고들어 어리광을 부려요', nightFeeling],
    ['눈을 맞추고 분위기를 이끌어요', nightThinking],
  ),
  ask(
    '한창 일하는데 연인에게 메시지가 왔어요',
    ['하트를 잔뜩 붙여 답해요', dayFeeling],
    ['용건만 짧게 답해요', dayThinking],
  ),
  ask(
    '둘이 걷는 밤 산책길에서 나는?',
    ['손을 꼭 잡고 속마음을 꺼내요', nightFeeling],
    ['장난스럽게 도발해요', nightThinking],
  ),
  ask(
    '낮에 처음 만난 사람이 말하는 나는?',
    ['잘 웃는 다정한 사람', dayFeeling],
    ['차분하고 시크한 사람', dayThinking],
  ),
  ask(
    '오늘은 밤에 만나는 데이트예요',
    ['분위기 좋은 곳을 미리 정해 둬요', nightPlanned],
    ['발길 닿는 대로 걸어요', nightSpontaneous],
  ),
  ask(
    '해야 할 일이 쌓인 오후',
    ['눈에 띄는 것부터 해요', daySpontaneous],
    ['순서를 정하고 하나씩 끝내요', dayPlanned],
  ),
  ask(
    '자정이 넘었는데 헤어지기 싫다면?',
    ['첫차 시간부터 확인해요', nightPlanned],
    ['다음 일은 다음에 생각해요', nightSpontaneous],
  ),
  ask(
    '점심 메뉴는 언제 정하나요?',
    ['배가 고파지면 그때 정해요', daySpontaneous],
    ['아침부터 이미 정해 뒀어요', dayPlanned],
  ),
  ask(
    '잠들기 전 나의 모습은?',
    ['내일 입을 옷까지 꺼내 둬요', nightPlanned],
    ['영상을 보다 스르르 잠들어요', nightSpontaneous],
  ),
  ask(
    '낮 약속에 나타나는 나는?',
    ['딱 맞춰 뛰어와요', daySpontaneous],
    ['늘 10분 먼저 와 있어요', dayPlanned],
  ),
];
