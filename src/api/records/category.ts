export interface CategoryTag {
  idx: number;
  name: string;
}

export interface CategoryInfo {
  idx: number;
  name: string;
  /** The category's name in links. */
  pathName: string;
  imageUrl: string;
  /** The cover of an entry on the home screen, where it goes before `imageUrl`. */
  imgUrl?: string;
  /** Viewers of its live streams now. */
  totalViewer: number;
  categoryTagList: CategoryTag[];
}

export interface CategoryDetail extends CategoryInfo {
  isCategoryFollow: boolean;
  totalFollowers: number;
  totalStreaming: number;
  /** The category is an application that can be downloaded. */
  isShowAppDownload: boolean;
  iosDownloadUrl: string;
  aosDownloadUrl: string;
}
