/** One drawing of the icon set: a list of SVG elements with their attributes. */
declare module "icons/*" {
  const drawing: [string, Record<string, string>][];
  export default drawing;
}
