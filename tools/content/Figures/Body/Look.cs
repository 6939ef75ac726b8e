namespace Lanterns.Content.Figures;

/// <summary>
/// How a person looks, derived from their record. Each choice has its own die. The first race decides skin and build, the second
/// only adds its features.
/// </summary>
public sealed class Look
{
    private const int HatsByDice = 4;

    public Look(CharacterRecord record)
    {
        Record = record;
        Dice = new Dice(record.Seed);
        Woman = record.Woman ?? Dice.Chance("fem", record.Type switch
        {
            UnitType.Tank => .4f,
            UnitType.Healer or UnitType.Mage => .65f,
            _ => .52f,
        });
        Stature = Stature.For(Dice);
        Colours = new Colouring(record, Dice, IsElder);
        Clothes = ClothColours.For(record, Dice);
        Motif = (Motif)record.Choice("sign", Dice.Roll("motif", Motifs.Personal));
        Variant = Dice.Roll("variant", 4);
        Cut = record.Choice("clothes", Dice.Chance("clothes", .66f) ? Variant / 2 : 2);
        Weapon = record.Choice("weapon", Dice.Roll("wpn", 4));
        Beast = (BeastKind)record.Choice("beast", Dice.Roll("beast", 6));
        EyeShape = Woman ? Dice.Roll("eye", 5) : Dice.Pick("eye", 0, 1, 1, 3, 4, 2);
        Fringe = record.Choice("fringe", Woman ? Dice.Roll("fringe", 8) : Dice.Pick("fringe", 0, 3, 6, 7, 5, 3, 4, 6));
        BackHair = Woman ? Dice.Pick("back", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 4) : Dice.Pick("back", 0, 0, 2, 7, 10, 0, 3, 10);
        if (IsElder)
        {
            BackHair = Woman ? HairStyles.Buns : Dice.Pick("back", 0, HairStyles.Shoulders, 0);
        }
        BackHair = record.Choice("hair", BackHair);
        Mark = FaceMarkOf();
        HeadFree = !(Is(Race.Beast) || Is(Race.Dragon) || Is(Race.Giant));
        Hat = record.Choice("hat", Dice.Roll("hat", HatsByDice));
        Place = record.Choice("place", Dice.Chance("place", .5f) ? 1 : 0);
        Breadth = BreadthOf();
        Size = Is(Race.Fairy) ? .88f : Is(Race.Giant) ? 1.12f : 1;
        OwnMood = Dice.Pick("mood", Expression.Smile, Expression.Calm, Expression.Smile, Expression.Grin, Expression.Smirk);
    }

    public CharacterRecord Record { get; }

    public Dice Dice { get; }

    public bool Woman { get; }

    public Stature Stature { get; }

    public Colouring Colours { get; }

    public ClothColours Clothes { get; }

    public Motif Motif { get; }

    /// <summary>0 to 3: small differences inside one cut of clothes.</summary>
    public int Variant { get; }

    /// <summary>0 to 2: which of the type's three cuts.</summary>
    public int Cut { get; }

    public int Weapon { get; }

    public BeastKind Beast { get; }

    public int EyeShape { get; }

    public int Fringe { get; }

    public int BackHair { get; }

    public FaceMark Mark { get; }

    public int Hat { get; }

    /// <summary>Which of the element's two places is the background.</summary>
    public int Place { get; }

    public float Breadth { get; }

    public float Size { get; }

    public Expression OwnMood { get; }

    /// <summary>No ears, horns or the like on the head: there is room for a hat.</summary>
    public bool HeadFree { get; }

    public Tones Element => Record.Element.Tones();

    public bool IsElder => Stature == Stature.Elder;

    public bool IsBearded => IsElder && !Woman;

    /// <summary>
    /// Whether they wear a hat that covers the hair, not just a band. Hats that only a record can choose all do.
    /// </summary>
    public bool HasHat => HeadFree && Record.Rarity >= 2 && Record.Type switch
    {
        _ when Hat >= HatsByDice => true,
        UnitType.Mage => Hat <= 2,
        UnitType.Ranger or UnitType.Healer => Hat <= 1,
        _ => false,
    };

    /// <summary>The pointed hat of the mages needs room above.</summary>
    public bool HasTallHat => HasHat && Record.Type == UnitType.Mage;

    public bool Is(Race race) => Record.Race == race || Record.SecondRace == race;

    private FaceMark FaceMarkOf()
    {
        FaceMark mark = Dice.Pick("extra",
            FaceMark.None, FaceMark.None, FaceMark.None, FaceMark.None, FaceMark.None, FaceMark.Freckles, FaceMark.Mole,
            FaceMark.Glasses, FaceMark.Glasses, FaceMark.EyePatch, FaceMark.Scar, FaceMark.Fang);
        bool eyeHidden = Fringe == HairStyles.OverOneEye && mark is FaceMark.Glasses or FaceMark.EyePatch;
        return eyeHidden || mark == FaceMark.EyePatch && Record.Type == UnitType.Healer ? FaceMark.Freckles : mark;
    }

    private float BreadthOf()
    {
        float breadth = (Woman ? 1 : 1.07f) * Stature.Breadth;
        breadth += Record.Type == UnitType.Tank ? .05f : 0;
        breadth += Is(Race.Giant) ? .12f : 0;
        return breadth - (Is(Race.Fairy) ? .03f : 0);
    }
}
