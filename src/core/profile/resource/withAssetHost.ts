import type { ProfileResource } from '@/core/api/records/resource';

const mapValues = <Value>(record: Record<string, Value>, change: (value: Value) => Value) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

/** Makes the paths in a resource addresses below a host. */
export function withAssetHost<Resource extends ProfileResource>(
  resource: Resource,
  host: string,
): Resource {
  const below = (path: string) => (path.startsWith('/') ? host + path : path);
  const { personalityTest = {}, personalityTestDetail = {} } = resource;
  return {
    ...resource,
    personalityTest: mapValues(personalityTest, (test) => ({
      ...test,
      linkSelf: below(test.linkSelf),
      linkTarget: below(test.linkTarget),
      linkMarketing: below(test.linkMarketing),
      thumbnailPath: test.thumbnailPath && below(test.thumbnailPath),
    })),
    personalityTestDetail: mapValues(personalityTestDetail, (detail) => ({
      ...detail,
      imagePath: below(detail.imagePath),
      linkSelf: below(detail.linkSelf),
      linkTarget: below(detail.linkTarget),
    })),
  };
}
