import { create } from 'zustand';
import type { ResolutionType } from '../studioQuality';
import { RESOLUTION_TYPE_540P } from '../studioQuality';

interface PhoneCamera {
  isOpen: boolean;
  side: 'front' | 'back';
  isMuted: boolean;
  quality: ResolutionType;
}

export const closedCamera: PhoneCamera = {
  isOpen: false,
  side: 'front',
  isMuted: false,
  quality: RESOLUTION_TYPE_540P,
};

/** What the studio wants of the phone's camera, for the view that has it. */
export const usePhoneCamera = create<PhoneCamera>(() => closedCamera);
