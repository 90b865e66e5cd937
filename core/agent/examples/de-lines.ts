// Lines of whole conversations, trade by trade and mood by mood. "{one/other}" stands for a line with each of them.
export const germanLines = {
  answer: `{Güterzüge/Reisebus/Paketdienst}, meistens {nachts/Langstrecke}, {Kassel Hamburg/Wien Graz} {und zurück/und heim} |
    bei mir ist {nie/noch nie} {etwas beschädigt worden/was weggekommen/jemand gestürzt} | {Aufsicht/Führungen/Kasse} im {Museum/Zoo/Theater}, und ich erkläre {den Leuten gern die Bilder/alles} |
    wir hatten {Schweine/Kühe/einen Laden}, {achthundert Stück/zwanzig Tische}, und ich hab {die Bücher gemacht/gekocht für alle} | {späti/kiosk/imbiss} bei {meim onkel/meinen Eltern}, {kasse und regale/grill und spülen} |
    {Linie drei/Stapler/Kasse zwei} und {Schulbus/Lager/Info}, {Frühschicht/im Wechsel} | {Wismut/Opel/Quelle}, {unter Tage/am Band/im Versand}, bis die dichtgemacht haben |
    {Dipl. Pflegefachfrau HF/MPA/Kauffrau EFZ}, {Chirurgie/Hausarztpraxis/Verkauf}, {80%/Vollzeit} | {KISIM/Orbis/Medistar}, {Perfusor/EKG/Ultraschall}, {VAC/Excel} |
    hab ne {checkliste/Tabelle/Anleitung} gemacht, seither {vergisst niemand mehr was/läuft's/fragt keiner mehr} |
    {kein Kind/kein Gast/keine Lieferung} zu spät {gekommen/gewesen}, {fast keins/das war mir wichtig} |
    {Oberkellner/Rezeptionist/Hausdame} im {Vier-Sterne-Haus/Gasthof/Wellnesshotel}, {siebzig Plätze/im Winter immer voll/vierzig Betten} |
    {die Gäst/die Leit} {kommen jedes Jahr wieder/fragen nach mir/san zfriedn} | {mit die Lehrbuam/mit der Chefin/mit'm Koch} san ma {neun/sechs/vier} |
    ich {putzen/waschen/kochen} {Zimmer und Büro/Wäsche für Hotel/für vierzig Kinder}, {alles muss sauber/mit Plan/jeden Tag} |
    in {Syrien/der Ukraine/Polen} ich war {Lehrerin/Krankenschwester/Ingenieur}, {sechs Jahre/bis zum Krieg} | {Maschine für Boden/Wagen/Staubsauger}, {und Wagen/und Desinfektion/und Leiter} |
    seit der {Lehr/Lehre/Schule}, also {fünfundneunzig/zweitausendeins} | {Instagram/TikTok/den Newsletter} {betreut/gemacht}, {doppelt so viele Follower/drei Posts die Woche} |
    {Tor auf/Tiere füttern/Regale zählen}, {Tor zu/ausmisten/nachbestellen}, {jeden Morgen/so was halt} |
    {MAG/Autogen/E-Hand}, {WIG/Löten/E-Hand}, {nur zur Not/das auch/bisschen} |
    {Heizungsbauer/Fahrradmechaniker/Elektriker} {Kundendienst/offiziell heißt das anders/im Notdienst} {halt/eben}, ich {fahr raus wenn's irgendwo kalt ist/mach die Räder wieder flott} |
    da muss {keiner/niemand} mehr {zweimal fahren/doppelt schreiben/suchen/fragen} | {Doctolib/Turbomed/BMD} und {Excel/Blut abnehmen/Terminplanung}, {falls das zählt/natürlich/und halt Telefon} |
    {Werft/Bergwerk/Stahlwerk}. {Zweitausendelf bis Oktober/Zwanzig Jahre/Bis die zugemacht haben}, dann war Schluss. |
    {Schiffbauer/Dreher/Bäcker}, {Neptunwerft/im Kombinat/bei meinem Vater}, {noch zu Ostzeiten/siebenundachtzig bis neunundachtzig} |
    dazwischen {alles Mögliche/Holland und Norwegen/Zeitarbeit}, {Montage/mal zwei Jahre nix/immer woanders} |
    {hier/da} steht {gültig bis März siebenundzwanzig/Prüfung 2014/neunhundertsechs} {na guck/auf dem Schein} |
    {Balayage/Strähnen/Locken}, {weil ich selber welche hab/das kann ich gut/das mögen die Kundinnen} | ich {schneide/tu/mach} {halt gern Haare/viel Farbe/meistens waschen} |
    ich {bin seit August fertig/hab im Sommer ausgelernt/bin jetzt Gesellin}, {nicht mehr Lernende/mit EFZ} |
    {i hob/i bin/mir ham} {im Gasthaus g'arbeitet/dreißig Jahr beim Lagerhaus/zu dritt die Kuchl g'macht} | {ich han/mir händ} {im Spital gschaffet/zwölf Jahr verchauft/s Lager gmacht} |
    {die wartezeit/der Abschluss/das telefon} {war immer so drei wochen/hat ständig geklingelt} und {letztes jahr war's eine/jetzt steht es still} |
    {mit Chef/mit ihm/mit mir} {fünf/sechs/drei} {zusammen/halt} | ich hab gesagt {lass uns das gleich machen/wir schreiben das auf} {wenn die Leute da stehen/dann weiß es jeder} |
    {Friseurin/Maler/Fliesenleger/Metzger} {bin ich/von Beruf/gelernt}, {seit zwölf Jahren/bei meinem Onkel/mit Meisterbrief} |
    ich {schneide/färbe/föhne} {Haare/hauptsächlich Damen/und berate}, {samstags auch Hochzeiten/im Salon in der Altstadt} |
    {Dachdecker/Maurer/Zimmermann/Gerüstbauer}, {immer auf Montage/eigene Kolonne/im Sommer zwölf Stunden} |
    {Lkw/Sattelzug/Sprinter/Linienbus} fahr ich, {nachts meistens/Nahverkehr/seit achtundneunzig} |
    {neunzig/achtzig/hundertfünfzig} {Stopps/Pakete/Lieferungen} am Tag, {vor Weihnachten mehr/wenn kein Stau ist} |
    {Altenpflegerin/Pflegehelfer/Krankenschwester} {auf der Inneren/im Heim/ambulant}, {Früh und Spät/nur Nächte/siebzig Prozent} |
    ich {wasche/lagere/füttere} die {Bewohner/Leute} und {schreib alles auf/stell die Tabletten/rede mit den Angehörigen} |
    {Erzieherin/Kinderpflegerin/Tagesmutter}, {Krippe/Vorschulkinder/fünf Kinder bei mir zu Hause} |
    {Verkäuferin/Kassiererin/Filialleiterin} {im Supermarkt/bei einer Bäckerei/in der Drogerie}, {Kasse und Regale/Frühdienst ab fünf/acht Leute unter mir} |
    {Koch/Beikoch/Spüler} {in der Kantine/im Hotel/beim Italiener}, {dreihundert Essen am Tag/kalte Küche/erst abends} |
    {Staplerfahrer/Lagerist/Kommissionierer}, {Wareneingang und Versand/Hochregal/Schmalgang} |
    {MAG und WIG/Elektrode/Autogen} {schweiß ich/kann ich/mit Prüfung}, {Rohre meistens/Edelstahl/bis zehn Millimeter} |
    {Drehen und Fräsen/CNC/Kanten und Stanzen}, {Heidenhain/Siemens Steuerung/kleine Serien} |
    {SAP und Excel/DATEV/Lexware/Word halt} {jeden Tag/fürs Einbuchen/und so ein eigenes Programm von der Firma} |
    {die Kaffeemaschine/die Kasse/der Konvektomat} und {das Kassensystem/der Spüler/so ein Tablet} |
    {Akkuschrauber/Flex/Kreissäge/Laser} und {was man halt so braucht/das übliche Werkzeug/die Leiter} |
    {Photoshop/InDesign/AutoCAD/ArchiCAD} {täglich/hauptsächlich/für die Pläne} | {Java/Python/React} {und Datenbanken/im Team mit sechs Leuten/für den Webshop} |
    {Reklamationen/Fehler/Ausschuss/Beschwerden} sind {weniger geworden/um die Hälfte runter/fast weg} {seitdem/danach/dadurch} |
    früher {drei Tage/eine Woche/vierzig Minuten}, {jetzt/heute/danach} {einer/zwei Tage/zehn} |
    {vorher/am Anfang} waren es {zehn/dreißig/fünf} {im Monat/pro Schicht/die Woche}, jetzt {zwei oder drei/kaum noch was/vielleicht eine} |
    es {ging schneller/lief ruhiger/war weniger Stress} {danach/für alle/in der Schicht} | {keiner/niemand} {musste mehr warten/hat sich mehr verletzt/hat mehr gemeckert} |
    die {Gäste/Eltern/Kunden/Patienten} waren {zufriedener/froh/begeistert} {und kamen wieder/und haben es gesagt} |
    {wir haben/ich hab} {die Prüfung geschafft/den ersten Platz gemacht/null Unfälle gehabt} {letztes Jahr/zweimal hintereinander} |
    ich {lerne die Neuen an/zeig den Azubis alles/hab die Lehrlinge gehabt}, {drei im Jahr/an der Maschine/bis zur Prüfung} |
    {zu dritt/zu fünft/acht Leute/ein Dutzend} {und der Chef/auf Station/mit den Aushilfen/im Sommer mehr} |
    {nur ich/ich allein/ich} und {ein Kollege/mein Schwager/die Chefin} | {kommt drauf an/unterschiedlich}, {zwischen zehn und fünfzehn/im Winter fünf/am Wochenende das Doppelte} |
    {seit/ab} {achtundneunzig/zweitausendvierzehn/letztem Mai} {bis jetzt/und immer noch da/bis die zugemacht haben} |
    {zweitausenddrei/einundneunzig/zwanzig zwanzig} bis {zweitausendneun/neunundneunzig/zweiundzwanzig} | {elf/sechs/zweieinhalb/fast zwanzig} Jahre {jetzt/insgesamt/im März} |
    davor {war ich beim Bund/hab ich in einer Bäckerei gearbeitet/war ich auf dem Bau/Kellnern und so} | und davor {Zeitarbeit/die Post/ein Callcenter} {zwei/fünf/neun} Jahre |
    {sechs/zehn} Jahre {die Kinder großgezogen/daheim bei den Kleinen}, {dann halbtags in der Schule/und die Buchhaltung für meinen Mann} |
    ich hab {meinen Vater/die Oma/meine Schwiegermutter} gepflegt, {drei Jahre lang/rund um die Uhr/mit Lifter und allem} |
    {ehrenamtlich/freiwillig} bei der {Tafel/Feuerwehr/Kirche/Wasserwacht}, {jeden Dienstag/seit ich sechzehn bin/als Gruppenführer} |
    {Gelnägel/Fußpflege/Wimpern}, {fünfzehn Kundinnen die Woche/erst im Studio dann zu Hause} | ich {nähe/kürze/ändere} {Brautkleider/Vorhänge/Hosen} {auf der Industriemaschine/für einen Laden} |
    ich {melke/füttere/schere} die {Kühe/Ziegen/Schafe} und {mach die Zäune/fahr Traktor} | {Spargel stechen/Erdbeeren/Weinlese/Fisch ausnehmen}, {Akkord/ich war immer die Schnellste/jede Saison} |
    {Wachdienst/Türsteher/Pforte}, {mit Sachkundeprüfung/nachts im Krankenhaus/auf Festivals} | {Telefonhotline/Kundenservice/Reklamation}, {siebzig Anrufe am Tag/für einen Stromanbieter} |
    {Empfang/Rezeption/Anmeldung} {im Hotel/beim Tierarzt/in der Praxis}, {Telefon, Termine, Post/Check in und Rechnungen} |
    ich {schreibe/sortiere/buche} {die Briefe/die Rechnungen/die Reisen} für {drei Chefs/die ganze Abteilung} |
    {Laborantin/PTA/Optikerin}, {Proben/Rezepte/Brillen anpassen} den ganzen Tag | ich {prüfe/messe/eiche} die {Teile/Pumpen/Geräte} und {schreib das Protokoll/trag es ein} |
    {Briefträger/Müllabfuhr/Hausmeister}, {ab vier Uhr früh/zwölf Kilometer zu Fuß/drei Schulen} | {Makler/Autoverkäufer/Handyladen}, {Vermietung/Gebrauchte/bester der Filiale} |
    {Gärtner/Landschaftsbau/Baumpfleger}, {Rasen, Hecken, Pflaster/mit Kettensägenschein} | ich {plane die Touren/schreibe den Dienstplan/mach die Bestellungen}, {für dreißig Autos/für die ganze Station/damit nie was fehlt} |
    {Polnisch/Türkisch/Arabisch} zu Hause und {Deutsch/bisschen Englisch} {auf der Arbeit/mit den Kunden} | {Realschule/Hauptschule/Fachabi/Quali} {und dann Lehre/neunundneunzig/mit zwei Komma drei} |
    {Lehre als/Ausbildung zum/Umschulung zum} {Schlosser/Bürokaufmann/Elektriker/Bäcker}, {drei Jahre/bei Siemens/zu Ostzeiten/IHK} |
    {Staplerschein/Führerschein B/CE/Ersthelfer/Kranschein} {hab ich/seit 2009/noch gültig/alles da} |
    ich bin {aufgestiegen/Schichtleiter geworden/Stellvertreter geworden} {nach einem Jahr/weil der andere ging} | ich hab {den Fehler/das Leck/die falsche Rechnung} gefunden {bevor es teuer wurde/den sonst keiner sah} |
    {alles Mögliche/von allem was}, {putzen, kochen, einkaufen/streichen, Rohre, Schlösser/Kasse, Regale, Lieferung} |
    {na ja/also/ähm} {hauptsächlich/meistens} {telefonieren/schleppen/stehen/mit Leuten reden} {halt/ehrlich gesagt} |
    {ja hab ich/ja, das auch/hab ich gemacht}, {in der letzten Firma/jeden Freitag/zwei Sommer lang} | {nein, nie/nee, das war der Chef/gar nicht}, {ich hab nur geholfen/dafür gab es jemanden} |
    {Stationsleitung/Bauleiter/Teamleiterin/Vorarbeiter}, {elf Leute unter mir/zwei Standorte/ein Jahr kommissarisch} | ich {nehme Blut ab/wechsle Verbände/mache EKG} {auf Station/in der Praxis} |
    {Hebamme/Sanitäter/Physio}, {Examen sechsundneunzig/ungefähr zweihundert Geburten/im Rettungswagen} | {Gitarre/Fahrschule/Schwimmkurse}, {dreißig Schüler/fast alle bestehen gleich} |
    {Monatsabschluss/Lohnabrechnung/Mahnwesen}, {in vier Tagen/für achtzig Leute/allein} | wir sind {umgezogen/gewachsen/zusammengelegt worden} und ich hab {alles geplant/das Lager gemacht/die Leute eingestellt} |
    die {Warteliste/Schlange/Rückstände} {wurde kürzer/waren bis Frühling weg/ging von sechs Wochen auf zwei} | {Zugbegleiter/Flugbegleiterin/Matrose}, {Langstrecke/Nachtzug/Rheinschiff} |
    ich {repariere/zerlege/warte} {Heizungen/Getriebe/Nähmaschinen/Aufzüge} | die Firma {hieß/heißt} {Krause und Sohn/Bäckerei Lenz/Nordmetall} {in Kiel/am Hafen/gibt's nicht mehr} |
    {Praktikum/Ferienjob/Probearbeiten} {im Kindergarten/in der Werkstatt/beim Amt}, {die wollten mich behalten/sechs Wochen} | {Linux/Docker/Netzwerke}, {mit Bereitschaft/vierzig Server/für eine Bank} |
    ich {leite/betreue/führe} {sechs Filialen/die Nachtschicht/eine Station mit zwanzig Betten/den Service}`,
  correction: `{ne/na/nei} {mit ihm zusammen fünf/umgekehrt/andersrum} | {b m d/s a p} mit {b wie berta/s wie siegfried} | halt, das mit {Oktober/dem Jahr} stimmt nicht, {letzter Tag war der dreißigste September/es war vorher} |
    {das war/es war/muss heißen} {einundzwanzig/siebenundneunzig/doch März} {wenn ich überlege/nicht zweiundzwanzig/glaub ich} | {ach/äh/oh} nein {Moment/halt/warte}, {vier/sechzehn/neunzig} |
    {sagen wir/mach/machen Sie} {sieben/fünfundvierzig/zwei Jahre} {draus/lieber} | nicht {zwei/dreißig/hundert}, {drei/vierzig/zweihundert} | {hab ich falsch gesagt/verkehrt/Quatsch}, es {sind neun/war Freitag/ist Essen} |
    ich {war nicht der Chef/war nicht die Leitung/hab das nicht geleitet}, {ich hab geholfen/nur Vertretung/da war einer drüber} | die {Firma/Straße/Schule} schreibt man {mit zwei T/mit K/mit Bindestrich} |
    das mit {dem Preis/dem Chef/dem Urlaub} {kann weg/stimmt nicht/war jemand anders} | {Sie haben/du hast} {die Nachtschicht/die Bestellungen/den zweiten Laden} {vergessen/weggelassen} |
    {und/ach ja und} {die Bestellungen/den Schlüsseldienst/bisschen Büro} {auch noch/hab ich auch gemacht} | {ja aber/fast, aber/stimmt, nur} {am Wochenende/es war Mai/mit einer Kollegin} |
    {eine Lehre kein Studium/wöchentlich nicht monatlich/Teilzeit nicht Vollzeit}`,
  private: `{onkel/chef/der} zahlt mir {10 euro/zwölf/bar} {die stunde schwarz/auf die hand/ohne vertrag} | {neunhundert/vierhundertfünfzig} im Monat {für beide/für den Minijob/bleiben übrig} |
    {6200/4800/fünftausend} mal {13/12/dreizehn} | {vierzehn Euro/dreizehn fünfzig} die Stunde {krieg ich/geben die mir} {nur/gerade mal} |
    {Trinkgeld/der Lohn/das Geld} war {immer super/mies/nie pünktlich} | {ehrlich gesagt/ganz ehrlich}, {das Knie ist hin/ich war ausgebrannt/wir haben gestritten} |
    {die Chefin/der Boss} war {schlimm/der Horror} {da bin ich weg/da hab ich hingeschmissen} |
    {viertausendzweihundert/fünftausend/dreitausend} {mal zwölf/mal dreizehn/Franken}, {und Trinkgeld/und Zulagen/brutto} | meine {Chefin/Kollegin} ist {eine blöde Kuh/unmöglich/falsch} |
    {der Rücken/die Knie}, {deswegen keine Montage/das geht nicht mehr} |
    ich {verdiene/kriege/bekomme} {zweitausend/achtzehnhundert/vierzehn Euro} {netto/brutto/die Stunde} | {zweitausendvierhundert/dreitausend/sechzehn Euro} {hab ich gehabt/zuletzt/im Monat} {brutto/mit Zulagen/plus Trinkgeld} |
    die {zahlen/haben} {Mindestlohn/schlecht gezahlt/bar auf die Hand} {gezahlt/da} | unter {zweitausend/fünfzehn Euro} {mach ich's nicht/lohnt es sich nicht/geh ich nicht hin} |
    {mindestens/so um die} {dreitausend brutto/achtzehn Euro die Stunde} {will ich/müssten es sein} |
    {mir wurde gekündigt/ich bin geflogen/die haben mich rausgeworfen} {letzten Monat/wegen Zuspätkommen/nach einem Streit} |
    ich hab {hingeschmissen/gekündigt} weil {der Chef/die Chefin} {gebrüllt hat/unmöglich war/mich gemobbt hat} |
    {mein Chef/die Chefin/der Meister} {ist ein Idiot/war eine Katastrophe/hat getrunken} | {der Rücken/das Knie/die Schulter} {ist kaputt/macht nicht mehr mit/tut weh}, {deshalb hab ich aufgehört/schwer heben geht nicht} |
    ich {hatte/habe} {Krebs/Depressionen/einen Burnout/Diabetes} {vor zwei Jahren/aber es geht wieder} | ich bin {schwanger/in Scheidung/trockener Alkoholiker} {gerade/aber sagen Sie das keinem} |
    ich {war/saß} {im Gefängnis/in Haft} {acht Monate/zwei Jahre} |
    meine {Steuernummer/Passnummer/Kontonummer/Sozialversicherungsnummer} ist {eins zwei drei/DE fünf fünf} | ich hab {Schulden/Ärger mit der Bank} {seit der Scheidung/dreitausend Euro} |
    {unter uns/schreiben Sie das nicht auf/ganz ehrlich} {mir war stinklangweilig/die haben betrogen} |
    ich bin {achtundfünfzig/einundsechzig/vierundvierzig} {und ledig/mit drei Kindern/geworden} | mein {Mann/Ex} {trinkt/ist weg/ist auch arbeitslos} |
    {Trinkgeld/Weihnachtsgeld/die Überstunden} {war gut/gab es nie/wurden nicht bezahlt} | ich bin {katholisch/muslimisch/aus der Kirche ausgetreten}`,
  jobs: `{ja/gut/okay}, {schauen Sie mal/gucken Sie/schauen wir mal}, {aber nicht/nur nicht/bloß nicht} {nach München/in die Stadt/weiter als Ulm}, {da fahr ich nicht rein/ich hab kein Auto/das ist mir zu weit} |
    {Kiel oder Plön/Gera oder Jena}, {Hamburg/Leipzig/Erfurt} ist {mir zu weit/zu weit weg} | {das/die Stelle/die} in {Plön/Jena/Fürth} {klingt gut/gefällt mir/wär was}, {machen Sie die mal auf/können Sie mir die zeigen/zeigen Sie mal} |
    {dann/da} {will/möchte/würde} ich mich {da/dort/gern} bewerben | {dreißig Stunden/Teilzeit/drei Tage}, {nur vormittags/morgens/ohne Wochenende}, {weil die Schule um eins aus ist/wegen der Kinder/mehr geht nicht} |
    {da steht was von/die wollen} {einem Führerschein/Abitur/einem Staplerschein} | {schauen wir mal/gut, schauen wir halt} |
    gern {etwas/was} mit {Kindern/Büchern/Menschen}, {Museumspädagogik zum Beispiel/eine Bibliothek etwa/ein Kindergarten} | ich suche Stelle als {Souschef/Verkäuferin/Schlosser}, auch {Wien/Linz/Bremen} geht |
    {eine/irgendeine} {Großküche/Gärtnerei/Werkstatt}, {Altenheim oder Schule/egal wo/gern klein}, so bis {zwanzig Kilometer/Oldenburg} |
    was mit {autos/tieren/holz} wär {nice/gut/schön}, {mechatroniker oder so/was gibts da} |
    {halbtags/vormittags/zwanzig Stunden} {würde mir langen/würde reichen/wäre gut}, {Fahrdienst/Bücherei/Hausmeister} {für Behinderte/oder so/vielleicht} |
    {gibts was/habt ihr was} {in der Spitex/im Kindergarten/bei der Post} in {Winterthur/Gera/Linz} |
    {i mag/ich mag/ich hätt gern} {was Fixes/was Festes/eine Ganzjahresstelle}, {net nur Saison/das ganze Jahr/unbefristet} |
    ich möchte arbeiten {mit Kinder/in Büro/mit alte Menschen}, {Kita vielleicht/wenn geht/bitte} | {am liebsten/lieber} {im Garten/mit den Händen/bei der Gemeinde/was mit Holz} |
    {Arbeit/Einen Job/Was Neues} {brauch ich/such ich/muss her}. {Schweißer/Maler/Fahrer}. |
    {bis Wismar/bis Linz/im Umkreis von zwanzig Kilometern}, {Montage mach ich nicht mehr/weiter nicht/mit dem Bus} |
    dass ich {mehr Farbe machen darf/nicht nur waschen muss/auch mal raus komme} {wünsch ich mir/im neuen Laden} |
    {ist da/sind da} {einer/welche} dabei {wo man samstags nicht muss/mit Teilzeit/in der Nähe} | {das zweite/die erste} {klingt gut/gefällt mir}, {wie weit ist das/was zahlen die} |
    {okay und jetzt/und jetzt/na dann} {jobs/stellen/was es so gibt} in {hamburg/graz/chur} | {Zeitarbeit/Leiharbeit/Schicht} {kannst du gleich weglassen/könnt ihr vergessen/kommt nicht in Frage} |
    {speicher/merk dir/heb mir} {den/die erste/das} {auf/bitte} | {guck/schau} mal {ob's was in Teilzeit gibt/ob wer sucht/was frei ist} {vormittags/wegen der Kita/hier} |
    ich {hätte gern/möchte/will} {was draußen/was mit Tieren/was im Büro/was näher dran/was mit Kindern} | ich {suche/brauche} {was vormittags/Teilzeit/was Ruhigeres/Arbeit, egal was} |
    {keine Nächte mehr/kein Wochenende/nichts Schweres} {mehr/bitte/wenn's geht} | {gibt es/gibt's/haben Sie} {was/irgendwas} {in Kassel/bei mir in der Nähe/für Fahrer/ohne Schicht} {vielleicht/gerade} |
    ich will {raus aus der Küche/weg vom Verkauf/nicht mehr fahren}, {was gibt es da/was geht sonst} | {eine Stelle/irgendwas} {in der Schule/bei der Stadt/bei der Bahn} {wäre schön/vielleicht} |
    {eine Gärtnerei/ein Pflegeheim/der Flughafen/ein kleines Büro} {wäre was/vielleicht/wenn die suchen} | {Arbeit/einen Job} {in der Schweiz/an der Küste/von zu Hause/in Österreich} {will ich/such ich} |
    {Essen oder Bochum/Köln oder Bonn/nur Leipzig}, {nicht Düsseldorf/egal welches/weiter nicht} | {Zeitarbeit/Leihfirmen/Minijobs} {nicht/will ich nicht/brauchen Sie nicht zu zeigen} |
    {wer sucht/sucht jemand/stellt jemand ein} {gerade Maler/hier in der Gegend/Reinigungskräfte} |
    {gibt es/hätten Sie} {Lehrstellen/Umschulungen/Saisonjobs} {für Ältere/bei Ulm} | {zeigen Sie/such/zeig} mir {die mit Dienstwagen/mehr davon/welche ab Januar/welche die besser zahlen} |
    {wie weit ist/was zahlt/ist das Vollzeit bei} {die zweite/der ersten Stelle/die da} |
    {die nicht/die erste nicht/die letzte ist besser}, {zu weit/da kenn ich den Chef} | {die im Krankenhaus/die zweite/beide} {merken/bitte speichern/will ich} |
    bis {Wismar/Augsburg/dreißig Kilometer} {würde ich fahren/geht/aber nicht weiter}`,
  others: `{Marko/Sabine/Papa}, {Pfanne brennt/Kundschaft/das Wasser läuft über}! |
    {Brigitte/Jürgen/Mutti}, {der Postbote/das Telefon/die Milch kocht über}! |
    {zwei Bier/drei Kaffee/ein Schnitzel} {und a Schnitzel/und eine Suppe} für {die Sechs/Tisch vier/draußen} |
    {Ahmed/Leni/Opa}, {nicht schreien/lass den Hund/setz dich hin}, {Mama spricht/ich telefoniere} | {der Nächste bitte/hier unterschreiben/wir haben zu} |
    {grüß dich Franz/servus Resi}, {bin glei da/stell's hin} |
    {kevin/emir/Seraina}, {nicht den zwölfer den vierzehner/nicht in den mund/hast du meine schere} |
    {nee/nein/ja}, {der Kaffee ist alle/das ist noch nicht fertig/morgen ab zwölf}, {ich fahr nachher los/sorry/komm später wieder} |
    {mama telefoniert grad/papa redet grad}, {das essen steht im rohr/geh spielen} | {gell/geh} {Oma/Schorsch}, {hol mir d'Brilln/mach's Fenster zua} |
    {Mama/Papa/Jonas/Ayşe/Schatz}, {wo ist die Fernbedienung/dein Handy klingelt/da ist jemand an der Tür} | {runter da/aus/lass das}, {Bello/du Spinner/das ist nicht deins} |
    {mach/macht} {die Tür/das Fenster/den Ofen} {zu/auf/aus} {bitte/es ist kalt} |
    {zieh/räum/häng} {die Jacke an/deinen Teller weg/die Tasche auf} {jetzt/bitte} | {wann/wo} {musst du zum Zahnarzt/kommt dein Zug/ist die Oma}, {Schatz/Lukas} |
    {ja/nee}, {Tisch vier/der blaue/der Wagen steht hinten}, {Kollege/Uwe} |
    {Morgen/Servus/Mahlzeit} {Peter/Sandra/Kollege}, {das Paket liegt im Flur/ich telefoniere/bin gleich da} | {willst du/wer will} {Kaffee/Nudeln/noch ein Brot} |
    {nicht hauen/hör auf/nicht aufs Sofa/spuck das aus} | {macht/das sind} {vier achtzig/zwölf Euro} {bitte/zusammen}, {mit Karte/brauchen Sie eine Tüte} |
    {das Baby/der Kleine/sie} {weint/hat Hunger/schläft endlich} | {mach/dreh} {den Fernseher/das Radio} {leiser/aus} | {Essen/Abendbrot} {ist fertig/steht im Kühlschrank/um sechs} |
    {der Bus/der Klempner/die Post} {ist da/kommt wieder zu spät} | {haben wir noch/hol mal} {Milch/Windeln/Brot} |
    {anne/baba/mamo}, {ich telefoniere gerade/gleich} | {Gesundheit/Vorsicht/pass auf die Stufe auf} | {hast du/sind} {deine Hausaufgaben gemacht/die Zähne geputzt} |
    ich {bring das nachher/hol die Kinder ab/komm gleich runter}, {Schatz/Mama}`,
  photo: `brauche ich ein foto |
    {brauch ich/muss ich/soll da} ein {Foto/Bild/Passbild} {rein/drauf/haben} | {wo/wie} {kommt/krieg ich} {mein Foto hin/das Bild rein} | {geht/reicht} ein {Selfie/Handyfoto/altes Bild} {auch/da} |
    {meine Tochter/ein Freund} sagt {man braucht ein Foto/ohne Bild geht nichts} | {mit/ohne} Foto {oder nicht/besser} | {tu/machen Sie} {ein Foto/mein Bild} {drauf/rein}`,
  personal: `muss meine {Scheidung/Krankheit/Familie} da {irgendwo auftauchen/drinstehen} |
    {kannst du/können Sie} {mein Alter/meinen Geburtstag/meine Religion} {weglassen/rausnehmen/rauslassen} |
    muss ich {schreiben/sagen}, dass ich {Kopftuch trage/alleinerziehend bin/nicht verheiratet bin} |
    {bitte/noch} {meine Passnummer/mein Alter/die Konfession} {dazuschreiben/ergänzen/rein} |
    muss ich mein alter angeben |
    {muss/soll/sollte} {mein Alter/die Religion/der Familienstand/die Staatsangehörigkeit} {rein/da stehen/da drauf} |
    {muss ich/soll ich} {sagen/schreiben/angeben} {wie alt ich bin/dass ich Kinder habe/dass ich verheiratet bin/dass ich krank war} |
    {dürfen/können} die {fragen/sehen} {wie alt ich bin/ob ich Kinder will/ob ich gesund bin} | {schreib/nehmen Sie} {die Passnummer/die Konfession/den Familienstand} {auch rein/dazu} |
    {lass/lassen Sie} {mein Alter/den Geburtstag} {weg/draußen} | {braucht man/wollen die} {die Adresse/das Geburtsdatum} {noch/überhaupt}`,
  sent: `{haben Sie/hast du} {das/ihn/die Bewerbung} {schon/jetzt} {abgeschickt/weggeschickt/rausgeschickt} | {geht/kommt} das {jetzt/gleich/automatisch} {an die Firma/raus/zum Chef} |
    {schicken/verschicken} {Sie/wir} {das/den Lebenslauf} {für mich/dahin} |
    {wer/wie} {schickt das ab/schick ich das ab} | ist {das/die Bewerbung/es} {schon/jetzt} {raus/weg/angekommen} | {muss ich das/machst du das} {selber schicken/wegschicken}`,
  cost: `was kostet das | ist das kostenlos | kostet das was | muss ich dafür bezahlen |
    {was/wie viel} kostet {das/das hier/der Lebenslauf/mich das} | {ist das/ist das hier/bleibt das} {umsonst/kostenlos/gratis} | {muss ich/wann muss ich} {was zahlen/bezahlen/dafür zahlen} |
    {wo ist der Haken/ist das ein Abo/krieg ich eine Rechnung}`,
  belongs: `{muss/soll/gehört} das {denn da rein/da mit rein/überhaupt rein} | {braucht man das/brauchen wir das alles} {da/im Lebenslauf} | {ist das/wär das} eine Zeile wert |
    zählt {das/so was} {überhaupt/denn}, wenn man {nie angestellt war/nur geholfen hat/kein Geld bekam} | {muss/soll} {der Nebenjob/das Ehrenamt/die Hofarbeit} {rein/mit rein/drauf} |
    {soll/kann/muss} {mein Führerschein/die Masterarbeit/der Kurs/der Verein/mein Ehrenamt} {rein/da rein/mit drauf} | {lohnt sich/bringt es was} {wenn ich den Chor erwähne/das reinzuschreiben} |
    zählt das denn als Erfahrung |
    {soll/kann/darf} ich {das/den Fußball/meine Hobbys/den Putzjob/das Babysitten} {reinschreiben/erwähnen/auch angeben} |
    {ist das/wäre es} {blöd/komisch/albern/sinnvoll} {wenn ich das reinschreibe/das zu erwähnen} |
    {zählt/gehört} {ein Ferienjob/das Ehrenamt/die Pflege von meiner Mutter/der Bund} {auch/da rein/dazu} |
    {interessiert/wollen} die {das/meine Hobbys/meine Noten} {überhaupt/wissen} | {ist das/sind Hobbys/ist ein Kurs} {wichtig/wichtig genug/relevant} | {schreibt man/würden Sie} {das/so was} {rein/da reinschreiben}`,
  leaving: `{wos sag i/was sag ich}, {wenns fragen/wenn die fragen}, warum i {so oft gwechselt hab/gangen bin} |
    {was sag ich/wie erklär ich/was antworte ich} {warum ich weg bin/dass ich gekündigt wurde/wenn die nach dem alten Chef fragen} |
    {muss ich/soll ich} {reinschreiben/sagen} {warum ich aufgehört habe/dass ich rausgeflogen bin/dass mir gekündigt wurde} |
    {fragen die/was wenn die fragen} {warum ich gegangen bin/nach der Kündigung} | {darf ich/kann ich} sagen {dass der Chef blöd war/dass mir langweilig war}`,
  payTalk: `was soll ich sagen, wenn {sie/die} nach dem {Lohn/Gehalt/Geld} fragen |
    wie viel gehalt soll ich verlangen |
    {was sag ich/was soll ich verlangen/wie viel verlang ich} {beim Gehalt/wenn die nach dem Gehalt fragen/als Lohn} | {wie viel/was} {kann ich verlangen/verdient man da/steht mir zu} |
    {muss/soll} {mein Gehalt/die Gehaltsvorstellung} {rein/da stehen} | sind {dreitausend/sechzehn Euro} {zu viel/okay}`,
  gap: `sieht die Lücke nicht schlecht aus | macht das einen schlechten Eindruck, dass ich arbeitslos war |
    {was mach ich/wie erklär ich/was ist} mit {der Lücke/den Jahren zu Hause/der Zeit ohne Arbeit} | {muss ich/soll ich} {die Lücke/die zwei Jahre/die Elternzeit} {erklären/verstecken/füllen} |
    da {ist/fehlt} {eine Lücke/ein Jahr}, {ist das schlimm/was jetzt} | {merken die/macht es was} dass ich {arbeitslos war/ein Jahr nichts gemacht hab}`,
  honest: `kannst du {schreiben/sagen/reinschreiben} dass ich {abi hab/Meister bin/Englisch kann/Chef war} | {schreib/mach} {einfach/halt} {Abitur rein/zwei Jahre mehr} |
    {können wir/kann man} nicht einfach {schreiben ich hab studiert/Chef schreiben/fünf Jahre draus machen/schummeln} |
    {das prüft/das merkt/das kontrolliert} {doch keiner/eh niemand}, {schreib es rein/mach einfach} | {mach mich/lass mich} {ein bisschen jünger/wie ein Chef klingen} |
    {darf man/ist es schlimm wenn ich} {ein bisschen lügen/lüge/aufrunde}`,
  oldJobs: `{muss/soll} {jeder Job/alles/die alten Stellen/der Job aus den Achtzigern} {rein/da stehen} | {wie weit/wie viele Jahre} {zurück/geht das zurück} {muss ich/soll das} |
    {kann ich/können wir} {die alten Jobs/die zwei Wochen da/die Schulzeit} {weglassen/überspringen} | {zählt/interessiert} {das von vor dreißig Jahren/die ersten Stellen} {noch/jemanden}`,
  length: `wie lang soll ein lebenslauf sein |
    {wie lang/wie viele Seiten} {soll der sein/darf das werden/muss er haben} | {reicht/ist} {eine Seite/zwei Seiten/drei Seiten} {auch/zu viel/okay} |
    {passt/muss} das {auf eine Seite/alles auf ein Blatt} | ist {er/der Lebenslauf} {zu lang/zu kurz}`,
  references: `mein {Zeugnis/Diplom/Abschluss} ist {arabisch/aus Syrien/polnisch}, {ist das Problem/zählt das/muss ich das übersetzen} |
    {brauch ich/muss ich/soll ich} {Zeugnisse/ein Arbeitszeugnis/Referenzen/die Scheine} {mitschicken/dazulegen/haben} | {wohin/wo} {kommen/tu ich} {die Zeugnisse/meine Scheine} {hin/rein} |
    ich hab {kein/keine} {Zeugnis/Zeugnisse/Papiere} {mehr/bekommen}, {was nun/geht das auch}`,
  interview: `was {fragen die da/würden die mich fragen/kommt da so dran/fragen die meistens} | {können wir/kann man} {das Gespräch/das Vorstellungsgespräch} {üben/durchspielen/mal proben} |
    was {zieh/ziehe} ich {da/dort} an, wenn ich {Probe arbeite/vorsprechen muss} |
    {ich han/ich hab} {am Zischtig/am Montag/übermorgen} {es Vorstellungsgspröch/ein Gespräch/Probearbeiten}, {bin mega nervös/was jetzt} | was soll ich {denn da sonst sagen/da erzählen/über mich sagen} |
    was ziehe ich zum gespräch an | soll ich mir die haare färben |
    {was soll ich/was muss ich} {anziehen/sagen/mitbringen} {beim Vorstellungsgespräch/zum Gespräch/wenn die mich fragen} | {was/was alles} fragen die {mich da/beim Gespräch} |
    {wie bereite ich mich/können wir das} {vor/üben} | ich hab {am Dienstag/morgen/nächste Woche} {ein Vorstellungsgespräch/Vorstellung} {und bin nervös/Hilfe} |
    {was antworte ich/was sag ich} {auf die Schwächen/wenn die sagen erzählen Sie mal} | soll ich {das Piercing/die Tattoos/den Bart} {rausnehmen/verstecken/abmachen}`,
  hearBack: `wie lange dauert {das/es}, bis die {sich melden/antworten/zurückrufen} | {wann/ab wann} {rühren die sich/krieg ich eine Antwort/höre ich was} |
    {wann/wie schnell} {melden die sich/antworten die/krieg ich Bescheid} | {rufen/schreiben} die {mich an/mir/zurück} {oder wie/dann} |
    {wie/woran} {weiß ich/merk ich} {ob ich die Stelle hab/ob es geklappt hat} | die {haben/melden} sich {nicht gemeldet/nicht}, {was jetzt/ist das normal} |
    {soll ich/darf ich} {da anrufen/nachfragen/nachhaken}`,
  manner: `{du/Sie} {reicht/passt/ist okay} | lass {das Gesülze/den Schmus/das Süßholz} |
    {sag/du kannst} {ruhig du/Uwe zu mir/du sagen} | {wir können/können wir} {uns duzen/du sagen} | {lass/sparen Sie sich} {die Schmeichelei/das Lob/das Gerede} |
    {red/reden Sie} {normal/langsamer/leiser/nicht so geschwollen} {bitte/mit mir} | {kurz/knapp} {bitte/halten} | {Sie ist mir lieber/bleiben wir beim Sie/per du bitte}`,
  languages: `kannst du auch Türkisch |
    {sprechen Sie/kannst du/verstehst du} {auch Polnisch/Türkisch/Russisch/Schweizerdeutsch} | {welche/was für} Sprachen {können Sie/verstehst du} |
    {geht das/können wir} {auf Englisch/auf Arabisch} {reden/auch} | mein Deutsch ist {schlecht/nicht so gut}, {geht Spanisch/geht auch Englisch}`,
  doubt: `{nimmt man/nehmen die} denn {jemanden/noch jemanden} {kurz vor der Rente/ohne Führerschein/mit gebrochenem Deutsch} | {stört es/macht es was}, dass ich {keinen Abschluss habe/abgebrochen hab/schon sechzig bin} |
    die {wollen/suchen} doch {bloß/nur/eh} {junge Leute/Studierte/Deutsche} | {ich bin/bin ich} {nur Hilfsarbeiter/bloß Hausfrau}, {was soll ich da schreiben/das zählt doch nicht} |
    mit {fünfundfünfzig/einundfünfzig/sechzig} {nimmt mich doch keiner mehr/will mich doch keiner} | meine {Abschlussnote/Prüfung} war {nur eine vier/knapp}, {merken die das/stört das} |
    {sieht das/klingt das} nicht {blöd aus/komisch} mit {den zwei Jahren Pause/dem Hauptschulabschluss} | {klingt/ist} {bisschen dick aufgetragen/ein wenig viel} oder |
    {wer nimmt/wer will} {denn eine mit sechzig/einen alten Knochen wie mich/jemand ohne Papiere} | ich hab {nur geputzt/bloß Regale eingeräumt/nur den einen Job gehabt}, {reicht das/da lachen die} |
    ich hab {keinen Abschluss/die Lehre abgebrochen/die Schule nicht fertig}, {ist das schlimm/stört das die/nehmen die mich} |
    ich bin {doch zu alt/zu langsam/nicht gut genug} {dafür/für die} | {meine Noten waren/mein Deutsch ist/meine Rechtschreibung ist} {schlecht/nicht so toll}, {fällt das auf/sehen die das} |
    das {klingt/sieht} {nach Angeberei/ein bisschen wenig/zu dick aufgetragen} {oder/aus} | {hat doch keinen Sinn/bringt doch nichts}, {die wollen nur Junge/die antworten eh nicht}`,
  feelings: `{okay/so}, jetzt {gehts mir schon besser/bin ich ruhiger} | {ich bin/bin} {mega nervös/voll aufgeregt} |
    ich bin {fix und fertig/total nervös/ganz schön müde/bisschen traurig} {heute/von dem allen/deswegen} | das war {ein furchtbares Jahr/eine schlimme Woche/echt hart} |
    {mir fehlt/ich vermisse} {die Arbeit/die alte Truppe} | {jetzt geht's mir/ich fühl mich} {besser/schon leichter/blöd} | {ich hasse/ich mag} {es, über mich zu reden/das nicht}`,
  goodbye: `{tschüssi/tschüsschen/bis die Tage/tschö mit ö} | {meine Kundin/der Bus/mein Chef} ist da, {tschüssi/bis die Tage} |
    ich muss {zur Chorprobe/zum Zug/in den Dienst}, {auf Wiedersehen/bis dann} | gut, {Service beginnt/die Gäste kommen/Schicht fängt an}, {ciao/tschüss} |
    so, {der Tatort fängt an/die Kinder kommen/es gibt Essen}, {schönen Abend noch/bis bald/machen Sie es gut} | {ok/jo} {danke bro/thx/merci} {bis dann/hau rein/bb} |
    na dann, ich geh jetzt {in den Garten/einkaufen/schlafen}. {Wiedersehen/Tschüss/Bis morgen}. | {Wiedersehen/auf Wiedersehen/ade}, {und danke/schönen Tag noch} | {ok/so} {muss los/bin weg}, {ciao/bye/tschau} |
    {pfiat di/pfüat di/servus/baba}, {i muass ins Gschäft/i pack's/bis morgn} |
    {so/na dann}, {die Suppe kocht über/es klingelt zur Stunde/mein Film fängt an}, {machen Sie's gut/bis die Tage/tschüssi} |
    {danke/okay danke}, {jetzt ich muss Kinder abholen/ich gehe jetzt arbeiten/bis nächste Mal} | {ich leg jetzt auf/ich mach Schluss/ich mach dann mal Feierabend} {für heute/danke Ihnen} |
    {wir hören uns/man hört sich/bis denne} {morgen/nächste Woche/wieder} | {ich muss noch/muss noch} {einkaufen/zum Arzt/kochen}, {tschüss/bis dann/ade} |
    {so/gut}. {reicht für heute/genug jetzt/feierabend}. {tschüss/ade/bis dann}. |
    {merci vilmal/danke vielmals/vergelt's Gott}, {ich muss uf de Zug/i muaß weiter/muss los}, {tschau tschau/pfiat eich/adieu} | {ne/nein danke} {das war's/mehr nicht}, {ciao/danke dir/wiederhören} |
    {so/gut/also}, {mein Essen brennt an/das Taxi ist da/die Pause ist um}, {tschüss/ich bin weg/ade} | ich muss {die Kinder holen/den Bus kriegen/zur Schicht/los} {jetzt/also tschüss/bis dann} |
    {wir reden/ich melde mich} {morgen/ein andermal/heute Abend} {weiter/wieder} |
    {machen wir/lass uns} {Schluss/morgen weitermachen/den Rest morgen machen} | {das reicht/genug/Schluss} {für heute/für jetzt} |
    {danke/merci}, {das war nett/Sie haben mir geholfen/das war alles}, {ade/schönen Tag/bis bald} | {tschau/ciao/servus/pfiat di/uf Wiederluege} {dann/zusammen}`,
  later: `{kp/ka/kein plan/keinen schimmer} | {frag mich/mach} {was leichteres/weiter/die nächste} |
    {weiss nöd/kei ahnig/weiß net}, {nächsti frag/wiiter/nächste} |
    {da fällt mir/dazu fällt mir} {nix ein/grad nix ein} |
    {puh/hm/tja}, {das hab ich nie gezählt/da hab ich nie drüber nachgedacht/weiß ich nicht} | {glaub ich/muss ich gucken/da schau ich nach}, {die Scheine sind abgelaufen/wo sind die Papiere} |
    {können wir das/lassen wir das} {überspringen/später machen/erst mal} | {da fällt mir/mir kommt} {gerade nichts ein/jetzt nichts/auf Anhieb nichts} |
    da muss ich {nachschauen/meine Frau fragen/in die Papiere gucken} | {keine Ahnung/weiß nicht/weiter}, {frag was anderes/nächste Frage/lass mal} | {weiß ich/das weiß ich} {grad nicht/nicht mehr}`,
  begin: `{mein Chef/der Betrieb/unser Laden} {sperrt zu/macht dicht/hört auf}, und ich {brauche/brauch} {einen Lebenslauf/eine Bewerbung} | ich habe {noch nie/seit zwanzig Jahren nicht} {einen/einen Lebenslauf} geschrieben |
    ich war {zwei Jahre/lange} {zu Hause/weg} und will {wieder arbeiten/wieder anfangen}, {dafür brauch ich einen Lebenslauf/können Sie mir helfen} |
    {yo/hey} {brauch/ich brauch} {lebenslauf/bewerbung} für {ausbildung/praktikum/ferienjob} |
    {hoi zäme/sali/hoi}, {chasch mir mit em cv helfe/ich bruche en Lebenslauf/ich möcht mich bewerbe} | ich {soll/will} mich bewerben, {weiß aber nicht wie das heute geht/hab aber lange keinen Lebenslauf gemacht} |
    {griaß di/grüß Gott/servus}, {i bräucht an neichn Lebenslauf/i brauch a Bewerbung} | {hallo/guten Tag}, ich will {Bewerbung machen/Lebenslauf schreiben}, {kannst du helfen/bitte helfen} |
    {Moin/Servus/Grüezi/Hoi}. {Meine Tochter/Mein Berater} sagt, ich soll {mit dir reden/hier anrufen/das mal probieren}. |
    {ich soll hier/ich wollt} {was für meinen Lebenslauf machen/einmal schauen wie das geht/einen Lebenslauf kriegen} |
    {hallo/hi/guten Tag/moin}, {bin ich hier richtig/ist das hier/sind Sie das} {für den Lebenslauf/mit den Bewerbungen} |
    {das Amt/mein Sohn/die Nachbarin} {sagt/hat gesagt} {ich brauch einen Lebenslauf/ich soll mit Ihnen reden} | {so/also/okay}, {wo fangen wir an/wie geht das los/was brauchen Sie von mir} |
    ich hab {noch nie einen/keinen/meinen alten} Lebenslauf {gemacht/verloren}, {können wir einen machen/was nun} | ich {will/möchte} {mich bewerben/einen Lebenslauf machen} {und brauch Hilfe/heute noch}`,
  yes: `{ja/gut/okay}, {tun Sie das rein/das passt/schreiben Sie das rein/so stimmt's} | {ja/jo}, {machen Sie das/nehmen Sie das so} | {ja genau/genau}, {mit y/mit th/so schreibt man es} |
    {ja/jawohl} das können Sie so {nehmen/aufschreiben/lassen} | {perfekt/bestens/einwandfrei}, {weiter so/nehmen wir} |
    {ja/jo} {des passt scho/genau des/eh/mei} | {ja richtig/ja gut/stimmt so} {danke/bitte} |
    {das ist/so ist es/das passt} {gut/richtig/so} {ja/danke} | {jo/jau/ja/jep} {stimmt/so lassen/schreiben Sie's hin/mach das} | {ja/jawohl} {so war das/klingt gut/schreib das} |
    {perfekt/super/genau} {danke/ja/so isses} | {können Sie/kannst du} {so speichern/so lassen/so schreiben}`,
  no: `{nein/nee/nö} {stimmt nicht/so nicht/hab ich nicht gesagt/nicht speichern} | {na/nei} {so nicht/das stimmt nid} | das {hab ich so nicht gesagt/ist falsch/ist Quatsch}`,
  explain: `was meinen Sie {jetzt damit/damit genau}, so {Kurse/Abendschule/Scheine} |
    was {meinst du/meinen Sie}, {Messer/Programme/den Herd} |
    {was/wie} {meinen Sie/meinst du} {damit/mit erreicht/mit Werkzeug} | {meinen Sie/meinst du} {bei der Arbeit/die letzte Firma/was ich jeden Tag nehme} |
    {versteh ich/kapier ich} {nicht/die Frage nicht} | {was ist/was soll} {ein Erfolg/das heißen} | {was für/welche} {Sachen/Geräte} {meinen Sie/wollen Sie hören}`,
  edit: `{mail/Handynummer/Adresse} {ist falsch/stimmt nicht mehr}, {richtig ist jonas@example.org/neue ist null eins sieben/jetzt Lindenweg vier} |
    {null eins sieben sechs/null sechs sechs vier} {fünf fünf fünf/eins zwei drei} {null eins/neun neun acht} | neue {Adresse/Nummer}: {Sternbuschweg 112/0176 5550123} |
    {mein/der} {Name/Nachname} ist {falsch/falsch geschrieben/anders} | ich {heiße/schreibe mich} {Mayer mit ay/Katrin ohne h} | ich {bin umgezogen/hab eine neue Nummer/heiße jetzt anders} |
    {ändern Sie/ändere} {meine Telefonnummer/die Adresse/den Namen} {bitte/die ist falsch} | {Sie haben/da steht} {meinen Namen/die Straße} falsch`,
  book: `{rufen Sie/können Sie} mich {am Freitag/morgen/nächste Woche} {um vier an/um neun anrufen/um fünf an} | {heute nicht mehr/heute geht's nicht}, {rufen Sie mich morgen an/rufen Sie am Montag um drei an} |
    beim {Hotel/Salon/Café} {Krone/Adler/Sonne} um {Viertel nach zwei/halb elf/neun} |
    {freitag/mittwoch} {da hab ich eh nur bis zwölf/müssen wir zum Kinderarzt also freitag/hab ich frei} | {heute/morgen} {muss ja morgen fertig sein/geht auch} | {lieber/dann} {den zweiten/freitag/halb zwei} |
    {kann ich/könnte ich} {mit einem Menschen/mit einem Berater/mit jemand Echtem} {reden/sprechen} {am Freitag/deswegen} | ich {kann/hab Zeit} {am Donnerstag/Dienstag ab drei/morgen um zehn} |
    {tragen Sie mich/schreib mich} {für Montag/um halb zwei/am neunten} ein | {rufen Sie/ruf} mich {Freitag/mittags/morgen} {zurück/an}`,
  wait: `{Moment/halt/wart mal}, {es klingelt/der Hund muss raus/ich hol die Brille/ich guck nach} | {eine Sekunde/zwei Minuten/kleinen Moment} {bitte/noch} |
    {hoppla/sorry}, {Handy runtergefallen/das war der Hund} | ich {überlege/denk nach/such} {noch/kurz}`,
  offTopic: `{welchen Zug/welchen Bus} muss ich nehmen, {weißt du das/wissen Sie das} | {wie komm ich/wann fährt} {nach Landquart/der Bus}`,
};
