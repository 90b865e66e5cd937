// More of what people say, of many ages, regions and trades, most of it orders and questions about applying.
export const germanMore = {
  answer: `{Imkerei/Fischzucht/Mosterei} {hatten wir daheim/im Nebenerwerb}, {vierzig Völker/da hab ich alles gemacht} | ich hab {Brillen/Hörgeräte} angepasst und {den Leuten erklärt, wie man sie pflegt/Reparaturen gemacht} |
    Bestatter, da {redet man viel mit den Angehörigen/braucht man Ruhe} | {Schornsteine gekehrt/Heizungen gemessen}, {vierhundert Haushalte im Bezirk/bei jedem Wetter} | ich war Schöffin {am Amtsgericht/fünf Jahre lang} |
    {am Theater/beim Film} hab ich {Kostüme genäht/das Licht gefahren/Requisiten gebaut} | Dolmetscherin {bei Gericht/fürs Jugendamt}, {Farsi und Deutsch/meist Arabisch} | ich steuere {den Turmdrehkran/die Fähre über die Elbe} |
    {Klavierstimmer/Orgelbauer} bin ich, {hört man nicht oft/das machen nicht viele} | im Tierheim {Käfige sauber gemacht/Hunde ausgeführt}, {jeden Samstag/erst als Ehrenamt} | ich hab Drohnen geflogen für {Vermessungen/Dachinspektionen} |
    wir haben {Asphalt eingebaut/Leitplanken montiert}, {nachts auf der A7/bei vierzig Grad} | ich hab die {Gleise kontrolliert/Weichen geschmiert} bei der {Bahn/Straßenbahn} | {Baumwolle/Reis} hab ich {angebaut/geerntet} in meiner Heimat |
    {beim Steuerberater/in der Kanzlei} {Belege sortiert/die Akten geführt} | ich kümmere mich um {die Fristen/den Posteingang}, damit {nichts liegen bleibt/keiner klagt} | Schadensfälle bearbeitet, {so vierzig die Woche/Auto und Hausrat} |
    ich hab den {Kundenstamm/Umsatz} {von null aufgebaut/verdoppelt in drei Jahren} | {Solaranlagen/Wärmepumpen} {montier ich/bau ich ein}, {zwei Dächer die Woche/mit meinem Bruder} | im Labor {Wasserproben untersucht/Zellen gezüchtet} |
    ich hab {einen Podcast geschnitten/Hochzeiten fotografiert}, {dreißig im Jahr/auf eigene Rechnung} | {Nachhilfe/Deutschkurse} gegeben, {zuletzt für Geflüchtete/online und vor Ort} | {Rettungsschwimmer/Bademeister} {im Freibad/an der Ostsee}, {drei Sommer/zwei Leute rausgeholt} |
    ich hab in der {Wäscherei/Großbäckerei} {am Band gestanden/die Maschinen gefüttert} | {Parkett geschliffen/Teppich verlegt}, {Schulen und Büros/allein oder zu zweit} | bei uns {im Hort/in der Förderschule} sind {zwölf Kinder/lauter Rabauken}, ich {bastle mit denen/mach Mittagessen} |
    ich hab {Protokolle geschrieben/Einladungen verschickt} für den {Gemeinderat/Vorstand} | {Schichtübergaben/Besprechungen} hab {ich geleitet/ich verkürzt auf zehn Minuten} | ich hab {die Texte gekürzt/die Überschriften gemacht} {bei der Zeitung/für den Verein} |
    ich hab Termine {vergeben/koordiniert} für {drei Ärzte/die Monteure} | die {Speisekarte hab ich neu geschrieben/Regale hab ich neu sortiert} | gelöscht haben wir {Wohnungsbrände/einen Lkw auf der Autobahn}, {ich war am Schlauch/ich war Maschinist} |
    ich hab {Lebensläufe gelesen/Bewerber eingeladen} {in der Personalabteilung/für meine Chefin} | {Fotos/Bilder} hab ich {bearbeitet/retuschiert} {für Kataloge/im Studio} | {E-Mails beantwortet/Anrufe weitergeleitet}, {den lieben langen Tag/auf Deutsch und Französisch} |
    {Fünf Mann/Zwei Teams} {und ich vorneweg/hab ich eingeteilt} | {achtzig Kilo/zwei Tonnen} {Teig am Tag/pro Schicht} | {im Akkord/im Dreischichtbetrieb}, {das geht auf die Knochen/zwölf Jahre} | {Zwischen Weihnachten und Neujahr/Im August} war {am meisten los/immer zu} |
    {die Oberärztin/der Pfarrer/der Bürgermeister} {hat mich gelobt dafür/hat das übernommen} | {es gab/wir hatten} {eine Auszeichnung/weniger Krankmeldungen} {deswegen/im Jahr drauf} | {kein einziger/nicht ein} {Unfall/Rückruf} in {sechs Jahren/der ganzen Zeit} |
    {statt vier Stunden brauchten wir nur noch eine/anstatt einer Woche waren's nur noch zwei Tage} | die Warteliste {war auf einmal leer/hat sich halbiert} | {dreimal so viel/ein Viertel mehr} {Spenden/Anmeldungen} {als vorher/als im Vorjahr} |
    {ich hab/hab} {das Abendgymnasium/den Meister} {nachgeholt/neben der Arbeit gemacht} | mein {Bachelor/Examen} ist {in Sozialer Arbeit/von 2011} | {Schweißerpass/Sachkunde nach 34a/Jagdschein} {hab ich auch/ist noch gültig} | ein Fernkurs war das, {anderthalb Jahre/mit Zertifikat} |
    angelernt bin ich, {nicht gelernt/aber seit zwanzig Jahren dabei} | {bei der Bundeswehr/beim Zivildienst} {war ich Sanitäter/hab ich den Lkw-Schein gemacht} | Kassenwart {im Kleingartenverein/beim Sportverein}, {neun Jahre/ohne eine Beanstandung} |
    mein {Mann und ich/Bruder und ich} {hatten einen Imbiss/haben einen Hof gepachtet}, {bis zur Pandemie/elf Jahre} | ich bin {mit sechzehn/gleich nach der Schule} {in die Fabrik/auf See} | {Wien, dann Salzburg/Erst Rostock, dann Kiel} |
    {das hab ich/so was hab ich} {jeden Tag gemacht/mir selber beigebracht} | {das war/das ist} {ein Familienbetrieb/eine Klitsche mit vier Leuten/ein Konzern} | {hauptsächlich/zu achtzig Prozent} {Stammkunden/Büroarbeit} | {ein paar/zwei, drei} {Wochenenden/Stunden} im Monat |
    ich hab {denen das Programm erklärt/eine Schulung gehalten}, {fünfzehn Leute/zweimal im Jahr} | die {Lieferscheine/Stundenzettel} hab ich {abgetippt/kontrolliert} | bei Beschwerden {bin ich gerufen worden/hab ich erst mal zugehört} |
    {wir haben/man hat} {das System umgestellt/auf digital umgestellt} und {ich hab die Daten übertragen/ich war die Ansprechpartnerin} | ich hab den {Einkauf/Versand} {neu aufgezogen/übernommen}, {wie der Kollege in Rente ging/als keiner wollte} |
    {i bin/i war} {Kellnerin gwesn/bei da Müllabfuhr} | {ich bi/i bi} {Köchin gsi/bim Coop gsi} | ich {habe gearbeitet/arbeiten} {in Fabrik für Schuhe/bei Familie als Nanny/auf Schiff} | {mein Arbeit war/meine Aufgabe war} {Kartons packen/Fisch schneiden} |
    {Zustellerin/Kurierfahrer} {mit dem Lastenrad/auf Minijobbasis} | ich hab {Patientinnen aufgeklärt/Narkosen überwacht} {im OP/in der Tagesklinik} | {Stadtführungen/Weinproben} mach ich, {auf Englisch auch/bis dreißig Leute} |
    {Datenbanken gepflegt/Testfälle geschrieben/Tickets abgearbeitet}, {agil und so/in einem Team in drei Ländern} | {Ladungssicherung/Gefahrgut} {gehört dazu/hab ich gelernt} | {Hecken schneiden/Schnee räumen}, {was halt anfällt/je nach Jahreszeit} |
    {zwei Schwangerschaftsvertretungen/eine Krankheitsvertretung} {hab ich gemacht/war das} | {zum Schluss/am Ende} {war ich Filialleiter/hatte ich drei Läden} | {Anfang der Neunziger/kurz nach der Wende} {ging das los/hab ich da angefangen} |
    {das Team/die Gruppe} {war bunt gemischt/bestand aus sieben Leuten} | {weil/also weil} {die Gäste immer reklamiert haben/es zu lange gedauert hat} | {mit Outlook/über eine App} {lief alles/haben wir das geplant} |
    ich hab {Angebote verglichen/neu verhandelt}, {das hat zwölftausend gespart/dann wurd's billiger} | {die Kita/das Altenheim} hat {vier Gruppen/neunzig Plätze} | ich hab {Kabel gezogen/Schaltschränke verdrahtet}, {Neubau/auf Messen in ganz Europa} |
    {morgens/um vier} {Teig machen/Zeitungen austragen}, {mittags war Schluss/dann in die Uni} | {die Azubis/die Neuen} haben {bei mir gelernt/alle bestanden} | ich {hab gejobbt/war Werkstudent} {bei einer Versicherung/neben dem Studium} |
    {Eventtechnik/Bühnenbau}, {Festivals und Kongresse/da hab ich Licht gemacht} | {Tätowierer/Piercerin}, {eigenes Studio/sechs Jahre} | ich war {Küster/Gemeindesekretärin} {in einer kleinen Gemeinde/und hab die Konzerte organisiert} |
    {Pferde beschlagen/Reitstunden gegeben}, {am Gestüt/bei uns im Dorf} | {Sattler/Schuhmacher} {hab ich gelernt/ist mein Beruf}, {das gibt's kaum noch/bei meinem Großvater} | {Geschirr gebrannt/Schmuck gemacht} und {auf Märkten verkauft/online verkauft} |
    {Wohngruppe/Frauenhaus}, {ich war Bezugsbetreuerin/Nachtbereitschaft} | {Schuldnerberatung/Streetwork} {hab ich gemacht/war mein Bereich}, {so fünfzig Klienten/in Neukölln} | {Bohrinsel/Offshore}, {zwei Wochen drauf, zwei Wochen frei/als Elektriker} |
    ich hab {Sitzungen vorbereitet/Reisen gebucht und umgebucht} {für den Geschäftsführer/für zwölf Außendienstler} | ich hab {die Webseite gestaltet/Plakate entworfen} {für die Kirchengemeinde/nebenher} | {Videos/Schulbücher} hab ich {übersetzt/untertitelt} |
    {da gab's/da hatten wir} {keinen Chef, wir waren gleich/viel Wechsel beim Personal} | {etwa/zirka} {jeden zweiten Tag/einmal im Quartal} | {Minimum/gut und gern} {zweihundert/fünfzig am Tag} | {ein Jahr und vier Monate/knapp sieben Jahre} {waren das/ungefähr} |
    {gemessen/gezählt} {hat das die Zentrale/haben wir's mit Strichliste}, {minus zwölf Prozent/vorher neunzig, nachher fünfzig} | {selbstständig/freiberuflich} {war ich da/seit drei Jahren} | ich {bin weg/bin da gegangen}, weil {mein Vertrag auslief/wir umgezogen sind} |
    {die Arbeit selber hat mir Spaß gemacht/am meisten mochte ich den Kontakt mit den Leuten} | {Lesen und Schreiben/Pünktlich sein} {hab ich denen beigebracht/war da das Wichtigste} | {Bilanzen/Steuererklärungen} {erstell ich/hab ich vorbereitet}, {Mittelstand vor allem/rund sechzig Mandanten} |
    {Wände gestrichen/Böden gewischt/Wäsche gebügelt} {im Schichtdienst/für die halbe Straße/bis abends um zehn} | {Zum Einstieg war ich/Offiziell war ich} {Hilfskraft/Sachbearbeiterin}, {dann kam der Rest dazu/in der Praxis hab ich alles gemacht} |
    {das/so eine Station} {sind vierundzwanzig Betten/lief mit drei Leuten pro Schicht} | {ein Kollege/die Kollegin} und ich {haben uns das geteilt/waren abwechselnd dran} | {Absagen geschrieben/Verträge vorbereitet/Reisekosten abgerechnet}, {Personalbüro halt/tausend Vorgänge im Jahr} |
    ich hab {den Kunden zugehört/die Nerven behalten}, {deshalb haben die mich an die Info gestellt/auch wenn's voll war} | {Fenster/Türen/Treppen} {eingebaut/eingemessen}, {Altbau vor allem/Holz und Kunststoff} | {Hotelfach/Landwirtin/Mechatroniker}, {ausgelernt 2017/mit Auszeichnung} |
    {Oktoberfest/Weihnachtsmarkt/Skihütte}, {jede Saison/zehn Maß auf einmal} | {die Anlage stand dauernd still, dann hab ich einen Wartungsplan gemacht/das Lager war ein Chaos, ich hab's sortiert} | {Geduld/Rechnen} {kann ich gut/braucht man da viel} |
    {zwei Lehrlinge/vier Praktikantinnen} {hatte ich unter mir/hab ich ausgebildet} | {bis heute/noch immer} {mach ich das/hängt mein Plan dort an der Wand} | {am Flughafen Koffer verladen, sechs Jahre lang/im Hafen Container gelöscht, bei Wind und Wetter} |
    {Termine, Rezepte, Telefon/Sitzungen, Protokolle, Reisen/Anmeldungen, Schlüssel, Beschwerden} | {Bestellungen, Retouren, Inventur/Ablage, Briefe, Post/Dienstpläne, Urlaub, Krankmeldungen}`,
  others: `{hast du/wer hat} {meinen Schlüssel gesehen/den Müll rausgebracht}, {Schatz/Micha} | {nimm/tu} {die Füße vom Tisch/den Finger aus der Nase} | {ich komm gleich/zwei Minuten noch}, {Mäuschen/Papa redet noch} | hier bitte, der Rest ist für Sie |
    {einmal/zweimal} {Pommes rot-weiß/Currywurst} {zum Mitnehmen/bitte} | {die Waschmaschine/der Trockner} {ist durch/piept} | {Oskar/Mia}, {das ist Papas Telefon/iss deine Banane/lass die Katze los} | {nächster Halt/an der Ampel} {müssen wir raus/links} |
    {psst/leise}, {das Baby schläft/ich hab jemanden am Apparat} | {wo willst du/wo wollt ihr} denn {hin/schon wieder hin} | {den Kassenzettel/eine Tüte} {brauch ich nicht/bitte noch} | {hier/da} ist {aber nicht der Parkplatz/besetzt} |
    {hat es/hat's} {geschmeckt/wehgetan}, {Schätzchen/Bub} | {die Oma/der Opa} {schläft/kommt zum Kaffee} | {Mensch/Mann}, {pass doch auf/fahr doch} | {sag Tante Inge Hallo/gib Pfötchen} | {wie viel/was} macht das {zusammen/dann} | ach, {der Nachbar mäht schon wieder/jetzt regnet's rein} |
    {Frau Doktor/Herr Meier}, {ich bin gleich bei Ihnen/Zimmer drei ist frei} | {stell/stellt} {die Kiste ins Lager/die Räder in den Keller}, {danke/ja} | {zu mir/bei Fuß}, {Rocky/Luna} |
    {Kinder/Jungs}, {Schuhe aus/nicht so laut} | {gib her/lass mal sehen}, {du Schlingel/Opa} | {die Nudeln/die Kartoffeln} {sind gleich fertig/kochen über} | {wir sehen uns nachher, Schatz, ich telefoniere noch/gleich, Mama, ich bin am Telefon} | {Rechnung/Zahlen} bitte | {der Hund muss raus/die Katze kotzt}`,
  no: `{nein/ne}, {das klingt gar nicht nach mir/da ist was falsch angekommen} | {so hab ich/so hätt ich} das {nicht gemeint/nie formuliert} | {das ist/das war} {völlig daneben/so nicht richtig} | {auf gar keinen Fall/unter keinen Umständen} | {nee du/nein du}, {so nicht/lieber nicht} |
    das kannst du vergessen | {nein bitte/bitte} nicht {aufschreiben/übernehmen} | da hast du {mich falsch verstanden/was durcheinandergebracht} | das passt so {nicht/gar nicht} | na, {des stimmt ned/so is des ned} | nei, {das stimmt nöd/so nöd} | nicht richtig`,
  show: `lass mich {mal draufschauen/mal reinschauen} | darf ich mal sehen, was da jetzt steht | tun Sie mir den mal {auf den Schirm/her} |
    ich möcht ihn gern mit eigenen Augen sehen | wo ist denn jetzt mein Lebenslauf, {ich seh nix/ich seh den gar nicht} | hol den Lebenslauf mal nach vorn |
    Lebenslauf {aufmachen/anzeigen/bitte einblenden} | kann man den irgendwo angucken | ich will den Lebenslauf vor mir haben |
    machen wir den Lebenslauf mal auf, {dann reden wir weiter/dann seh ich's auch} | bitte Lebenslauf zeigen, ich will schauen |
    ich würd mir den Lebenslauf gern selber durchlesen | zeig her das Ding | zeigen Sie mir den [deutschen] Lebenslauf |
    ich möcht den [kurzen] Lebenslauf offen haben | magst ma den Lebenslauf amoi zeigen | chasch mer de Lebenslauf zeige | klick mir den Lebenslauf mal auf`,
  showDraft: `wo ist der Entwurf hin | der Entwurf ist weg, {holen Sie den wieder/zeigen Sie ihn noch mal} | ich möchte sehen, wie der Entwurf aussieht |
    tun Sie die Vorschau wieder hin | zeig mir, was du da gerade geschrieben hast | lass mich den Entwurf {noch mal/schnell} sehen | Entwurf einblenden bitte |
    kann ich eine Vorschau haben | wie schaut denn der Entwurf aus | mach die Vorschau noch mal auf, ich war zu schnell | den neuen Entwurf will ich sehen`,
  write: `dann {mach/bau/schreib} mir halt einen Lebenslauf {draus/aus dem allen} | könnten Sie aus dem, was ich erzählt hab, einen Lebenslauf machen |
    setz mir bitte einen Lebenslauf auf | jetzt schreib den Lebenslauf mal zusammen | ich bräuchte den Lebenslauf auch noch {auf Englisch/auf Thai} |
    mach eine zweite Fassung auf Englisch | bitte einen frischen Lebenslauf, der alte {taugt nix mehr/ist uralt} | so, genug erzählt, schreiben Sie ihn jetzt |
    können Sie den Lebenslauf nun fertig schreiben | ich hätt gern einen neuen Lebenslauf mit allem drin | erstellen Sie bitte einen Lebenslauf auf Deutsch |
    machst du mir jetzt den Lebenslauf | einen [schlichten] Lebenslauf bitte schreiben | schreib einen Lebenslauf, den {auch der Computer lesen kann/die Software versteht} |
    tippen Sie mir das als Lebenslauf zusammen | leg los und schreib den Lebenslauf | den Lebenslauf ganz neu aufsetzen bitte`,
  rewriteAll: `bring alle Lebensläufe auf den neuesten Stand | kannst du das gleich in {alle/sämtliche} Lebensläufe übernehmen | meine neuen Antworten sollen überall rein, in jeden Lebenslauf |
    schreib die Lebensläufe alle noch mal neu | aktualisieren Sie bitte {beide/alle} Lebensläufe | die anderen Lebensläufe auch neu machen |
    nimm das, was ich heut erzählt hab, in alle Lebensläufe mit | alle Fassungen bitte mit den neuen Antworten | jeder Lebenslauf soll das von heute kriegen`,
  saveDraft: `der Entwurf ist {gut/in Ordnung}, den {behalten wir/können Sie sichern} | sichern, bevor {was passiert/der Akku leer ist} | leg den Entwurf so ab |
    bitte nicht verlieren, speicher den Entwurf | den Stand jetzt festhalten | ich will, dass der Lebenslauf so gespeichert wird | so, und jetzt abspeichern den Lebenslauf |
    Entwurf übernehmen | die neue Fassung gefällt mir, nehmen wir die | speicher mal zwischen | den Lebenslauf so ablegen bitte | drück auf speichern für den Entwurf`,
  undo: `ach du Schreck, {mach das zurück/stell das zurück} | das hätt ich nicht ändern sollen, {zurück damit/mach's rückgängig} | die Änderung {war nix/gefällt mir nicht}, nimm die zurück |
    geh mal einen Schritt zurück mit dem Text | kann man das ungeschehen machen | so wie's eben war, war's besser | nimm das von gerade wieder zurück |
    {hoppla/oje}, das wollte ich so nicht, zurück bitte | den Satz von vorhin will ich wiederhaben | ich hab's mir anders überlegt, wieder wie vorher |
    du hast was kaputtgemacht, stell das wieder her | bitte machen Sie die Änderung wieder weg | das letzte bitte annullieren | mach's wieder so wie's war |
    vorher hat's mir besser gefallen, {zurückstellen/geht das zurück} | den alten Satz bitte wieder hin | ist nicht besser geworden, wieder zurück |
    wie krieg ich den alten Text zurück | des war vorher schöner, tu's wieder zruck | Änderung verwerfen`,
  redo: `nee, doch die {geänderte/neue} Version | war doch besser mit der Änderung, {mach sie wieder rein/wieder her damit} | jetzt hab ich zu viel zurückgenommen, wieder vor |
    die Änderung war doch gut, noch mal bitte | einen Schritt wieder vor | nimm doch die neue Fassung | stell die Änderung wieder her | doch so wie eben geändert |
    die zurückgenommene Änderung {doch wieder rein/noch mal anwenden}`,
  original: `ich will wieder {den allerersten Text/die Urfassung} | alles verwerfen und zurück auf Anfang | setz den ganzen Lebenslauf zurück |
    gib mir das, was ich hochgeladen hatte, wieder | alles, was wir geändert haben, wieder raus | zurück zur allerersten Version | das Original war besser, nimm das |
    alle Änderungen rückgängig, wirklich alle | so wie er ganz am Anfang war, bitte`,
  hide: `mach den Lebenslauf {wieder zu/wieder weg} | ich hab's gesehen, {kann zu/kannst zumachen} | nimm den Lebenslauf vom Schirm | der Entwurf kann jetzt weg vom Bildschirm |
    Lebenslauf schließen, danke | das Fenster mit dem Lebenslauf bitte zu | Vorschau wieder zumachen | blend den Lebenslauf aus`,
  hideDesigns: `mach die Designs {wieder zu/weg} | die Vorlagen {können zu/brauch ich nicht mehr sehen} | Auswahl mit den Vorlagen schließen | blenden Sie die Designs aus | genug Designs geguckt, zumachen | die Vorlagen bitte ausblenden`,
  download: `kann ich den {aufs Handy laden/mit nach Hause nehmen/ausgedruckt haben} | wie krieg ich das jetzt {auf Papier/auf meinen Stick} | ich bräuchte den Lebenslauf als Word |
    gib mir das als PDF, {die wollen das so/ich muss das hochladen} | drucken bitte | Lebenslauf runterladen | wo kann ich das runterladen | ich will die Datei haben |
    mach mir eine Datei {draus/zum Verschicken} | {pdf/als word datei} bitte | ich möchte Lebenslauf drucken, wie geht | können Sie den Lebenslauf ausdrucken |
    den zieh ich mir jetzt runter | lade mir den Lebenslauf herunter | speicher den Lebenslauf auf meinen Computer | gibt's den auch als Datei |
    ich brauch einen Ausdruck fürs Amt | exportier das mal als PDF | kann mein Sohn das ausdrucken, mach eine Datei`,
  shorter: `das ist ja ein halber Roman, {kürzer bitte/mach kürzer} | da {schläft man ja ein/liest doch keiner zu Ende}, kürz das | {knapper/kompakter/straffer} bitte |
    das [Profil] auf zwei Sätze {eindampfen/runter} | kannst du den Teil über [die Spedition] zusammenstreichen | bei [der Ausbildung] steht zu viel, mach's kürzer |
    geht das auch in einem Satz | das muss kürzer werden | halb so lang reicht | die Hälfte reicht doch beim [Einstieg] | der Punkt mit [den Bestellungen] ist viel zu lang geraten |
    fass das mit [der Messe] kurz zusammen | kürz mal ordentlich | der Lebenslauf hat drei Seiten, das muss auf eine | zu viel Text | das ist zu viel auf einmal, mach's knapper |
    alles ein bisschen straffen | bitte machen kurz | des is ma z'lang | die [Beschreibung] darf ruhig kürzer sein | weniger Worte bei [der Kita] |
    komm schneller auf den Punkt im [Profil] | schreib das knapper | den langen Satz da {halbieren/kürzen}`,
  stronger: `das {haut keinen vom Hocker/reißt keinen mit}, {mach da mehr draus/das muss besser klingen} | da fehlt der Schwung | mach das [Profil] ein bisschen {knackiger/überzeugender} |
    ich klinge da wie ein Anfänger, das kann mehr | das mit [der Schichtleitung] darf ruhig kräftiger rüberkommen | hol mehr aus [den Jahren im Lager] raus |
    das verkauft mich unter Wert, {stärker bitte/schreib's besser} | kannst du den Satz zu [den Azubis] aufwerten | bisschen mehr Pfeffer rein |
    die [Überschrift] klingt lasch | mach mal was Überzeugendes aus [dem ersten Punkt] | das klingt so lala, das soll mehr Eindruck machen | das muss mehr hermachen |
    das [Profil] ist zu bescheiden | stell mich besser dar bei [der Pflege] | klingt langweilig, peppen Sie das auf | die sollen merken, dass ich was kann, mach das stärker |
    das ist so fad geschrieben | kräftigere Wörter bitte | das darf selbstsicherer klingen`,
  plainer: `{wer redet denn so/so redet doch kein Mensch}, schreib normal | das versteht mein {Chef/Meister} nicht, einfacher | bitte ohne {Fremdwörter/Fachchinesisch} |
    ich bin Maurer, kein Professor, {schreib's einfach/mach das schlichter} | das ist mir zu hochtrabend | weniger Blabla im [Profil] | mach das normaler, ich bin kein Manager |
    das klingt wie aus der Werbung, schlichter | bitte einfache Worte, ich muss selber verstehen | schreib das [Profil] so, wie ich schwätz | geht's auch in normalem Deutsch |
    nicht so dick auftragen bitte | die [Zusammenfassung] klingt so gestelzt | runter vom hohen Ross, schlichter bitte | zu viele schlaue Wörter | mach den Satz mit [der Anlage] verständlicher |
    das klingt nach Roboter, mach's menschlicher | das soll nach mir klingen, nicht nach einem Anwalt | a bissl einfacher schreiben | weniger Englisch da drin, sag's auf Deutsch`,
  fix: `schau mal nach {Tippfehlern/Rechtschreibfehlern} | ich hab's nicht so mit der Rechtschreibung, {guck da mal drüber/geh da mal drüber} | sind da noch Fehler drin, dann mach die weg |
    bitte Kommas prüfen | da fehlt ein {Komma/Buchstabe} bei [der Adresse] | das schreibt man doch anders, korrigier das | kannst du {Korrektur lesen/das mal gegenlesen} |
    mein Deutsch ist nicht gut, bitte machen richtig | groß und klein stimmt nicht, verbesser das | [Gastronomie] ist falsch geschrieben | die Grammatik stimmt nicht, bitte ausbessern |
    mach die Schreibfehler raus | ich bin Legastheniker, bitte die Fehler rausholen | im zweiten Satz fehlt ein Wort, bessern Sie das aus | Rechtschreibprüfung bitte | der Satz mit [dem Kran] ist grammatisch falsch`,
  reword: `kannst du das {anders sagen/anders ausdrücken/schöner formulieren} | {probier's noch mal/mach einen neuen Versuch} mit [dem ersten Satz] | das {liest sich komisch/klingt holprig}, formulier das um |
    hast du noch eine andere Formulierung | der Satz über [die Baustelle] ist unglücklich formuliert | so würd ich das nicht schreiben, anders bitte | den [Einstieg] noch mal neu bitte |
    jeder Satz fängt gleich an, wechsel da mal ab | der Teil mit [den Kindern] klingt merkwürdig, schreib ihn um | gib mir einen anderen Vorschlag dafür | schreib den [letzten] Satz mal um |
    ich find die Formulierung nicht gut | versuch's mal mit anderen Worten | das [Profil] bitte anders anfangen | den Satz mit [der Inventur] etwas eleganter | überarbeite den Abschnitt [Ausbildung] |
    das ist schief formuliert | lass dir was anderes einfallen für [den Anfang]`,
  compose: `oben fehlt noch was über mich, {schreib du was/denk dir was aus} | ich weiß nicht, was ich als [Überschrift] nehmen soll, mach du | ein paar Sätze über mich für den Anfang bitte |
    kannst du mir ein [Kurzprofil] schreiben | da ist noch kein [Profil], schreib eins | mach einen schönen [Einstieg] für oben | formulier mir eine [Zusammenfassung] aus dem, was ich gesagt hab |
    ein Satz zu [meiner Zeit bei der Feuerwehr] fehlt, schreib den | mir fehlt ein [Titel] ganz oben | schreib was Nettes über mich als Einleitung | ich hätt gern so einen Absatz [über mich] |
    setz ein kurzes [Profil] davor | einen neuen Punkt zu [den Schulungen] schreiben bitte`,
  remove: `{muss das/das muss doch nicht} da stehen, nimm [den Minijob] raus | [die Hauptschule] kann {weg/raus/verschwinden} | das geht keinen was an, streich [die Scheidung] |
    wirf [das Praktikum] raus | [meine Hobbys] {fliegen raus/interessieren keinen, weg damit} | schmeiß den Satz über [Teamgeist] weg | das steht doppelt da, eins davon löschen |
    lösch bitte den [vierten] Punkt | das mit [dem Chor] ist mir peinlich, raus damit | können Sie [das Geburtsdatum] entfernen | ohne [die Referenzen] bitte | nimm [den alten Chef] da raus |
    den Absatz brauchen wir nicht, löschen | [die Zeitarbeit] will ich nicht mehr drin haben | bitte weg machen [Foto] | streich alles mit [Callcenter] | [die zwei Wochen im Lager] kannst du rauswerfen |
    das Wort [teamfähig] kann ich nicht mehr hören, raus | nehmen Sie bitte die Zeile mit [dem Angeln] heraus | die Überschrift [Sonstiges] löschen | tu [die Telefonnummer vom Chef] weg |
    der Punkt über [die Kaffeemaschine] ist albern, streichen | den ganzen Abschnitt [Interessen] weg | lösch den Absatz über [die Schulzeit]`,
  replace: `statt [Putzfrau] schreib [Reinigungskraft] | da steht [2012], {das muss [2013] heißen/mach [2013] draus} im Lebenslauf | tausch das Wort [Boss] gegen [Vorgesetzter] |
    nenn mich nicht [Hilfskraft] sondern [Mitarbeiterin] im Lebenslauf | wo [Lager] steht, schreib [Logistik] | aus [Verkäufer] mach [Fachverkäufer] | [Kunden] statt [Leute] bitte im Text |
    in der ersten Zeile [und] durch [sowie] ersetzen | schreib überall [Gäste] und nicht [Kunden] | die Überschrift soll [Koch] heißen, nicht [Küchenhilfe] | ändere im Lebenslauf [Mannheim] auf [Ludwigshafen] |
    das Wort [Job] klingt billig, nimm [Stelle] | wo [ich denke] steht, soll [ich weiß] stehen | [arbeitslos] bitte durch [Familienzeit] ersetzen | [drei Filialen] ändern in [vier Filialen] im Text |
    tausch [nett] gegen [freundlich] aus | bei der Firma [GmbH] statt [AG] eintragen`,
  edit: `{ich hab eine neue Mail/meine Mailadresse hat sich geändert}, trag die ein | wir sind {umgezogen/weggezogen}, die Adresse stimmt nimmer | meinen Namen jetzt mit {Doppelnamen/Bindestrich} schreiben, ich hab geheiratet |
    den Führerschein {nicht vergessen, der muss rein/bitte noch dazu} | setz [die Ausbildung] unter [die Berufe] | das Neueste soll oben stehen | die Reihenfolge {stimmt nicht/ist falsch rum}, dreh die um |
    nimm noch [Englisch] bei den Sprachen auf | pack [den Ersthelferkurs] mit rein | bei [der Kantine] fehlt das Jahr, {trag 2016 ein/mach 2016 hin} | mach aus dem Absatz eine Liste |
    ich will [die Sprachen] weiter oben haben | trag meine Handynummer ein | schreib meinen Namen {richtig groß/ganz oben hin} | das Ganze bitte auf {Englisch/Französisch} übersetzen |
    ergänz bei [der Pflege], dass ich Nachtdienst hatte | mehr über [den Verkauf] und weniger über [das Lager] | noch eine Zeile zu [meinem Ehrenamt] dazu | füg eine Rubrik [Weiterbildung] ein |
    mach das passend für {die Stelle im Hotel/die neue Stelle} | schieb [das Praktikum] nach unten | die beiden Jobs bei [Rewe] zusammenlegen | bitte schreiben dazu ich kann Gabelstapler |
    das Datum bitte immer mit Monat und Jahr | meine alte Festnetznummer gibt's nicht mehr, nimm das Handy | die Firmennamen fett machen | [Excel] gehört noch zu den Kenntnissen |
    tu [die Meisterschule] noch nei | den Abschnitt [Kenntnisse] nach vorne ziehen | schreib in der Ich-Form | unterstreich die Überschriften | setz meinen Wohnort dazu, ohne Straße`,
  design: `das sieht aus wie {vom Amt/von neunzehnhundertachtzig}, {hast du was Schöneres/gibt's was Frischeres} | mach das mal {bunter/schlichter/eleganter} vom Aussehen | eine andere Farbe bitte |
    ich hätt's gern in {Grün/Dunkelrot} | die Schrift ist {so klein/so dünn}, größer bitte | welche Vorlagen habt ihr | zeig mal die Vorlagen | was gibt es noch für Designs |
    nimm die Vorlage mit {dem Streifen/zwei Spalten} | das Design gefällt mir nicht | kann man da eine schönere Schrift nehmen | sieht langweilig aus, anderes Design | ich möcht ein anderes Muster |
    bitte andere Farbe, blau schön | gibt's das Layout auch mit Foto | das Design [Hafen] gefällt mir, nimm das | wechsel mal die Vorlage | irgendwas Modernes vom Layout her | optisch ist das nix | der soll schicker aussehen`,
  spacing: `das {klebt ja alles aneinander/ist so gequetscht}, {mehr Luft bitte/lass mehr Platz} | mach mal mehr Luft zwischen die Zeilen | der Rand ist viel zu {breit/dick} |
    links und rechts weniger Rand | da ist so viel weißer Platz, {mach das enger/rück das zusammen} | die Abstände sind zu groß | Zeilenabstand {kleiner/größer} bitte | rück die Abschnitte weiter auseinander |
    bisschen mehr Luft oben | alles ein wenig enger zusammen | zwischen den Stellen mehr Abstand | Seitenränder schmaler machen |
    {der Text steht so eng beieinander/das Ganze braucht mehr Weißraum} | {den Rand links kleiner/den Abstand unten größer} machen`,
  read: `{kannst du/könnten Sie} mir das {laut vorlesen/mal vortragen}, meine Augen {sind schlecht/tun weh} | wie hört sich das jetzt an, lies mal | lies mir den Teil mit [der Werkstatt] vor |
    ich kann nicht gut lesen, bitte vorlesen | was hast du über [die Bäckerei] geschrieben | was steht ganz oben | was steht denn bei [Kenntnisse] drin | lies den [ersten] Absatz |
    ich sitz im Auto, lies mir den Lebenslauf vor | trag mir den Lebenslauf von oben bis unten vor | was steht jetzt im Lebenslauf über [meine Ausbildung] | sag mir mal, wie der Satz jetzt lautet |
    liest du mir die [Überschrift] vor | und was steht darunter | wie fängt der Lebenslauf an | wie lautet das [Profil] jetzt | ich bin blind, ich brauch das vorgelesen | les mal vor, was du hast |
    den Text einmal laut bitte | lies mir nur [die Berufe] vor`,
  book: `{hätten Sie/hast du} [am Dienstag] Zeit für mich, dann {trag mich ein/nehm ich das} | ich {würd/tät} gern [nächste Woche] noch mal {mit wem reden/telefonieren} | Termin bitte, [Donnerstag früh] |
    machen wir [Montag um acht] fest | schreib mich für [Freitag zwölf Uhr] auf | [übermorgen] nach Feierabend {ginge/tät's gehen} | ruf mich [morgen um sechs] an | können wir uns [am Wochenende] zusammensetzen |
    [Samstag Vormittag] wär mir recht | ich brauch einen Beratungstermin | kann ich mit einem Berater sprechen, am besten [heute noch] | [viertel nach drei am Mittwoch], passt das |
    ich nehm den um {neun/halb elf} | der erste freie Termin {ist meiner/bitte} | mach mir was aus für [den zwölften] | Termin für [nächsten Montag] eintragen | setz mir einen Termin rein |
    ich will Termin [Donnerstag], bitte | dann treffen wir uns [am Freitag um vier] | kann mich [morgen Mittag] jemand zurückrufen | ginge auch [abends nach sieben] | könnten wir [in einer Woche] wieder sprechen |
    gib mir einen Termin, wenn die Schicht vorbei ist | [am ersten um neun] bitte reservieren | den Termin um {drei/vierzehn Uhr} bitte buchen | ja den um zehn buchen Sie mir`,
  move: `{mir ist was reingerutscht/ich muss länger arbeiten}, {können wir schieben/geht's später} | [Montag] geht doch nicht, {lieber [Dienstag]/kann ich [Mittwoch] kommen} | das Gespräch bitte {nach hinten/nach vorne} schieben |
    können wir den Termin tauschen | ich hab da Frühschicht, gib mir einen anderen Termin | statt [um zehn] lieber [um elf] | verlegen wir das Gespräch auf [den Nachmittag] | der Termin passt mir nicht mehr, was anderes |
    schieb den Termin auf [übermorgen] | leg mir den Termin früher | ich komm nicht rechtzeitig, {eine halbe Stunde später/machen wir's später} | den Termin [morgen] bitte um eine Stunde verschieben |
    ich muss da zum Arzt, Termin bitte verlegen | Termin ändern auf [Freitag] | unser Treffen einen Tag später bitte | der Kleine ist krank, wir müssen den Termin verschieben | könnten wir das Treffen auf nach den Feiertagen legen`,
  cancel: `{den Termin schaff ich nicht/aus dem Termin wird nix}, {streichen Sie ihn/sag bitte ab} | ich hab's mir überlegt, den Termin brauch ich doch nicht | nimm mich da raus [am Montag] |
    [morgen] fällt flach | sag denen, ich kann nicht kommen | der Termin hat sich erledigt | mach den Termin {weg/raus} | ich will das Gespräch nicht mehr, absagen | alle Termine löschen bitte |
    bitte Termin löschen, ich arbeiten | kann ich den Termin noch absagen | ich lieg mit Fieber im Bett, sag den Termin ab | den Termin [am Freitag] stornieren | aus dem Treffen wird nichts |
    ich trete vom Termin zurück | den Beratungstermin bitte annullieren | das Telefonat [heute Abend] bitte absagen | ich muss unser Gespräch leider canceln`,
  times: `was {hätten Sie/hast du} denn {noch frei/im Angebot an Terminen} | wann {geht's denn/ginge was} [diese Woche] | gibt's [am Samstag] auch Termine | geht bei euch auch abends was |
    welche Uhrzeiten gibt es [am Donnerstag] | wann ist der früheste Termin | sind [morgen] noch Termine frei | wann wär denn jemand da | sag mir die freien Termine | ist [nach sechzehn Uhr] was frei |
    an welchen Tagen kann man mit jemandem sprechen | wie sieht's [nächste Woche] bei Ihnen aus | welche Termine sind noch zu haben | ist [Mittwoch] schon voll | haben Sie auch was am Abend frei |
    wann habt ihr offen für Gespräche | was gibt's für freie Zeiten | hättest du [heute] noch ein Plätzchen frei |
    wann ist denn der nächste freie Termin`,
  meetings: `wann {war das noch mal mit dem Termin/muss ich noch mal kommen} | hab ich {diese Woche/morgen} einen Termin bei euch | ich hab vergessen, wann wir reden | steht bei mir was im Kalender |
    welche Termine stehen an | sag mir noch mal die Uhrzeit vom Termin | Termine anzeigen | ist mein Termin noch drin | hatten wir nicht was ausgemacht | wann ruft ihr mich an |
    an welchem Tag ist das Gespräch | wie viele Termine hab ich | zeig mal, was ich gebucht hab | wann ist der Beratungstermin noch mal`,
  score: `{wie steh ich da/was hab ich erreicht} beim Check | wie viele Punkte {sind's jetzt/hab ich jetzt} | ist der Lebenslauf {gut genug/schon besser} laut Prüfung | was bemängelt die Prüfung |
    wo hab ich Punkte verloren | welche Note kriegt mein Lebenslauf | taugt mein Lebenslauf was | wie bewertest du meinen Lebenslauf | was kann man an dem Lebenslauf noch verbessern |
    wie viel Prozent hat er jetzt | würde der Lebenslauf beim Computer durchkommen | ist die Punktzahl gestiegen | was drückt die Punkte | Bewertung vom Lebenslauf bitte`,
  aboutMe: `was {hast du/haben Sie} {bisher von mir/alles über mich} beisammen | was steht bei euch über mich | zähl mal auf, was du von mir weißt | welche Angaben von mir sind bestätigt |
    was weißt du eigentlich schon alles von mir | wie viel hab ich schon bestätigt | welche Fakten habt ihr zu meiner Person | fass zusammen, was du über mich weißt | sag mir, was du dir über mich gemerkt hast`,
  search: `hab ich {irgendwo/schon mal} was von [dem Kranschein] gesagt | such mal nach [Hygiene] | wo {steht das mit/war das mit} [der Abendschule] | was hatte ich zu [meinem Chef] gesagt |
    finde die Stelle mit [dem Umzug] | kommt [Buchhaltung] irgendwo vor | schau nach, ob [Französisch] drinsteht | was hab ich damals über [die Messe] erzählt | steht [das Praktikum] in meinen Unterlagen |
    hab ich [die Feuerwehr] schon erwähnt | in welchem Dokument steht [SAP] | durchsuch meine Unterlagen nach [Schweißen] | was hatte ich bei [Teamgröße] geantwortet | gibt's in meinen Papieren was zu [Erste Hilfe]`,
  resumes: `{welche/was für} Lebensläufe liegen denn da | wie viele Lebensläufe hab ich {mittlerweile/eigentlich} | gibt's schon einen fertigen Lebenslauf von mir | liste meine Lebensläufe auf |
    ist der Lebenslauf {jetzt fertig/soweit} | kann der Lebenslauf so raus oder fehlt noch was | hab ich hier noch einen alten Lebenslauf | wann ist der Lebenslauf fertig | welcher Lebenslauf ist der neueste`,
  documents: `wo {sind/liegen} meine {Sachen/ganzen Unterlagen} | ich such meine hochgeladenen {Dateien/Zeugnisse} | mach mal den Ordner mit meinen Unterlagen auf | Dokumente anzeigen |
    zeig mir alles, was ich hochgeladen hab | bring mich zu meinen Dokumenten | wo find ich das Anschreiben von letzter Woche | ich will an meine Dateien ran | öffne die Dokumente |
    wo sind die ganzen Papiere gelandet | die Seite mit meinen Unterlagen bitte`,
  account: `ich {komm nicht mehr rein/hab mein Passwort vergessen}, wo {kann ich das ändern/stell ich das um} | wo {lösch ich/kündige ich} mein Konto | zu den Einstellungen bitte | Einstellungen aufmachen |
    ich will eine andere Mailadresse für die Anmeldung | wo stell ich die Sprache um | ich möcht mein Konto sehen | wo kann ich mein Passwort neu machen | Kontoeinstellungen | mach die Einstellungen auf`,
  tailored: `wo ist der Lebenslauf, den du {für [die Klinik]/auf [die Stelle bei Bosch]} zugeschnitten hast | mach den angepassten für [das Hotel] auf | zeig mir die zugeschnittenen Lebensläufe |
    welche Lebensläufe sind auf eine Stelle angepasst | der auf [die Spedition] angepasste Lebenslauf bitte | hol den Lebenslauf für [den Kindergarten], den angepassten | angepasste Lebensläufe anzeigen`,
  mail: `schick {mir's/mir das} an meine {Mail/E-Mail-Adresse} | kann ich das {gemailt/per Mail} kriegen | ich will das am Computer nachlesen, mail mir das | schreib mir [die Fragen] per Mail |
    mail mir [was wir heute gemacht haben] | bitte schicken E-Mail mit [alle Fragen] | eine Mail mit [den offenen Punkten] wär gut | [die Zusammenfassung] bitte in mein Postfach | schicken Sie mir eine Mail mit [der Liste]`,
  screen: `was {seh ich da/ist das da} {gerade/vor mir} auf dem Bildschirm | was steht da auf dem Schirm, ich kann's nicht lesen | wo bin ich hier gelandet auf der Seite | erklär mir mal, was da auf dem Bildschirm ist |
    siehst du, was ich sehe | kannst du sehen, auf welcher Seite ich bin | was wird mir hier angezeigt | beschreib mir den Bildschirm`,
  press: `{drück/klick} du mal auf [Weiter] | kannst du für mich auf [Senden] drücken | geh auf [Bestätigen] | tipp auf [Abbrechen] | den Knopf [Neu] bitte anklicken | ich treff den Knopf nicht, drück du [Speichern] |
    klick mal [Weiter] an | drücken Sie bitte den Button [Fertig] | auf [Anmelden] klicken`,
  assist: `ich {find mich nicht zurecht/kenn mich nicht aus}, {führ mich zu [den Stellen]/bring mich auf [die Startseite]} | wo muss ich [mein Foto hochladen], mach das mal mit mir | ich komm bei [dem Formular] nicht weiter, hilf mir |
    geh mal zur Seite mit [den Stellen] | zurück auf die vorige Seite | eine Seite weiter | wie kann ich [ein Zeugnis hochladen], zeig mir das | scroll mal runter | mach das Menü auf |
    ich will zu [meinen Nachrichten] | öffne die Seite [Bewerbungen] | bring mich wieder nach ganz vorn | füll das [Formular] mit mir aus | blätter mal um | geh wieder auf die Hauptseite | kannst du [die Liste] wieder aufklappen |
    {geh/spring} noch mal eine Seite zurück | mach bitte {die Seite mit den Fragen/das Menü oben} auf | wie lad ich [das Foto] hoch, hilf mir mal`,
  photo: `{kommt/gehört} da heut noch ein Bild {drauf/rein} | ich {mag keine Fotos/seh auf Fotos furchtbar aus}, {muss das sein/geht's auch ohne} | muss ich extra zum Fotografen | was für ein Foto nimmt man da |
    ist ein Bild Pflicht | wollen die ein Foto {sehen/von mir haben} | kann ich das Urlaubsfoto nehmen | ist das schlimm ohne Foto | mit Kopftuch auf dem Foto, ist das okay | soll ich auf dem Bild lächeln |
    kann ich das Foto vom Ausweis nehmen | bringt ein Foto Vorteile | in der Schweiz mit Foto oder ohne | in Österreich will man doch ein Foto, oder | wie alt darf das Foto sein | was zieh ich an fürs Bewerbungsfoto`,
  personal: `{geht die das was an/müssen die wissen}, {dass ich drei Kinder hab/wie alt ich bin} | ich will nicht, dass mein {Alter/Geburtsjahr} drinsteht, {geht das/darf man das} | muss ich angeben, dass ich {geschieden/schwanger} bin |
    muss da stehen, wo ich geboren bin | schreibt man {heute noch/überhaupt noch} ledig oder verheiratet rein | soll mein Schwerbehindertenausweis rein | muss ich sagen, dass ich Asyl hab |
    kommt der Beruf von den Eltern rein | schreibt man die Religion hin | soll die Staatsbürgerschaft drauf | muss ich meine Krankheit angeben | sollen die wissen, dass ich alleinerziehend bin |
    muss ich sagen ich habe Baby | darf ich mein Geburtsdatum weglassen | wollen die meine Steuernummer | brauchen die meine komplette Adresse | muss meine Vorstrafe rein`,
  sent: `hast du das {jetzt an die Firma geschickt/schon irgendwo hingeschickt} | {kriegen die/bekommt der Chef} das jetzt automatisch | nicht dass das schon raus ist | wer schickt das jetzt los |
    muss ich das {zur Post bringen/denen selber mailen} | ist meine Bewerbung angekommen | wann geht das raus | können Sie das für mich hinschicken | und wie kommt das jetzt zu denen |
    hat die Firma das schon | schickst du die Bewerbung ab oder ich | wird das direkt an den Arbeitgeber gesendet | du schickst aber nix ohne mich weg, oder | ist die Bewerbung verschickt worden`,
  cost: `was {krieg ich dafür abgezogen/verlangt ihr dafür} | ich hab kein Geld, {kostet das was/geht das trotzdem} | zahlt das das {Arbeitsamt/Jobcenter} | ist der Anruf {teuer/umsonst} |
    ist das wirklich gratis | kommt da am Ende eine Rechnung | was kostet der Spaß | muss ich eine Kreditkarte angeben | wird das irgendwann kostenpflichtig | ist das ein Abo oder wie | muss ich bezahlen |
    kostet das Herunterladen extra | wie viel macht das |
    was kostet das ganze eigentlich | kostet mich das was`,
  belongs: `{schreibt man/tut man} {Hobbys/die Grundschule} heut noch rein | ich hab {mal Zeitungen ausgetragen/die Oma gepflegt}, {zählt das/gehört das rein} | ist der Schwimmtrainerschein für ein Büro wichtig |
    soll der Jagdschein rein | kann ich das mit {dem Garten/der Band} erwähnen | interessiert das jemanden, dass ich Fußball spiel | muss jede Schulung rein | ist es gut, wenn ich den Kirchenchor reinschreibe |
    gehört Babysitten in den Lebenslauf | soll ich Schwarzarbeit reinschreiben | gehören die Computerkurse von früher dazu | bringt mir das Ehrenamt was für die Bewerbung | wär der Sprachkurs interessant für die |
    was muss überhaupt alles rein | was gehört da eigentlich rein | zählt Kinder großziehen was | lohnt es sich, die Feuerwehr zu nennen | muss der abgebrochene Kurs rein | soll ich Mofaführerschein schreiben |
    will das wer wissen mit dem Kegelverein | darf ich meine Arbeit in Heimat schreiben | was lässt man besser weg | soll das Auslandsjahr erwähnt werden | ist mein Nebenjob relevant`,
  leaving: `die {werden fragen/wollen sicher wissen}, warum ich {weg bin/da aufgehört hab}, was sag ich | kommt der Kündigungsgrund rein | wie formulier ich, dass {ich rausgeflogen bin/es Krach gab} |
    muss ich zugeben, dass mir gekündigt wurde | wie erklär ich, dass ich so schnell wieder gegangen bin | schreibt man den Grund fürs Gehen rein | was sagt man, wenn man sich mit dem Chef verkracht hat |
    soll ich sagen, dass die Firma pleite ging | ich bin in der Probezeit geflogen, wie sag ich das denen | was antwortet man auf die Frage nach dem Wechsel | sieht das schlecht aus, dass ich so oft gewechselt hab |
    ich hab selbst gekündigt, muss ich das begründen`,
  payTalk: `was {soll ich denn verlangen/kann man da fordern}, wenn die nach Geld fragen | wie viel verdient {so eine Pflegerin/man als Lagerist} normal | schreibt man rein, was man verdienen will | was ist ein normaler Lohn dafür |
    wie viel Gehalt ist fair | soll ich beim Gehalt pokern | die wollen eine Gehaltsvorstellung, {was schreib ich da/keine Ahnung was man da sagt} | darf ich mehr verlangen als vorher |
    wie verhandel ich das Gehalt | muss ich sagen, was ich vorher verdient hab | brutto oder netto, was sagt man da | wann red ich übers Gehalt | was sag ich auf die Frage nach dem Wunschgehalt | ist Tarif besser`,
  gap: `ich war {zwei Jahre krank/ein Jahr auf Weltreise}, {wie schreib ich das/fällt das auf} | was schreib ich für die Zeit, wo {nix war/ich daheim war} | fragen die nach der Lücke | wie füll ich die leere Zeit |
    da sind drei Jahre, wo ich nix hatte, was macht man damit | schreibt man arbeitslos oder arbeitssuchend | muss jeder Monat belegt sein | ist ein halbes Jahr Pause schlimm |
    in der Zeit war ich im Gefängnis, was schreib ich da hin | wie nenn ich die Zeit mit den Kindern | ich hab eine große Lücke im Lebenslauf | kann ich die Lücke einfach lassen`,
  honest: `{komm/ach}, {schreib halt/mach halt} Abteilungsleiter hin, {merkt doch keiner/das klingt besser} | sag einfach, ich kann {Excel/Spanisch} | darf ich schreiben, ich hätte die Prüfung {bestanden/gemacht} |
    mach aus den drei Monaten ein Jahr | kann man da ein bisschen flunkern | alle lügen doch im Lebenslauf | erfind irgendwas, das gut klingt | denk dir eine Firma aus für die Zeit |
    schreib, ich hätte studiert | prüfen die das nach, wenn ich übertreibe | könnten wir die Note ein bisschen besser machen | was, wenn das nicht ganz stimmt | du kannst ruhig ein bissl dazuerfinden |
    ist das gelogen, wenn ich das so schreibe | lass uns das Datum ein wenig strecken, dann gibt's keine Lücke`,
  oldJobs: `ich {arbeite seit vierzig Jahren/hatte zwanzig Jobs}, {soll das alles rein/muss da jeder drin sein} | muss die Stelle von {neunzehnhundertachtzig/vor der Wende} noch rein | wie weit zurück {schreibt man/muss das gehen} |
    ich war da nur drei Wochen, muss das rein | interessiert doch keinen mehr, was ich mit zwanzig gemacht hab, oder | reichen die letzten zehn Jahre | soll ich die Ferienjobs von damals weglassen |
    fass ich die alten Stellen zusammen | sind alte Jobs noch wichtig | kann die Lehre von damals weg | müssen die ganz kurzen Jobs auch rein | ab welchem Jahr fang ich an`,
  length: `wie {dick/umfangreich} soll so ein Lebenslauf sein | sind drei Seiten {schlimm/zu viel} | ist eine halbe Seite {zu wenig/peinlich} | wie viel liest so ein Chef überhaupt | muss das auf einer Seite Platz haben |
    darf der Lebenslauf zwei Blatt haben | sollte er lieber kurz oder lieber ausführlich sein | gibt's eine Regel, wie lang das sein darf | ist mein Lebenslauf nicht zu kurz | wie viele Seiten macht man heute | eine Seite oder zwei`,
  references: `mein {Arbeitszeugnis ist schlecht/alter Chef gibt mir kein Zeugnis}, {was mach ich da/muss ich das beilegen} | muss ich {alle Zeugnisse/die Urkunden} einscannen | wollen die meine Schulzeugnisse sehen |
    kann ich {meine alte Chefin/einen Lehrer} als Referenz angeben | rufen die beim alten Chef an | brauch ich ein Führungszeugnis | muss das Zeugnis beglaubigt sein |
    wird mein Diplom hier anerkannt | wo lasse ich das Zeugnis übersetzen | die Firma gibt's nicht mehr, woher krieg ich ein Zeugnis | was ist eine Referenz | schickt man Kopien oder Originale |
    gehört das Lehrzeugnis dazu | reicht der Gesellenbrief | welche Zeugnisse legt man bei`,
  interview: `ich {hab Bammel vorm Gespräch/war ewig nicht mehr beim Vorstellungsgespräch}, {was kommt da/wie läuft das} | {kannst du/könnten Sie} mich mal {abfragen/ausfragen} wie im Vorstellungsgespräch | was nehm ich mit zum Gespräch |
    soll ich dem Chef die Hand geben | wie begrüß ich die da | was sag ich über meine Schwächen | was frag ich die am Ende vom Gespräch | wie früh soll ich da sein | Anzug oder reicht ein Hemd |
    die wollen per Video reden, wie geht das | ich bin eingeladen worden, wie bereite ich mich vor | wie lang dauert so ein Vorstellungsgespräch | was, wenn ich im Gespräch nix mehr weiß | darf man Notizen mitbringen |
    tust du mit mir das Vorstellungsgespräch üben | was wollen die beim Probearbeiten sehen | spiel du mal den Chef | auf was schauen die beim Bewerbungsgespräch | wie stell ich mich da vor |
    kann man mit dir auch Vorstellungsgespräche üben`,
  hearBack: `ich {hab mich beworben/war vorstellen} und {hör nix/keiner meldet sich} | {ruft da überhaupt jemand an/meldet sich da überhaupt jemand} | wie lang wartet man da so | nach wie vielen Wochen {fragt man nach/ist das eine Absage} |
    krieg ich auch eine Absage geschickt | kann ich da mal nachhaken oder nervt das | und dann, warte ich einfach | schreiben die einem auch, wenn's nix wird | wann weiß ich Bescheid | die lassen sich Zeit, ist das ein schlechtes Zeichen |
    bekomm ich Antwort per Mail oder Brief | die wollten anrufen und haben's nicht gemacht | wie erfahr ich, ob die mich wollen`,
  languages: `{kann ich/darf ich} auch {auf Polnisch/in meiner Sprache} antworten | verstehst du {Bayrisch/Plattdeutsch/Schwyzerdütsch} | {sprichst du/kannst du} Englisch | ich will lieber auf Englisch weiterreden |
    geht auch Russisch | können wir Thai sprechen | meine Frau spricht nur Italienisch, geht das | ich rede halt Dialekt, geht das | Deutsch schwer für mich, andere Sprache möglich | gibt's dich auch auf Türkisch |
    wie viele Sprachen kannst du | sprechen Sie vielleicht Arabisch | stell bitte auf Englisch um beim Reden`,
  manner: `{bitte nicht so schnell duzen/ich möcht gesiezt werden} | {kannst mich/dürfen mich} ruhig {duzen/beim Vornamen nennen} | nicht so {förmlich/übertrieben freundlich} bitte | fass dich kürzer, wenn du redest |
    hör auf, mich ständig zu loben | red nicht so viel | sag einfach Gabi zu mir | bitte einfach sprechen mit mir | du musst nicht nach jeder Antwort danke sagen | bleib beim Sie | nicht so viel drumherum |
    mir wär Sie lieber | bei uns sagt man du | weniger Smalltalk bitte | frag mich halt direkt`,
  correction: `{stopp/halt/warte mal}, {da hab ich mich vertan/das war Blödsinn}, es waren {drei Jahre/sieben Leute} | {vertippt/verschrieben}, {2018 statt 2008/ich meinte Mai} | da ist ein Fehler, ich war {Vize und nicht Chef/Aushilfe, nicht fest angestellt} |
    das war nicht {in Köln/im Lager}, das war {in Koblenz/in der Produktion} | Sie haben {zwanzig/dreißig} geschrieben, {richtig ist zwölf/es sind aber dreizehn} | nicht ich, {mein Kollege hat das gemacht/die ganze Schicht hat das gemacht} |
    da fehlt noch, dass ich {die Azubis betreut hab/auch die Kasse hatte} | ach, und {das Wichtigste hab ich vergessen/was ich noch vergessen hab}, ich war {auch im Betriebsrat/Sicherheitsbeauftragter} |
    schreib lieber {ungefähr/etwa} davor, ganz genau weiß ich's nicht | das stimmt fast, nur {die Firma hieß anders/der Ort ist falsch} | die Firma heißt {Bäcker Huber, nicht Hubert/Schenk mit k} | das Wort heißt Estrich, nicht Strich |
    das mit den Prozent bitte weglassen, das war geschätzt | ich hab mich verzählt, es waren {elf/fünf} | Moment, das bring ich durcheinander, {erst war Linz, dann Graz/die Lehre war vorher} |
    nicht Monate, Wochen mein ich | sag nicht geleitet, sag {mitgeholfen/unterstützt} | lass das letzte Wort weg | streich das mit dem Streit, der Rest {passt/ist gut} | ja schon, aber {das ging nur ein halbes Jahr/nur in Teilzeit} |
    stimmt so weit, bloß die Zahl nicht, es waren {acht/vierzig} | nein nicht Kita, Hort | nicht Lkw fahren, Lkw beladen | ich hab gesagt {fünfzehn/sechzig}, nicht {fünfzig/sechzehn} | schreib auch noch dazu, dass ich das {freiwillig gemacht hab/zwei Mal gewonnen hab} |
    mein Nachname ist falsch geschrieben, {mit ck/mit ß} | naa, des warn {drei/vier} und ned fünf | Entschuldigung falsch gesagt, ich war Helfer, nicht Meister | korrigiere, es war {Herbst/im Jahr davor} | mach aus dem Chef bitte {Vorarbeiter/Schichtführer} |
    genau genommen war es {eine Umschulung/ein Praktikum} | Sie haben mich falsch verstanden, ich {fahre keine Busse, ich repariere sie/verkaufe nicht, ich kaufe ein} | doch nicht 2015, {das war ein Jahr später/2014 war das} |
    {nein/ach was}, {das war der andere Betrieb/es waren nur sechs} | {ich korrigiere mich/ich muss mich verbessern}, {es waren vierzehn/das war im Februar} | {eigentlich war ich nur Aushilfe, nicht Angestellte/besser gesagt waren es zwei Teams, nicht eins} |
    {geleitet/organisiert} {ist zu viel gesagt, ich hab geholfen/klingt zu groß, sagen Sie unterstützt} | {Experte ist/fließend ist} {übertrieben, schreib Grundkenntnisse/zu hoch gegriffen, sag ganz gut} |
    {dreimal die Woche, Verzeihung/vier Tage, Tschuldigung/alle zwei Monate, Entschuldigung/im Juni, pardon} | {sechsmal im Jahr, hab mich versprochen/nur einmal am Tag, sorry/täglich, Entschuldigung, nicht wöchentlich}`,
  skip: `{das/die Frage} {hat doch nix mit mir zu tun/passt überhaupt nicht zu meiner Arbeit}, {weg damit/streichen} | {frag mich das bitte nie mehr/das brauchen Sie nicht noch mal fragen} | da red ich nicht drüber, {nie/Punkt} |
    das ist meine Sache | nimm die Frage raus, {so was hatte ich nie/das gab's bei uns nicht} | ich möchte diese Frage nicht beantworten, auch später nicht | die Frage kannst du {dauerhaft streichen/für immer löschen} |
    das geht zu weit, die Frage will ich nicht | bitte diese Frage löschen | bei mir gibt's keine Projekte, die Frage kann weg | ich hatte nie ein Team, {lass die Frage weg/also streich das} |
    das möchte ich nicht angeben | solche Fragen beantworte ich nicht | ist nicht relevant für mich, bitte entfernen | die Frage ist mir zu intim | will ich nicht sagen, frag auch nicht wieder |
    so ein Schmarrn, die Frage kannst streichen | das betrifft mich gar nicht | so was fragt man nicht | lösch die Frage, das war nicht ich`,
  before: `{geh/gehen wir} {noch mal eine zurück/zur Frage von eben} | zu dem von vorhin {fällt mir noch was ein/wollt ich noch was sagen} | kann ich {bei der Frage davor was ändern/meine Antwort von eben ändern} |
    noch mal zurück, da {hab ich was vergessen/war ich zu schnell} | bei der vorletzten Frage {hab ich Mist erzählt/möchte ich was nachtragen} | spring mal zurück zur letzten Frage | die Frage vor dieser, da weiß ich's jetzt |
    jetzt ist mir die Antwort zur vorigen Frage eingefallen | ich will die letzte Frage noch mal beantworten | zurück zur Frage mit {dem Team/der Zahl} | können wir die vorherige Frage noch mal aufmachen |
    was ich vorhin gesagt hab, will ich ändern | eins zurück bitte | bitte eine Frage zurück, ich habe falsch gesagt | nomal zrugg zur letschte Frag | die vorherige bitte | lass uns zur letzten Antwort zurückgehen`,
  goOn: `{so/gut}, {wo machen wir weiter/wo sind wir stehengeblieben} | {die Kinder schlafen/der Besuch ist weg}, {jetzt kann's weitergehen/jetzt hab ich Zeit} | hab den Zettel gefunden, weiter geht's | {schieß/leg} los mit den Fragen |
    stell mir ruhig {die nächste/noch eine Frage} | Kaffee ist da, wir können | was willst du als Nächstes wissen | ich bin ganz Ohr | machen wir da weiter, wo wir {gestern/letztes Mal} waren | na dann mal los |
    was fehlt denn noch | was brauchst du noch von mir | bin so weit, frag | okay, kannst weiterfragen | bitte weiter mit Frage | von mir aus können wir anfangen | auf geht's | pack ma's | fangen wir mit den Fragen an |
    gut, dann fragen Sie mal | was gibt's noch zu klären | die nächste Frage bitte, ich bin bereit | bin wieder am Apparat | so, Telefon ist aus, weiter | wie geht's jetzt weiter mit den Fragen | frag mich einfach was`,
  isSaved: `{ist das jetzt/hast du das} {irgendwo festgehalten/aufgeschrieben} | nicht dass {alles weg ist/das verloren geht}, {ist das gesichert/hast du das} | hast du mitgeschrieben | steht das jetzt drin |
    wenn ich auflege, ist {dann alles weg/das dann noch da} | sind meine Antworten von gestern noch da | hat er das jetzt gespeichert | muss ich noch auf Speichern drücken oder ist das schon drin | ist alles angekommen, was ich gesagt hab |
    ging das durch | bleibt das erhalten, wenn ich zumache | haben Sie sich das gemerkt | hast du die letzte Antwort noch mitgekriegt | wurde das übernommen | hast du alles notiert, was ich gesagt hab | ist meine Arbeit von vorhin noch da | hast du das alles aufgenommen in den Lebenslauf`,
  privacy: `{kriegt/erfährt} das {Jobcenter/mein Mann} {mit/davon}, was ich hier sage | wo {landet das alles/bleiben die Daten} | kann {das jeder lesen/da jemand mitlesen} | löscht ihr das {irgendwann/hinterher wieder} |
    ist mein Gespräch geheim | was macht ihr mit dem, was ich erzähle | darf ich hier offen reden oder hört wer zu | gebt ihr meine Nummer weiter | krieg ich dann Werbung | kann ich meine Daten löschen lassen |
    wird meine Stimme gespeichert | hört mein Chef das irgendwie | läuft da ein Band mit | sieht die Firma, was ich dir sage | ist das mit dem Datenschutz in Ordnung | meine Daten sind sicher bei euch | wer kommt an meine Daten ran |
    wie lange hebt ihr das auf | geht das an Google | ist die Kamera an | ich hab Angst wegen Datenklau, ist das hier sicher`,
  jobs: `{ich hätt gern/ich such} {was, wo ich abends daheim bin/eine Stelle ohne Schleppen} | {hast du/habt ihr} {was für eine Quereinsteigerin/irgendwas für Ungelernte} | bei welchen Firmen {könnt ich anfangen/hab ich Chancen} |
    gibt's bei {der Post/der Gemeinde} was für mich | mit dem Rad muss ich hinkommen, {was gibt's da/was ist in der Nähe} | ich würd auch {nachts arbeiten/umziehen}, {Hauptsache Arbeit/wenn's passt} |
    zeig mir offene Stellen in {Augsburg/der Nähe vom Bahnhof} | eine Lehrstelle als {Tischler/Friseurin} such ich | ich will was Neues machen, {am liebsten mit Tieren/vielleicht im Büro} | wo werden {Pflegekräfte/Fahrer} gesucht |
    such nach Stellen, wo man {kein Deutsch braucht/gleich anfangen kann} | die {zweite/letzte} Stelle interessiert mich, {zeig mal mehr/was steht da genau} | merk dir die Stelle beim Zoo | die Stelle da ist nix für mich, was anderes |
    gibt's was mit Homeoffice | ich brauch einen Job bis {September/zum Ersten} | was passt denn zu mir, beruflich | Minijob neben der Rente, gibt's da was | ich möchte weniger Stunden als bisher, was wär da |
    habt ihr was über dem Mindestlohn | such mal Stellen als Hausmeister | wie weit weg ist die Firma | ist das eine Zeitarbeitsfirma, die Stelle | bitte Arbeit finden für mich, Küche oder Lager | welche Berufe könnt ich mit dem Rücken noch machen |
    I suach a Hackn in Wien | suche Schtell im Verchauf, Region Bern | gibt's neue Angebote | ich will mich auf die Stelle im Kindergarten bewerben | ist bei der Stelle ein Führerschein nötig | was wollen die da für Voraussetzungen |
    {nur Frühschicht/höchstens drei Tage die Woche}, {sonst geht es nicht/was hätten Sie da für Stellen} | {lieber was/am liebsten was} {mit festen Zeiten/in einem kleinen Betrieb} | {die Stelle ist mir/das wär mir} {zu weit weg/zu viel Verantwortung}`,
  letter: `{brauch ich noch ein Anschreiben dazu/muss ich so einen Brief dazu schreiben} | {mach/schreib} mir {den Brief an die Firma/das Motivationsschreiben} | was schreibt man {in so einem Anschreiben/in den Begleitbrief} |
    können wir das Anschreiben gleich mitmachen | im Anschreiben weiß ich nie, wie ich anfangen soll | ich hasse Anschreiben, mach du das | ein Bewerbungsschreiben für {die Schule/den Supermarkt} bitte |
    und was ist mit dem Brief dazu | das Anschreiben fehlt noch | wollen die überhaupt noch ein Anschreiben | schreib mir ein kurzes Anschreiben für die Stelle | wie lang soll das Anschreiben sein | bitte Brief für Bewerbung schreiben |
    hilfst du mir mit dem Brief an den Personalchef | an wen richte ich das Anschreiben | Anschreiben bitte | ich brauch noch einen Motivationsbrief`,
  doubt: `{wer stellt schon/wer nimmt schon} {eine Mutter mit drei Kindern/einen ohne Abschluss} ein | gegen die Jungen {komm ich doch nicht an/hab ich keine Chance} | ich hab {doch nur/ja bloß} {gekellnert/Kinder großgezogen}, {das ist doch nix/was soll da drinstehen} |
    glauben Sie, {das wird was/die laden mich ein} | ob die {jemanden mit meinem Namen/eine mit Akzent} einladen | ich hab so was nie gelernt, {darf ich mich da bewerben/macht das was} | ist das nicht {hochgestapelt/zu viel Eigenlob} |
    mein Lebenslauf ist so kurz, da {lachen die doch/steht ja nix drin} | ich war immer nur Hilfskraft, reicht das für die Stelle | das nimmt mir doch keiner ab | meinst du, ich schaff das | mit meinem Zeugnis brauch ich da gar nicht hin, oder |
    ich bin zu lang raus aus dem Beruf, oder | seh ich da nicht wie ein Versager aus | lohnt sich das in meinem Alter noch | die haben doch bestimmt hundert bessere Bewerber | klingt das nicht zu eingebildet |
    ob das jemand liest | ich glaub, ich bin überqualifiziert für die | ich bin nicht von hier, nehmen sie trotzdem | habe ich überhaupt eine Chance mit meinem Deutsch | bin ich denen nicht zu teuer |
    mich nimmt doch keiner`,
  explain: `{was wär denn eine gute Antwort/wie sähe denn so eine Antwort aus} | {auf was/worauf} {zielt die Frage ab/willst du raus} | ich {steh auf der Leitung/kapier's nicht}, {was willst du wissen/wie ist das gemeint} |
    was ist denn {eine Kennzahl/ein Erfolg} in der Pflege | {wozu/für was} {muss man das wissen/ist die Zahl gut} | reicht es, wenn ich {grob schätze/nur das Jahr sage} | von welcher {Firma/Zeit} reden wir gerade |
    meinst du {nur mich/uns alle} | soll ich {alles aufzählen/nur das Wichtigste sagen} | gib mir mal ein Beispiel | wie ausführlich willst du das | was verstehst du unter {Verantwortung/Ergebnis} |
    muss das auf den Tag genau sein | spielt das eine Rolle | zählen {Praktikanten/Lehrlinge} als Team | was soll denn da besser geworden sein | ist das eine Fangfrage | in der Putzkolonne gibt's doch keine Ergebnisse, was soll ich sagen |
    meinen Sie am Anfang oder am Schluss | das ist mir zu abstrakt, geht's einfacher | bitte andere Wörter, ich nicht verstehen die Frage | was meinsch demit | wie moanst des | warum fragst du nach Zahlen | darf die Antwort auch kurz sein |
    und wenn das mehrere waren, welche nehm ich | sagt man da den Titel oder was man gemacht hat | was bringt das für die Bewerbung, wenn ich das sage`,
  pleasantry: `{na/und}, {wie läuft's bei dir/alles klar bei dir} | {schön/nett}, {dass du da bist/mit dir zu plaudern} | hast du auch mal Feierabend, du Arme | du hast ja eine angenehme Stimme | das macht ja richtig Spaß mit dir |
    freut mich, Odalie | mit Ihnen kann man reden | du bist ja lieb | hattest du ein schönes Wochenende | ich hoffe, es geht Ihnen gut | du bist aber geduldig | angenehm | du bist ja auf Zack | wie ist das werte Befinden |
    hübscher Name, Odalie | gut geschlafen | du bist witzig | Sie machen das prima, wissen Sie das | ich mag dich | du bist ja freundlicher als die vom Amt | lustig bist du | ganz meinerseits`,
  offTopic: `{weißt du/wissen Sie}, {ob morgen Feiertag ist/wie Bayern gespielt hat} | {mach/spiel} mal {Musik/Radio} | wie {kocht man/macht man} {Gulasch/Kartoffelsalat} | was {kostet/macht} gerade {der Diesel/das Benzin} |
    erzähl mir eine Geschichte | wie viel ist {siebzehn mal vier/hundert durch acht} | hast du einen Tipp gegen Rückenschmerzen | wann fährt der nächste Bus nach Kassel | bestell mir ein Taxi |
    was sagst du zur Politik | kannst du mir bei der Steuererklärung helfen | stell mir einen Wecker auf sechs | wie wird das Wetter am Wochenende | hilf mir mit dem Antrag auf Wohngeld | wer ist der reichste Mensch der Welt |
    magst du Hunde | schreib mir ein Gedicht | glaubst du an Gott | was gibt's Neues in der Welt | wie heißt die Hauptstadt von Australien | kannst du meinen Mietvertrag prüfen | weißt du ein gutes Restaurant | sing mal was |
    mach das Licht aus | was heißt danke auf Spanisch | wie krieg ich Rotwein aus dem Teppich | hat der HSV gewonnen | wie lange hat der Aldi offen`,
  abilities: `{bei was/womit} {hilfst du einem/kannst du mir zur Hand gehen} | {was macht man/was tu ich} hier {eigentlich/überhaupt} | ich bin neu hier, {wie läuft das/was muss ich tun} | was ist das hier für ein Dienst |
    kannst du auch {Briefe/Fotos} | was hast du so drauf | wie bedient man dich | zeig mir, was du kannst | ich brauch Hilfe | was gibt's hier alles | erklären Sie mir mal, wie das hier geht | kannst du mir überhaupt helfen |
    was kann ich dir sagen, damit du was machst | was sind deine Funktionen | ich kenn mich nicht aus, was kann man hier machen | was muss ich sagen, wenn ich was will | gibt's eine Anleitung | und was machst du jetzt für mich |
    kannst du mehr als Fragen stellen | wie benutze ich das | helfen bitte, was kann ich hier machen | für was bist du zuständig`,
  repeat: `{sorry/Tschuldigung}, {ich war kurz weg/da fuhr ein Zug}, {was war das/was sagten Sie} | {sag/frag} {das noch mal/noch einmal bitte} | die Frage {hab ich verpasst/ging unter}, noch mal bitte | kannst du {die Frage/das} wiederholen |
    wie war das gleich wieder | was wolltest du wissen | ich hab nur die Hälfte gehört | hab ich nicht mitgekriegt | noch mal langsam zum Mitschreiben | was hast du grad gefragt | bitte wiederholen Frage | was hast gsagt |
    wie meinten, ich hör so schlecht | und noch mal von vorn die Frage | lies mir noch mal vor, was du dir notiert hast | was hast du da jetzt von mir aufgeschrieben | den letzten Satz hab ich nicht verstanden, noch mal`,
  howLong: `{geht das/dauert das} {noch lang/länger als eine Stunde} | {wie viel/was} kommt denn noch {alles/an Fragen} | ich muss um {fünf/drei} weg, {schaffen wir das/reicht das} | haben wir's bald |
    ist das jetzt die letzte | schaffen wir das heute noch | wie weit sind wir | wie viele Minuten brauchen wir noch | sind's noch viele | die Hälfte haben wir aber, oder | mein Bus geht in zehn Minuten, reicht die Zeit |
    wie lang braucht man da insgesamt | wann bin ich fertig damit | noch viel Frage | ich hab nicht ewig Zeit | ist es noch weit bis zum Ende`,
  who: `{bist du/sind Sie} {aus Fleisch und Blut/eine vom Amt} | {mit wem/mit was} {red ich da eigentlich/hab ich das Vergnügen} | bist du ein Programm | sitzt da ein Mensch | welche Firma steckt hinter dir | wie ist Ihr Name |
    von wo rufst du an | bist du vom Jobcenter | ist das eine Computerstimme | du bist nicht echt, oder | sind Sie die gleiche wie gestern | bist du eine Frau | wie war der Name | wer spricht da | bisch du en Mensch | hast du Familie`,
  trouble: `{du redest mir/Sie reden mir} dauernd {dazwischen/rein} | {jetzt hängt's/es lädt und lädt} | ich hör {ein Echo/nur Rauschen} | {hab ich doch gerade/das hab ich dir schon dreimal} gesagt | deine Stimme {ist weg/bricht ab} |
    das ist doch {Mist/zum Haareraufen} | der Bildschirm ist eingefroren | {lass mich/lassen Sie mich} doch erst mal fertig erzählen | ich hab keinen Empfang hier | du verstehst mich immer falsch | der Lautsprecher geht nicht |
    ich seh da gar keinen Knopf | das Ding spinnt | so wird das nix mit uns | du bist viel zu laut | dreh mal die Lautstärke hoch | kann ich es lieber eintippen | das ist jetzt die gleiche Frage wie eben | du hörst nicht zu |
    bitte langsam reden, ich komme nicht mit | die App stürzt dauernd ab | das dauert ewig, bis du antwortest | mein WLAN ist so schlecht | jetzt war der Ton weg | das klappt ja hinten und vorne nicht`,
  wait: `{bleib/bleiben Sie} {mal kurz dran/in der Leitung} | {lass/lassen Sie} mich {mal rechnen/kurz nachzählen} | {ich hol/ich such} {schnell die Lesebrille/eben das Zeugnis} | {der Postbote/die Nachbarin} klingelt, {bin gleich zurück/Moment} |
    {Sekündchen/Momentchen} | das muss ich mir erst durch den Kopf gehen lassen | wart, ich geh mal raus, hier ist's laut | ich muss kurz die Herdplatte runterdrehen | langsam, ich denk noch | ich schreib mir das eben auf |
    gib mir eine Minute | wart gschwind | kurze Pause bitte | ich muss mal eben aufs Klo | nicht auflegen, ich komm wieder | hab's gleich | bitte warten, ich suche Papier | lassen Sie mir einen Augenblick | ich muss das Auto einparken, Sekunde | einen Schluck Wasser, dann`,
  feelings: `{ich könnt heulen/mir wird das alles zu viel} | ich hab {Schiss/solche Angst}, {dass ich mich blamier/dass das wieder nix wird} | {schon die zwanzigste Absage/wieder eine Absage}, das zieht runter | mir {zittern die Hände/klopft das Herz} |
    ich bin so froh, {dass das vorbei ist/dass mir wer hilft} | ich schäm mich ein bisschen | das macht mich ganz wuschig | ich fühl mich so nutzlos ohne Arbeit | daheim fällt mir die Decke auf den Kopf | ich bin stolz drauf, muss ich sagen |
    ach, das waren schöne Zeiten | ich hab schlecht geschlafen | das frustriert mich total | bin heut nicht gut drauf | ich trau mir das nicht zu | mir geht's grad nicht so gut | ich bin ein bisschen durcheinander |
    ich freu mich schon richtig | seit der Kündigung bin ich ganz unten | ich bin traurig, viel Heimweh | jetzt hab ich wieder Hoffnung | das nervt mich so, diese Bewerberei`,
  private: `{unterm Strich/auf dem Zettel} hatte ich {siebzehnhundert/zweitausendeinhundert Euro} | {die haben mir/mein Chef hat mir} {das Weihnachtsgeld gestrichen/drei Monate keinen Lohn gezahlt} | ich {nehme Tabletten/bin in Therapie} {wegen der Psyche/seit dem Unfall} |
    mein Chef hat {mich angeschrien/gesoffen} | ich bin Jahrgang {fünfundsechzig/zweiundachtzig} | ich hab {fünfzig Prozent Schwerbehinderung/einen Bandscheibenvorfall} | wir lassen uns gerade scheiden | ich hab zwei Kinder von zwei Männern |
    {die Chefin/der Filialleiter} hat mich {auf dem Kieker gehabt/rausgeekelt} | ich bin aus der Kirche raus | ich hab Hartz vier gekriegt | ich hatte eine Fehlgeburt, darum die Pause | ich krieg {dreizehn Euro/vierzehn zwanzig} die Stunde |
    das Gehalt war ein Witz | meine IBAN ist DE zwölf | ich wähl die Grünen | ich hab eine Privatinsolvenz laufen | mein Sohn ist behindert | ich war Alkoholiker, seit fünf Jahren trocken | der Kollege hat geklaut, unter uns gesagt |
    ich hab HIV, das muss keiner wissen | ich bin abgemahnt worden | ich brauch mindestens zweitausendfünfhundert im Monat |
    {ich bin neunundvierzig/ich werd im Mai sechzig} | ich war {vier Monate in der Klinik wegen Burnout/lange depressiv und dann arbeitslos} | {dreitausendeinhundert brutto, mehr gab's da nicht/zwölf fünfzig pro Stunde, das war mein Lohn} |
    {ich hab gesessen, anderthalb Jahre/ich war im Knast, das ist aber lange her} | {der Meister war ein Choleriker, deshalb bin ich gegangen/die Leiterin war eine Hexe, unter uns}`,
  later: `{da hab ich/da hätt ich} {jetzt keine Antwort drauf/so spontan nix} | {das müsst ich/muss ich erst} {nachrechnen/im Kalender nachgucken} | {die Zahl/das Datum} {hab ich nicht parat/weiß ich nicht auswendig} | frag mich {morgen/nachher} noch mal |
    {heb die Frage auf/die Frage parken wir} | {boah/oh je}, {das ist ewig her/da fragst du mich was} | da komm ich jetzt nicht drauf | hat bei uns niemand gezählt | ich überleg mir das {in Ruhe/bis morgen} | mach mal mit was anderem weiter |
    woher soll ich das wissen | das liegt mir auf der Zunge, ich komm nicht drauf | nächster Punkt | die Frage ist mir grad zu schwer | des woaß i jetz ned | weiss ich jetzt nicht, machen wir andere Frage | dazu muss ich erst meine Kollegin fragen |
    ich passe | kann ich das nachreichen | das reiche ich nach`,
  begin: `{das Jobcenter/mein Berater} {schickt mich/hat gesagt, ich soll hier anrufen}, {wegen Lebenslauf/ich brauch einen Lebenslauf} | ich {hab morgen Abgabe und keinen Lebenslauf/soll morgen einen Lebenslauf einreichen und hab noch gar nix} |
    ich {bin im dritten Lehrjahr/werd im Sommer fertig} und {muss mich bewerben/brauch Bewerbungsunterlagen} | die Firma will meine Unterlagen und ich hab {keine/nur einen alten Lebenslauf} |
    können wir den Lebenslauf zusammen machen | ich würd gern meinen Lebenslauf auffrischen | nach der Elternzeit muss ich jetzt neu schreiben, den Lebenslauf | bin hier richtig für Lebenslauf | grüezi, ich sött en Lebenslauf ha |
    ich will wechseln und brauch dafür einen ordentlichen Lebenslauf | mein Kumpel hat hier seinen Lebenslauf gemacht, ich will das auch | ich hab keine Ahnung von Lebensläufen, helfen Sie mir`,
  goodbye: `{so, ich muss/Mist, ich muss} {in die Besprechung/den Kleinen abholen}, {wir hören uns/machen wir ein andermal weiter} | {für heut/jetzt} {langt's mir/hab ich genug} | {den Rest/das andere} {machen wir morgen/heben wir uns auf}, tschüss |
    ich mach {hier mal Schluss/mal Pause für heute} | {schönes Wochenende/schönen Sonntag} {noch/Ihnen}, wiederhören | mir reicht's, ich leg auf | Feierabend, tschö | bis die Woche | danke sehr, auf Wiederschauen |
    ich muss Schluss machen, der Chef kommt | dann bis morgen | war nett, ade | ich verabschiede mich | das Gespräch bitte beenden | bhüeti | ich geh jetzt ins Bett, gute Nacht | tschüssikowski | gehen wir Schluss machen, Bus kommt`,
};
