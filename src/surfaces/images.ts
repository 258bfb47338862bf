/** The application's own pictures. Components take them from their files in `src/assets/images`. */
export { default as Cat } from '@/assets/images/cat.jpeg';
export { default as ChatSubscribe } from '@/assets/images/chatSubscribe.png';
export { default as ProfileImg } from '@/assets/images/default_profile_img.png';
export { default as GemColorImg } from '@/assets/images/gemColorImg.png';
export { default as Thumbnail } from '@/assets/images/thumbnail.png';
export { default as filterGolden } from '@/assets/images/filter/img-filter-golden.png';
export { default as filterGray } from '@/assets/images/filter/img-filter-gray.png';
export { default as filterHaze } from '@/assets/images/filter/img-filter-haze.png';
export { default as filterHue } from '@/assets/images/filter/img-filter-hue.png';
export { default as filterIrina } from '@/assets/images/filter/img-filter-irina.png';
export { default as filterLeena } from '@/assets/images/filter/img-filter-leena.png';
export { default as filterLucy } from '@/assets/images/filter/img-filter-lucy.png';
export { default as filterMagicBule } from '@/assets/images/filter/img-filter-magicblue.png';
export { default as filterOriginal } from '@/assets/images/filter/img-filter-original.png';
export { default as filterSketch } from '@/assets/images/filter/img-filter-sketch.png';
export { default as filterWitening } from '@/assets/images/filter/img-filter-whitening.png';
