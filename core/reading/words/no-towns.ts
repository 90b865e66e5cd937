/** What a browser takes in place of the whole list, which no page may wait for: it knows only the towns of the patterns. */
export default { towns: "", countries: "", sites: "", regions: "" };
