import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { sleep } from '@/core/sleep';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { Divider } from '@/ui/components/Divider';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { SkeletonBar } from '@/ui/components/SkeletonBar';
import { StatusView } from '@/ui/components/StatusView';
import { Typography } from '@/ui/components/Typography';
import { Mascot } from '@/ui/illustrations/Mascot';
import { MirvoColor } from '@/ui/tokens/colors';

const ROWS = 1000;
const PAGE = 20;

const states = ['1000', 'pages', 'loading', 'error', 'empty'] as const;
type State = (typeof states)[number];

const firstRows = (count: number) => Array.from({ length: count }, (_, row) => row + 1);

type RowProps = { row: number; onMount: (change: 1 | -1) => void };

function Row({ row, onMount }: RowProps) {
  useEffect(() => {
    onMount(1);
    return () => onMount(-1);
  }, [onMount]);
  return (
    <View style={[styles.row, { minHeight: 52 + (row % 3) * 20 }]}>
      <Typography variant="body2Sb">{`친구 ${row}`}</Typography>
      <Typography variant="caption1M" color="black-op-40">
        最後にアプリを使った場所から、近くの友達をおすすめします
      </Typography>
    </View>
  );
}

const Skeleton = () => (
  <View style={styles.skeleton}>
    {firstRows(6).map((row) => (
      <SkeletonBar key={row} width="100%" height={52} borderRadius={8} />
    ))}
  </View>
);

export default function Lists() {
  const list = useRef<FlatList<number>>(null);
  const [state, setState] = useState<State>('1000');
  const [mounted, setMounted] = useState(0);
  const [count, setCount] = useState(PAGE);
  const [isFetching, setIsFetching] = useState(false);
  const [onMount] = useState(() => (change: 1 | -1) => setMounted((before) => before + change));

  const refresh = async () => {
    await sleep(1000);
    setCount(PAGE);
  };

  const fetchNextPage = async () => {
    setIsFetching(true);
    await sleep(1000);
    setCount((before) => before + PAGE);
    setIsFetching(false);
  };

  const rows = { '1000': ROWS, pages: count, loading: 0, error: 0, empty: 0 }[state];
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {states.map((name) => (
          <MirvoButton
            key={name}
            size="small"
            type={name === state ? 'contained' : 'outlined'}
            onPress={() => setState(name)}
          >
            {name}
          </MirvoButton>
        ))}
        <MirvoButton
          size="small"
          type="outlined"
          onPress={() => list.current?.scrollToIndex({ index: 699, animated: true })}
        >
          {'→ 700'}
        </MirvoButton>
      </View>
      <Typography variant="caption2R" style={styles.count}>
        {`mounted: ${mounted} of ${rows}`}
      </Typography>
      <BasicFlatList
        ref={list}
        query={{
          isPending: state === 'loading',
          isLoadingError: state === 'error',
          error: null,
          refetch: refresh,
          hasNextPage: state === 'pages' && count < 200,
          isFetchingNextPage: isFetching,
          fetchNextPage,
        }}
        data={firstRows(rows)}
        keyExtractor={(row) => String(row)}
        renderItem={({ item }) => <Row row={item} onMount={onMount} />}
        ItemSeparatorComponent={Divider}
        skeletonComponent={<Skeleton />}
        emptyComponent={
          <StatusView>
            <StatusView.Icon icon={<Mascot tone="grey" size={100} />} />
            <StatusView.Description text="아직 친구가 없어요" />
          </StatusView>
        }
        onRefresh={refresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: MirvoColor.White },
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 12 },
  count: { paddingHorizontal: 16, paddingBottom: 8 },
  row: { justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  skeleton: { gap: 12, padding: 16 },
});
