/**
 * A record that one feature loads and shows. The feature states its shape in its own types,
 * which lie above the store, and gives it that type where it reads it.
 */
export type FeatureRecord = any;
