import { create } from 'zustand';
import { CountryCodes } from './CountryCodes';

interface FormEntry {
  value: string;
  inputType: string;
  editable: boolean;
}

const toEntry = (value = ''): FormEntry => ({ value, inputType: 'default', editable: true });

const start = {
  form: {
    email: toEntry(),
    mobile: toEntry(),
    password: toEntry(),
    mobileCountryCode: toEntry(CountryCodes.find(({ code }) => code === 'KR')?.dialCode),
  },
  authType: '',
  formType: 'email' as 'email' | 'mobile',
  socialToken: '',
  submitDisabled: true,
  /** Which of the three rules the password keeps. */
  passwordRules: [false, false, false],
  /** The address or the number was proven to be the member's. */
  verified: false,
};

type AuthForm = typeof start;

interface BoundState extends AuthForm {
  setForm: (name: keyof AuthForm['form'], entry: Partial<FormEntry>) => void;
  setAuthType: (authType: string) => void;
  setFormType: (formType: AuthForm['formType']) => void;
  setSocialToken: (socialToken: string) => void;
  setSubmitDisabled: (submitDisabled: boolean) => void;
  setPasswordRules: (passwordRules: boolean[]) => void;
  setVerified: (verified: boolean) => void;
}

/** The form of an account with an address or a telephone number. */
export const useBoundStore = create<BoundState>()((set) => ({
  ...start,
  setForm: (name, entry) => set(({ form }) => ({ form: { ...form, [name]: { ...form[name], ...entry } } })),
  setAuthType: (authType) => set({ authType }),
  setFormType: (formType) => set({ formType }),
  setSocialToken: (socialToken) => set({ socialToken }),
  setSubmitDisabled: (submitDisabled) => set({ submitDisabled }),
  setPasswordRules: (passwordRules) => set({ passwordRules }),
  setVerified: (verified) => set({ verified }),
}));
