/*
 * Lists the creatures of the game and finds one by its name. An entry joins a name and an element
 * to a delegate that builds the creature for a given Ink, so filling the list draws and constructs
 * no creature. Find searches the list from the top, and its error message is made from the same
 * list, so a new entry needs no other change here.
 */
namespace Lanterns.Content.Figures;

public static class Bestiary
{
    /// <summary>
    /// Names are the keys for Find, so they have to be unique: of two equal names Find would return
    /// only the first. The order is loose, with ordinary creatures grouped by element at first, a
    /// few more of mixed elements after them, and the six bosses at the end. Element and IsBoss are
    /// therefore what to filter on, not the position.
    /// </summary>
    public static readonly IReadOnlyList<Species> All =
    [
        new("Ember pup", Element.Fire, ink => new EmberPup(ink)),
        new("Cinder crab", Element.Fire, ink => new CinderCrab(ink)),
        new("Wick imp", Element.Fire, ink => new WickImp(ink)),
        new("Kettle toad", Element.Fire, ink => new KettleToad(ink)),
        new("Pepper bird", Element.Fire, ink => new PepperBird(ink)),
        new("Dew jelly", Element.Water, ink => new DewJelly(ink)),
        new("Reef turtle", Element.Water, ink => new ReefTurtle(ink)),
        new("Bell medusa", Element.Water, ink => new BellMedusa(ink)),
        new("Paper duck", Element.Water, ink => new PaperDuck(ink)),
        new("Teapot hermit", Element.Water, ink => new TeapotHermit(ink)),
        new("Capling", Element.Wood, ink => new Capling(ink)),
        new("Bramble boar", Element.Wood, ink => new BrambleBoar(ink)),
        new("Snapbloom", Element.Wood, ink => new Snapbloom(ink)),
        new("Stump golem", Element.Wood, ink => new StumpGolem(ink)),
        new("Acorn owl", Element.Wood, ink => new AcornOwl(ink)),
        new("Cloud ram", Element.Light, ink => new CloudRam(ink)),
        new("False chest", Element.Light, ink => new FalseChest(ink)),
        new("Sun beetle", Element.Light, ink => new SunBeetle(ink)),
        new("Lantern moth", Element.Light, ink => new LanternMoth(ink)),
        new("Weathercock", Element.Light, ink => new Weathercock(ink)),
        new("Dusk bat", Element.Dark, ink => new DuskBat(ink)),
        new("Candle ghost", Element.Dark, ink => new CandleGhost(ink)),
        new("Hollow guard", Element.Dark, ink => new HollowGuard(ink)),
        new("Inkpot cat", Element.Dark, ink => new InkpotCat(ink)),
        new("Rain ghoul", Element.Dark, ink => new RainGhoul(ink)),
        new("Lock spider", Element.Dark, ink => new LockSpider(ink)),
        new("Damp match", Element.Fire, ink => new DampMatch(ink)),
        new("Midnight tureen", Element.Water, ink => new MidnightTureen(ink)),
        new("Barnacle cottage", Element.Wood, ink => new BarnacleCottage(ink)),
        new("Mooring eel", Element.Wood, ink => new MooringEel(ink)),
        new("Star urchin", Element.Light, ink => new StarUrchin(ink)),
        new("Purse squid", Element.Dark, ink => new PurseSquid(ink)),
        new("Moon sole", Element.Dark, ink => new MoonSole(ink)),
        new("Forge wyrm", Element.Fire, ink => new ForgeWyrm(ink), IsBoss: true),
        new("Tide mother", Element.Water, ink => new TideMother(ink), IsBoss: true),
        new("Old antler", Element.Wood, ink => new OldAntler(ink), IsBoss: true),
        new("Noon lion", Element.Light, ink => new NoonLion(ink), IsBoss: true),
        new("Night regent", Element.Dark, ink => new NightRegent(ink), IsBoss: true),
        new("Star whale", Element.Dark, ink => new StarWhale(ink), IsBoss: true),
    ];

    /// <summary>
    /// The comparison is exact, so "ember pup" does not find "Ember pup". A null or unknown name
    /// ends in a FormatException, and the list of known names is put together only then.
    /// </summary>
    public static Species Find(string name) =>
        All.FirstOrDefault(species => species.Name == name)
        ?? throw new FormatException(
            $"No creature \"{name}\". There are: {string.Join(", ", All.Select(species => species.Name))}");
}
