import type { CommunityRegionGroup } from '../../../src/core/api/records/community';

const group = (code: string, name: string, regions: string): CommunityRegionGroup => ({
  code,
  name,
  regions: regions.split(' ').map((region, index) => ({
    code: `${code}${String(index + 1).padStart(2, '0')}`,
    name: region,
  })),
});

/** Where people propose to meet. */
export const regions: readonly CommunityRegionGroup[] = [
  group(
    '11',
    '서울',
    '강남구 강동구 강북구 강서구 관악구 광진구 구로구 금천구 노원구 도봉구 동대문구 동작구 마포구 서대문구 서초구 성동구 성북구 송파구 양천구 영등포구 용산구 은평구 종로구 중구 중랑구',
  ),
  group(
    '41',
    '경기',
    '고양시 과천시 광명시 구리시 군포시 김포시 남양주시 부천시 성남시 수원시 안산시 안양시 용인시 의정부시 파주시 평택시 하남시 화성시',
  ),
  group('28', '인천', '계양구 남동구 미추홀구 부평구 서구 연수구 중구'),
  group('26', '부산', '금정구 남구 동래구 부산진구 사하구 수영구 연제구 해운대구'),
  group('27', '대구', '남구 달서구 동구 북구 수성구 중구'),
  group('30', '대전', '대덕구 동구 서구 유성구 중구'),
  group('29', '광주', '광산구 남구 동구 북구 서구'),
  group('50', '제주', '서귀포시 제주시'),
];
