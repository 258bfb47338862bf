/** A place or a thing that a picture of the category shows; streams and videos of the category take it over. */
export type Scene =
  | 'sofa'
  | 'stage'
  | 'kitchen'
  | 'easel'
  | 'forest'
  | 'field'
  | 'lanterns'
  | 'highway'
  | 'hexagons'
  | 'cottage'
  | 'neon'
  | 'islands'
  | 'cards'
  | 'yoga'
  | 'street'
  | 'pets'
  | 'desk'
  | 'pottery'
  | 'dance'
  | 'garden'
  | 'globe'
  | 'arcade'
  | 'space'
  | 'dice'
  | 'lottery'
  | 'wardrobe';

export interface CategorySeed {
  idx: number;
  name: string;
  pathName: string;
  tags: string[];
  scene: Scene;
  /** Sky or background, main thing, accent. */
  colours: [string, string, string];
  followers: number;
  /** The regions that may see the category's streams and videos; all regions when it is missing. */
  regions?: string[];
  /** The category is a game with an application of its own. */
  hasApplication?: boolean;
}

export const categorySeeds: CategorySeed[] = [
  {
    idx: 1,
    name: 'Talk & Hangouts',
    pathName: 'talk',
    tags: ['Chatty', 'Cosy', 'Advice'],
    scene: 'sofa',
    colours: ['#3b2f63', '#f2a65a', '#ffd9a0'],
    followers: 18420,
  },
  {
    idx: 2,
    name: 'Music',
    pathName: 'music',
    tags: ['Live set', 'Requests', 'Covers'],
    scene: 'stage',
    colours: ['#1b1340', '#e0457b', '#ffd166'],
    followers: 25310,
  },
  {
    idx: 3,
    name: 'Cooking',
    pathName: 'cooking',
    tags: ['Recipes', 'Street food', 'Cosy'],
    scene: 'kitchen',
    colours: ['#f6d7a7', '#d1495b', '#2f6f4e'],
    followers: 21780,
  },
  {
    idx: 4,
    name: 'Art & Illustration',
    pathName: 'art',
    tags: ['Painting', 'Sketching', 'Requests'],
    scene: 'easel',
    colours: ['#f3e9dc', '#5f6caf', '#f08a5d'],
    followers: 14950,
  },
  {
    idx: 5,
    name: 'Outdoors',
    pathName: 'outdoors',
    tags: ['Hiking', 'Camping', 'Relaxing'],
    scene: 'forest',
    colours: ['#9fd3c7', '#2d6a4f', '#ffb703'],
    followers: 9860,
  },
  {
    idx: 6,
    name: 'Sports',
    pathName: 'sports',
    tags: ['Watch along', 'Training', 'Competition'],
    scene: 'field',
    colours: ['#7cc6fe', '#3a9d5d', '#ffffff'],
    followers: 16240,
  },
  {
    idx: 7,
    name: 'Lanternfall',
    pathName: 'lanternfall',
    tags: ['Adventure', 'Story', 'First playthrough'],
    scene: 'lanterns',
    colours: ['#16213e', '#f9a03f', '#7b4fa3'],
    followers: 32190,
    hasApplication: true,
  },
  {
    idx: 8,
    name: 'Driftline',
    pathName: 'driftline',
    tags: ['Racing', 'Competition', 'Co-op'],
    scene: 'highway',
    colours: ['#ff7e67', '#22223b', '#ffe066'],
    followers: 19870,
  },
  {
    idx: 9,
    name: 'Hexhaven',
    pathName: 'hexhaven',
    tags: ['Strategy', 'Ranked', 'Learning'],
    scene: 'hexagons',
    colours: ['#264653', '#2a9d8f', '#e9c46a'],
    followers: 12030,
  },
  {
    idx: 10,
    name: 'Moss & Mortar',
    pathName: 'moss-and-mortar',
    tags: ['Building', 'Cosy', 'Co-op'],
    scene: 'cottage',
    colours: ['#bde0fe', '#6a994e', '#bc6c25'],
    followers: 17550,
  },
  {
    idx: 11,
    name: 'Neon Courier',
    pathName: 'neon-courier',
    tags: ['Action', 'Speedrun', 'Ranked'],
    scene: 'neon',
    colours: ['#0d0221', '#ff2a6d', '#05d9e8'],
    followers: 20480,
  },
  {
    idx: 12,
    name: 'Skyward Isles',
    pathName: 'skyward-isles',
    tags: ['Sandbox', 'Adventure', 'Co-op'],
    scene: 'islands',
    colours: ['#87c9f5', '#5b8e7d', '#f4a259'],
    followers: 28640,
    hasApplication: true,
  },
  {
    idx: 13,
    name: 'Paper Dragons',
    pathName: 'paper-dragons',
    tags: ['Card game', 'Strategy', 'Ranked'],
    scene: 'cards',
    colours: ['#7f1d1d', '#f5e6ca', '#d4a017'],
    followers: 8930,
  },
  {
    idx: 14,
    name: 'Fitness & Yoga',
    pathName: 'fitness',
    tags: ['Training', 'Relaxing', 'Beginners'],
    scene: 'yoga',
    colours: ['#ffd6ba', '#6d597a', '#e56b6f'],
    followers: 7410,
  },
  {
    idx: 15,
    name: 'Travel & Street Life',
    pathName: 'travel',
    tags: ['Walking', 'Street food', 'City'],
    scene: 'street',
    colours: ['#2b2d42', '#ef8354', '#ffd29d'],
    followers: 15120,
  },
  {
    idx: 16,
    name: 'Pets & Animals',
    pathName: 'pets',
    tags: ['Dogs', 'Cats', 'Relaxing'],
    scene: 'pets',
    colours: ['#cdeac0', '#c08552', '#fff3e0'],
    followers: 22860,
  },
  {
    idx: 17,
    name: 'Study Together',
    pathName: 'study',
    tags: ['Focus', 'Quiet', 'Pomodoro'],
    scene: 'desk',
    colours: ['#23395b', '#f7c59f', '#8ecae6'],
    followers: 11370,
  },
  {
    idx: 18,
    name: 'Handcraft & Makers',
    pathName: 'handcraft',
    tags: ['Pottery', 'Woodwork', 'Relaxing'],
    scene: 'pottery',
    colours: ['#e6ccb2', '#9c6644', '#457b9d'],
    followers: 6980,
  },
  {
    idx: 19,
    name: 'Dance',
    pathName: 'dance',
    tags: ['Choreography', 'Practice', 'Covers'],
    scene: 'dance',
    colours: ['#5a189a', '#ff9e00', '#ff6d9c'],
    followers: 13640,
  },
  {
    idx: 20,
    name: 'Gardening',
    pathName: 'gardening',
    tags: ['Plants', 'Relaxing', 'Beginners'],
    scene: 'garden',
    colours: ['#d8f3dc', '#40916c', '#ffadad'],
    followers: 5230,
  },
  {
    idx: 21,
    name: 'Language Exchange',
    pathName: 'languages',
    tags: ['Learning', 'Chatty', 'Beginners'],
    scene: 'globe',
    colours: ['#48cae4', '#f1faee', '#e63946'],
    followers: 4710,
  },
  {
    idx: 22,
    name: 'Retro Corner',
    pathName: 'retro',
    tags: ['Classics', 'Speedrun', 'Cosy'],
    scene: 'arcade',
    colours: ['#2d1e2f', '#7bd389', '#f8c630'],
    followers: 10180,
  },
  {
    idx: 23,
    name: 'Science & Space',
    pathName: 'science',
    tags: ['Stargazing', 'Experiments', 'Learning'],
    scene: 'space',
    colours: ['#0b132b', '#5bc0be', '#f7f7ff'],
    followers: 9040,
  },
  {
    idx: 24,
    name: 'Board Games',
    pathName: 'board-games',
    tags: ['Strategy', 'Co-op', 'Cosy'],
    scene: 'dice',
    colours: ['#386641', '#f2e8cf', '#bc4749'],
    followers: 6350,
  },
  {
    idx: 25,
    name: 'Lucky Draw',
    pathName: 'lucky-draw',
    tags: ['Prizes', 'Live draw'],
    scene: 'lottery',
    colours: ['#b5179e', '#ffd60a', '#f72585'],
    followers: 2140,
    regions: ['GC'],
  },
  {
    idx: 26,
    name: 'Fashion & Beauty',
    pathName: 'fashion',
    tags: ['Styling', 'Chatty', 'Advice'],
    scene: 'wardrobe',
    colours: ['#ffc8dd', '#6d6875', '#bde0fe'],
    followers: 8870,
  },
];
