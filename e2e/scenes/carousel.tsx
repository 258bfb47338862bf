import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainApi } from '@/api/endpoints/MainApi';
import type { TopThumbnailItem } from '@/api/records/browse';
import { Carousel } from '@/components/carousel/Carousel';

export default function HomeCarousel() {
  const [items, setItems] = useState<TopThumbnailItem[]>([]);
  useEffect(() => {
    void MainApi.getTopThumbnail().then(({ topThumbnailList }) => setItems(topThumbnailList));
  }, []);
  return (
    <View style={styles.page}>
      <Carousel carouselData={items} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
});
