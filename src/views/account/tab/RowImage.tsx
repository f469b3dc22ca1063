/** A picture in the place of a row's icon. */
export function RowImage({ name }: { name: string }) {
  return <img src={`/assets/images/${name}.svg`} width={22} height={22} alt="" />;
}
