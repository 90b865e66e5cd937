/**
 * Loads the treatments that replace the default one as soon as the page wears one of them, so that a visitor of the
 * default look never pays for them. Resolves when the set that the page wears now can be painted.
 */
export async function followButtonSet(): Promise<void> {
  const root = document.documentElement;
  const dress = async () => {
    if ((root.dataset.zmBtn ?? "base") === "base") return;
    changes.disconnect();
    await import("./button-sets.css").catch(() => {}); // the default look serves as well
  };
  const changes = new MutationObserver(dress);
  changes.observe(root, { attributeFilter: ["data-zm-btn"] });
  await dress();
}
