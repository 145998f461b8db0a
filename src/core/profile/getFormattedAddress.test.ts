import { getFormattedAddress } from './getFormattedAddress';

test.each([
  [['서울특별시', '강남구'], '서울 강남구'],
  [['세종특별자치시', '한솔동'], '세종특별자치시 한솔동'],
  [['경기도'], '경기'],
  [['', '강남구', '역삼동'], '강남구'],
  [[], ''],
  [undefined, ''],
])('the address %j reads %j', (words, address) => {
  expect(getFormattedAddress(words)).toBe(address);
});
