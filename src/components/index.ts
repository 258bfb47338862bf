/**
 * For screens alone, like `library`, which has dialogs, titles and what stands for missing content. Whatever screens
 * are made of imports from the file that defines it.
 */
export * from './layout';
