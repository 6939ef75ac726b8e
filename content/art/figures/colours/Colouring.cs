/*
 * Works out a person's skin, hair, eye, lash and metal colours once, in the constructor. Element
 * and dice give the first values, then slime and spirit bodies overwrite some of them, and the
 * lashes are mixed last from whatever hair came out. The tables refer to one another by index, so
 * their order matters.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// The colours of skin, hair, eyes and metal. They mostly match the element, but one in three people has any hair colour.
/// </summary>
public sealed class Colouring
{
    private static readonly SKColor LashBrown = SKColor.Parse("#3A2036");

    private static readonly string[] SkinColours = ["#FFE8D8", "#FDDCC0", "#F6C9A4", "#DFA277", "#B87850", "#8A5640"];

    /// <summary>
    /// HairOfElement points into this list by index, from 0 to 22. Add new colours at the end,
    /// because one put in the middle would shift the hair of the elements. Index 7 is in no
    /// element's row, so only the free roll reaches it.
    /// </summary>
    private static readonly string[] HairColours =
    [
        "#3B3A58", "#5D3C36", "#8F5439", "#BA5530", "#EF8C3E", "#F7D072", "#F7EAD0", "#BDB2BC", "#DCE4F4", "#F1E8F8", "#F7A1B6",
        "#E2627F", "#D4423E", "#9E2C40", "#8B5DC4", "#BCA5EE", "#4D4BA2", "#4380DC", "#86C8F3", "#31A59B", "#9FE2C6", "#5EAB5C",
        "#A3AD52",
    ];

    private static readonly string[] EyeColours =
        ["#E04F3A", "#F08A30", "#E9B32C", "#6DB13F", "#2FA58C", "#3590DE", "#4D5FD0", "#8D55CC", "#D8528C", "#A8663C"];

    /// <summary>
    /// One row per element, by its numeric value. The first row starts with 12, which is #D4423E.
    /// </summary>
    private static readonly int[][] HairOfElement =
        [
            [12, 3, 4, 13, 0, 5, 11], [17, 18, 8, 16, 0, 19, 9], [21, 20, 2, 1, 22, 5, 6], [5, 6, 10, 9, 4, 8, 2],
            [14, 15, 0, 9, 11, 16, 13]];

    private static readonly int[][] EyesOfElement = [[0, 1, 2, 9], [5, 6, 4, 7], [3, 4, 9, 2], [2, 1, 5, 8], [7, 8, 0, 6]];

    public Colouring(CharacterRecord person, Dice dice, bool elder)
    {
        int element = (int)person.Element;
        Tones own = person.Element.Tones();
        int hair = dice.Chance("hairfree", .3f)
            ? dice.Roll("hair", HairColours.Length)
            : dice.Pick("hair", HairOfElement[element]);
        // An elder's grey replaces the hair colour, though the index above has already been drawn.
        Hair = elder ? dice.Pick<Tones>("grey", "#E9E4EC", "#CFCBD8", "#F4EFE6") : HairColours[hair];
        // The tip is rolled only from rarity 4 up, since && stops before the dice otherwise.
        HairTip = person.Rarity >= 4 && dice.Chance("tip", .6f) ? Hair.Light.Mix(own.Base, .75f) : Hair.Light;
        Skin = SkinOf(person, dice);
        Iris = EyeColours[dice.Pick("iris", EyesOfElement[element])];
        // Race alone counts here, not SecondRace as in SkinOf. This replaces the rolled skin and
        // hair, an elder's grey included.
        if (person.Race == Race.Slime)
        {
            Skin = Tones.Of(own.Base.Mix(SKColors.White, .7f));
            Hair = Tones.Of(own.Base.Mix(SKColors.White, .3f));
            HairTip = own.Light.Mix(SKColors.White, .4f);
        }
        if (person.Race == Race.Spirit)
        {
            // The tip has to be set first, because the next line mixes it into the hair.
            HairTip = own.Base.Mix(SKColors.White, .5f);
            Hair = Hair.Mix(HairTip, .45f);
        }
        // Must stay below the race changes, as it reads the final Hair.
        Lash = Hair.Line.Mix(LashBrown, .6f);
        // Rarity 3 and 4 fall to the last case. From 5 up, gold is listed twice against once for
        // rose.
        Metal = person.Rarity switch
        {
            <= 2 => Materials.Bronze,
            >= 5 => dice.Pick("metal", Materials.Gold, Materials.Gold, Materials.Rose),
            _ => dice.Pick("metal", Materials.Gold, Materials.Silver),
        };
    }

    public Tones Skin { get; }

    public Tones Hair { get; }

    public SKColor HairTip { get; }

    public Tones Iris { get; }

    public SKColor Lash { get; }

    public Tones Metal { get; }

    private static Tones SkinOf(CharacterRecord person, Dice dice)
    {
        bool Is(Race race) => person.Race == race || person.SecondRace == race;
        // The first match wins, so a person who is both machine and mer gets machine skin. In the
        // last list the repeats act as weights: of ten entries, index 1 has three and the darkest
        // three have one each.
        string colour =
            Is(Race.Machine) ? dice.Pick("machine skin", "#F6EEEA", "#E9EEF6", "#FBE4D4") :
            Is(Race.Mer) ? dice.Pick("skin of the sea", "#D2EFEE", "#BFE3F0", "#FDE3D2") :
            Is(Race.Undead) ? dice.Pick("undead skin", "#E3DDF0", "#D6E3E0", "#CFCBE6") :
            SkinColours[dice.Pick("skin", 0, 0, 1, 1, 1, 2, 2, 3, 4, 5)];
        return Tones.Skin(SKColor.Parse(colour));
    }
}
