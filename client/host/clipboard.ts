/** Pages that did not come by https may use the old way only: the text of a field, on a tap of the player. */
export async function copyText(text: string): Promise<boolean> {
  if (!navigator.clipboard) return copyFromField(text);
  return navigator.clipboard.writeText(text).then(
    () => true,
    () => copyFromField(text),
  );
}

function copyFromField(text: string): boolean {
  const field = Object.assign(document.createElement('input'), { value: text, readOnly: true }); // no keyboard comes up
  field.style.cssText = 'position:fixed;top:0;opacity:0;font-size:16px'; // smaller ones make phones zoom
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}
