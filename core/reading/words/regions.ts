/*
 * Turns a table of regions into lookups that tell which regions a text names and whether it names
 * nothing else. When the module loads, each name in the table becomes a row of its own in NAMED;
 * ALONE keeps the rows whose name needs no town before it, and byName files both lists by key. A
 * text that is looked up goes through the same key functions as the table, or the two would not
 * meet. The steps run once, from top to bottom, because each reads constants declared above it.
 */
import { PROVINCES } from "../patterns/th";
import { townKey } from "./town-name";

/**
 * What people write behind their town, by the code of its country: all names of a region, and behind "@" a town in its middle,
 * by which its other towns are known; behind "~" stands the town that it lies around. A name with a star says something else as well, or is a town itself: it counts as a region only
 * behind one, or where nothing but a place can stand.
 */
// biome-ignore format: one row a country
const REGIONS: Record<string, string> = {
  US: "Alabama/AL/Ala*@Birmingham|Alaska/AK@Anchorage|Arizona/AZ/Ariz*@Phoenix|Arkansas/AR/Ark*@Little Rock|California/CA/Calif*@Los Angeles|Southern California/SoCal*~Los Angeles|Northern California~Sacramento|Colorado/CO/Colo*@Denver|Connecticut/CT/Conn*@Hartford|Delaware/DE/Del*@Wilmington|District of Columbia/DC@Washington|Florida/FL/Fla*@Orlando|Georgia/GA@Atlanta|Hawaii/HI@Honolulu|Idaho/ID@Boise|Illinois/IL/Ill*@Chicago|Indiana/IN/Ind*@Indianapolis|Iowa/IA@Des Moines|Kansas/KS/Kan*@Wichita|Kentucky/KY@Louisville|Louisiana/LA@New Orleans|Maine/ME@Bangor|Maryland/MD@Baltimore|Massachusetts/MA/Mass*@Boston|Michigan/MI/Mich*@Detroit|Minnesota/MN/Minn*@Minneapolis|Mississippi/MS/Miss*@Jackson|Missouri/MO@St. Louis|Montana/MT/Mont*@Billings|Nebraska/NE/Neb*@Omaha|Nevada/NV/Nev*@Las Vegas|New Hampshire/NH@Nashua|New Jersey/NJ@Jersey City|New Mexico/NM@Albuquerque|New York/NY/New York State@New York City|Long Island~Hempstead|North Carolina/NC@Charlotte|North Dakota/ND@Fargo|Ohio/OH@Cleveland|Oklahoma/OK/Okla*@Oklahoma City|Oregon/OR/Ore*@Eugene|Pennsylvania/PA/Penn*@Philadelphia|Rhode Island/RI@Providence|South Carolina/SC@Charleston|South Dakota/SD@Sioux Falls|Tennessee/TN/Tenn*@Nashville|Texas/TX/Tex*@Dallas|Utah/UT@Salt Lake City|Vermont/VT@Burlington|Virginia/VA@Virginia Beach|Washington/WA/Wash*/Washington State@Seattle|West Virginia/WV@Huntington|Wisconsin/WI/Wis*@Milwaukee|Wyoming/WY@Cheyenne|Puerto Rico/PR",
  CA: "Ontario/ON/Ont*@Toronto|Quebec/QC/PQ@Montreal|British Columbia/BC@Vancouver|Alberta/AB/Alta*@Calgary|Manitoba/MB@Winnipeg|Saskatchewan/SK/Sask*@Saskatoon|Nova Scotia/NS@Halifax|New Brunswick/NB@Moncton|Newfoundland/NL/Newfoundland and Labrador@Corner Brook|Prince Edward Island/PEI/PE@Charlottetown|Yukon/YT@Whitehorse|Northwest Territories/NT@Yellowknife|Nunavut/NU@Iqaluit",
  AU: "New South Wales/NSW@Sydney|Victoria*/VIC@Melbourne|Queensland/QLD@Brisbane|Western Australia/WA@Perth|South Australia/SA@Adelaide|Tasmania/TAS@Hobart|Northern Territory/NT@Darwin|Australian Capital Territory/ACT@Canberra",
  NZ: "North Island~Auckland|South Island~Christchurch|Northland@Whangarei|Waikato@Hamilton|Bay of Plenty@Tauranga|Gisborne*/East Cape*@Gisborne|Hawke's Bay/Hawkes Bay@Napier|Taranaki@New Plymouth|Manawatu/Manawatu-Whanganui@Palmerston North|Wairarapa~Masterton|Kapiti Coast/Kapiti~Paraparaumu|Tasman*@Nelson|Marlborough*@Blenheim|West Coast*@Greymouth|Canterbury*@Christchurch|Otago@Dunedin|Southland@Invercargill",
  IE: "Carlow*|Cavan*|Clare*~Ennis|Cork*/West Cork*|Donegal*~Letterkenny|Dublin*|Galway*/Connemara*|Kerry*~Tralee|Kildare*~Naas|Kilkenny*|Laois*~Portlaoise|Leitrim*~Carrick-on-Shannon|Limerick*|Longford*|Louth*~Drogheda|Mayo*~Castlebar|Meath*~Navan|Monaghan*|Offaly*~Tullamore|Roscommon*|Sligo*|Tipperary*~Clonmel|Waterford*|Westmeath*~Mullingar|Wexford*|Wicklow*|Munster*~Cork|Leinster*~Dublin|Connacht*/Connaught*~Galway",
  GB: "England@Birmingham|Scotland@Edinburgh|Wales/Cymru@Cardiff|South Wales~Cardiff|North Wales~Wrexham|Mid Wales~Newtown|West Wales~Carmarthen|Northern Ireland/Ulster*/N. Ireland@Belfast|Avon*~Bristol|Bedfordshire/Beds*~Bedford|Berkshire/Berks*~Slough|Buckinghamshire/Bucks*~Aylesbury|Cambridgeshire/Cambs*~Cambridge|Huntingdonshire~Huntingdon|Cheshire~Chester|Cleveland*/Teesside~Middlesbrough|Cornwall~Truro|Cumbria/Westmorland*~Carlisle|Derbyshire~Derby|Devon~Exeter|Dorset~Dorchester|Durham~Durham|East Anglia~Norwich|East Sussex~Lewes|East Yorkshire/East Riding of Yorkshire/East Riding/E. Yorks*/East Yorks/Humberside~Beverley|Essex~Chelmsford|Gloucestershire/Glos*~Gloucester|Greater London/Middlesex/Middx*~London|Greater Manchester/Gtr Manchester~Manchester|Hampshire/Hants*~Winchester|Herefordshire~Hereford|Hertfordshire/Herts*~Hertford|Isle of Wight/IOW~Ryde|Kent~Maidstone|Lancashire/Lancs*~Preston|Leicestershire/Leics*~Leicester|Lincolnshire/Lincs*/North Lincolnshire/North East Lincolnshire~Lincoln|Merseyside/Wirral*~Liverpool|Norfolk~Norwich|North Yorkshire/N. Yorks*/North Yorks~Northallerton|Northamptonshire/Northants*~Northampton|Northumberland~Morpeth|Nottinghamshire/Notts*~Nottingham|Oxfordshire/Oxon*~Oxford|Rutland~Oakham|Shropshire/Salop*~Shrewsbury|Somerset/North Somerset~Taunton|South Gloucestershire~Bristol|South Yorkshire/S. Yorks*/South Yorks~Sheffield|Staffordshire/Staffs*~Stafford|Suffolk~Ipswich|Surrey~Guildford|Sussex/West Sussex~Chichester|Tyne and Wear/Tyne & Wear/Tyneside~Newcastle upon Tyne|Warwickshire/Warks*~Warwick|West Midlands/Midlands*~Birmingham|East Midlands~Nottingham|West Yorkshire/Yorkshire/Yorks*/W. Yorks*/West Yorks~Leeds|Wiltshire/Wilts*~Trowbridge|Worcestershire/Worcs*~Worcester|Aberdeenshire~Aberdeen|Angus*~Forfar|Argyll/Argyll and Bute/Argyllshire~Oban|Ayrshire/North Ayrshire/South Ayrshire/East Ayrshire~Ayr|Banffshire/Moray*/Morayshire~Elgin|Caithness/Sutherland*~Wick|Clackmannanshire~Alloa|Dumfriesshire/Dumfries and Galloway/Dumfries & Galloway~Dumfries|Dunbartonshire/East Dunbartonshire/West Dunbartonshire~Dumbarton|Fife~Kirkcaldy|Highland*/Highlands*/Scottish Highlands/Inverness-shire~Inverness|Inverclyde~Greenock|Isle of Skye~Portree|Lanarkshire/North Lanarkshire/South Lanarkshire~Hamilton|Midlothian/East Lothian/West Lothian/Lothian~Edinburgh|Orkney~Kirkwall|Perthshire/Perth and Kinross/Perth & Kinross~Perth|Renfrewshire/East Renfrewshire~Paisley|Scottish Borders/Borders*~Galashiels|Shetland~Lerwick|Stirlingshire~Stirling|Outer Hebrides/Western Isles/Isle of Lewis~Stornoway|Anglesey/Isle of Anglesey/Ynys Mon~Holyhead|Carmarthenshire/Dyfed~Carmarthen|Ceredigion~Aberystwyth|Clwyd/Conwy*/Denbighshire~Rhyl|Flintshire~Flint|Glamorgan/Mid Glamorgan/South Glamorgan/West Glamorgan/Vale of Glamorgan/Rhondda Cynon Taf~Bridgend|Gwent/Monmouthshire/Torfaen~Cwmbran|Gwynedd~Caernarfon|Pembrokeshire~Haverfordwest|Powys~Newtown|Antrim~Ballymena|Armagh|Down*~Bangor|Fermanagh~Enniskillen|Londonderry*/Derry*~Londonderry|Tyrone~Omagh",
  DE: "Baden-Württemberg/BaWü*/BW@Stuttgart|Bayern/Bavaria/BY@München|Oberbayern/Upper Bavaria~München|Niederbayern/Lower Bavaria~Landshut|Oberpfalz~Regensburg|Franken*/Mittelfranken/Oberfranken/Franconia~Nürnberg|Unterfranken~Würzburg|Schwaben*/Allgäu~Kempten|Chiemsee/Tegernsee~Rosenheim|Schwarzwald/Black Forest~Freiburg|Bodensee~Friedrichshafen|Ruhrgebiet~Essen|Brandenburg@Potsdam|Hessen/Hesse/HE@Frankfurt am Main|Mecklenburg-Vorpommern/MV@Schwerin|Niedersachsen/Lower Saxony/NDS@Hannover|Nordrhein-Westfalen/NRW/NW/North Rhine-Westphalia@Düsseldorf|Ostfriesland~Emden|Rheinland-Pfalz/RLP/Rhineland-Palatinate@Mainz|Pfalz*~Kaiserslautern|Saarland/SL@Saarbrücken|Sachsen/Saxony/SN@Dresden|Sachsen-Anhalt/Saxony-Anhalt/ST@Magdeburg|Schleswig-Holstein/SH@Kiel|Thüringen/Thuringia/TH@Erfurt",
  AT: "Bodensee~Bregenz|Donautal/Attersee~Linz|Salzkammergut/Ennstal~Bad Ischl|Inntal/Zillertal~Schwaz|Wörthersee~Klagenfurt|Burgenland@Eisenstadt|Kärnten/Carinthia@Klagenfurt|Niederösterreich/Lower Austria/NÖ@Sankt Pölten|Oberösterreich/Upper Austria/OÖ@Linz|Salzburger Land~Salzburg|Steiermark/Styria/Stmk*@Graz|Tirol/Tyrol@Innsbruck|Vorarlberg/Vlbg*@Bregenz",
  CH: "Bodensee~Kreuzlingen|Zürichsee~Zürich|Engadin~Sankt Moritz|Aargau/AG@Aarau|Appenzell/AI/AR/Appenzell Ausserrhoden/Appenzell Innerrhoden@Herisau|Basel-Stadt/BS@Basel|Baselland/Basel-Landschaft/BL@Liestal|BE@Bern|Berner Oberland~Thun|Fribourg*/FR@Fribourg|GE@Genf|GL@Glarus|Graubünden/Grisons/GR@Chur|Jura/JU@Delémont|LU@Luzern|NE@Neuchâtel|Nidwalden/NW@Stans|Obwalden/OW@Sarnen|Schaffhausen*/SH@Schaffhausen|Schwyz*/SZ@Schwyz|Solothurn*/SO@Solothurn|SG@Sankt Gallen|Tessin/Ticino/TI@Lugano|Thurgau/TG@Frauenfeld|UR@Altdorf|Waadt/Vaud/VD@Lausanne|Wallis/Valais/VS@Sion|ZG@Zug|ZH@Zürich",
  IT: "Südtirol/South Tyrol~Bozen",
  TH: PROVINCES.join("|"),
};

/** "MA", "NSW" */
const CODE = /^\p{Lu}{2,3}$/u;

/**
 * What a lookup hands out. One region has as many of these objects as it has names in the table,
 * so two that mean the same region agree in name and country but need not be the same object.
 */
export interface Region {
  /**
   * The first name of its entry without the star, whichever name was looked up: "NSW" leads to
   * "New South Wales". Where the entry opens with a code, as "BE@Bern" does, the code is the name.
   */
  name: string;
  /** As a code, "GB". */
  country: string;
  /** A town in its middle. */
  middle: string;
  /** It is no state or province, but what lies around that town. */
  isAround: boolean;
}

/**
 * One row for each way to write a region. The two extra fields serve to build the lookups; callers
 * see the rows as plain Region.
 */
interface NamedRegion extends Region {
  /**
   * This row's own spelling, without the star but with its dots: "N. Yorks". keyOf takes the dots
   * out later.
   */
  written: string;
  /**
   * The name had a star, so it does not count as a region when it stands alone. regionsNamed still
   * finds it.
   */
  isOther: boolean;
}

/**
 * Rows keep the order of the table, and all rows of one region stand next to each other. regionsOf
 * relies on that: it takes a row only if its name differs from the row before, so sorting or
 * mixing the rows would make it return regions twice. The Thai provinces pass through the same
 * splitting, so their strings have to follow the signs of the table.
 */
const NAMED: readonly NamedRegion[] = Object.entries(REGIONS).flatMap(([country, regions]) =>
  regions.split("|").flatMap((region) => {
    const [names = "", middle = ""] = region.split(/[@~]/);
    // The first name stands for the whole region, so the order within an entry matters: "Alabama"
    // is the name, "AL" and "Ala*" are other ways to write it.
    const [name = "", ...others] = names.split("/");
    const known = { name: name.replace("*", ""), country, isAround: !region.includes("@") };
    return [name, ...others].map((one) => {
      // The star is a mark of the table and must not get into a key, or no text would match it.
      // Whether there was one is read off by comparing the name before and after.
      const written = one.replace("*", "");
      return { ...known, middle: middle || known.name, written, isOther: one !== written };
    });
  }),
);

/** "D.C.", "N.S.W.", "W. Yorks" */
function keyOf(written: string): string {
  // Dots go first, so that "D.C." becomes "DC" and passes as a code. "W. Yorks" becomes "W Yorks",
  // which is none, and goes on to townKey.
  const name = written.replaceAll(".", "");
  return CODE.test(name) ? name : townKey(name);
}
/** "County Durham", "Co. Mayo", "Kanton Uri" */
const KIND = /^(?:Co\.?|County|Kanton|Canton of|Province of|State of) (?=\p{Lu})/u;

/** People write these codes without a town too, and in small letters. */
const CODE_ALONE = /^(?:NSW|QLD|VIC|NRW)$/;

/**
 * Of "Massachusetts/MA/Mass*" only the first stays: "MA" is a code and "Mass" has a star. "NSW",
 * "QLD", "VIC" and "NRW" are let through although they are codes. "Victoria" has a star and drops
 * out, which is why isState in places.ts names it itself.
 */
const ALONE = NAMED.filter(({ written, isOther }) => !isOther && (!CODE.test(written) || CODE_ALONE.test(written)));
/**
 * isCity asks this set before it looks into the long list of towns, so a name without a star is
 * refused there as a town unless the patterns list it as one. A region that shares its name with a
 * town needs the star for that reason. isCity also passes a text that has been through townKey
 * already, so a second pass must not change it.
 */
const namesAlone = new Set(ALONE.map(({ written }) => townKey(written)));

/**
 * A key can belong to several countries: "WA" holds Washington and Western Australia, "Bodensee"
 * one region each for DE, AT and CH. They stand in the order in which they were learned, and
 * choosing among them is left to the caller.
 */
const byName = new Map<string, Region[]>();
/**
 * Most names that can stand alone are learned twice under one key, by both loops below; the Set
 * keeps such a row once. It compares objects, so two spellings of one region that end in the same
 * key both stay.
 */
const learn = (key: string, region: Region) => byName.set(key, [...new Set([...(byName.get(key) ?? []), region])]);
// Files the four codes of CODE_ALONE under townKey as well. A text like "nsw" is no code to keyOf,
// which wants capitals, and is looked up by townKey; the second loop alone would file "NSW" just
// as it is written. Going first also puts names that can stand alone ahead of starred ones that
// share their townKey.
for (const region of ALONE) learn(townKey(region.written), region);
for (const region of NAMED) learn(keyOf(region.written), region);

/** The regions of that name, in all countries: "WA" lies in two. */
export const regionsNamed = (text: string): readonly Region[] => byName.get(keyOf(text.replace(KIND, ""))) ?? [];

/** Whether a text says nothing else than a region, whatever it stands in and however it is written. */
export const isRegionAlone = (text: string): boolean =>
  namesAlone.has(townKey(text)) || (KIND.test(text) && regionsNamed(text).length > 0);

/** Each once. */
export const regionsOf = (country: string): readonly Region[] =>
  NAMED.filter((region, at) => region.country === country && region.name !== NAMED[at - 1]?.name);
