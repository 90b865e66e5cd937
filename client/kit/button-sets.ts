/**
 * Loads the treatments that replace the default one as soon as the page wears one of them, so that a visitor of the
 * default look never pays for them.
 */
export function followButtonSet(): void {
  const root = document.documentElement;
  const dress = () => {
    if ((root.dataset.zmBtn ?? "base") === "base") return;
    changes.disconnect();
    void import("./button-sets.css");
  };
  const changes = new MutationObserver(dress);
  changes.observe(root, { attributeFilter: ["data-zm-btn"] });
  dress();
}
