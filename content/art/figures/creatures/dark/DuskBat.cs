namespace Lanterns.Content.Figures;

public sealed class DuskBat : Creature
{
    private static readonly Tones Fur = "#5A4690", Skin = "#9A5FC8", Belly = "#C9B6F0", Iris = "#F2C533";
    private static readonly SKColor Moon = SKColor.Parse("#F7E4A8");

    public DuskBat(Ink ink) : base(ink, BodyPlan.Floater, 80)
    {
        Add(Role.Wing, "far-wing", -56, -170, () => Ink.At(-56, -170, 0, -1, 1, Wing));
        Add(Role.Wing, "near-wing", 56, -170, () => Ink.At(56, -170, Wing));
        Add(Role.Body, Body, 0, -170, () =>
        {
            Ink.Band("-24,-98 -28,-76", Fur, 6, 4);
            Ink.Band("22,-98 26,-76", Fur, 6, 4);
            Ink.Solid("-60,-220! -92,-292! -20,-252!", Fur);
            Ink.Solid("-58,-230! -78,-270! -36,-248!", Skin);
            Ink.Solid("60,-222! 94,-294! 22,-252!", Fur);
            Ink.Solid("58,-232! 80,-272! 36,-248!", Skin);
            Ink.Solid("0,-256 58,-238 84,-180 66,-114 0,-92 -66,-114 -84,-180 -58,-238", Fur);
            Ink.Solid("-34,-132! -20,-104! -4,-128 14,-104! 30,-134 40,-116 0,-94 -42,-114", Belly);
            Ink.Print(Motif.Moon, -8, -230, 14, Moon, -20);
        });
        AddFace(() =>
        {
            Face.Eye(-40, -178, 18, 24, Iris);
            Face.Eye(24, -178, 20, 25, Iris);
            Face.Grin(-8, -142, 17, 16, 2);
            Face.Blush(-62, -146, 16);
            Face.Blush(56, -146, 16);
        }, Body);
    }

    private void Wing()
    {
        Ink.Solid("-10,-14! 50,-86 116,-92 130,-60! 146,-10! 116,-16 102,14! 76,2 58,30! 30,20 -6,34!", Skin);
        Ink.Band("110,-84 132,-48 142,-12", Fur, 4.4f, 3.4f, 1.4f);
        Ink.Band("110,-84 112,-37 102,10", Fur, 4.4f, 3.4f, 1.4f);
        Ink.Band("110,-84 90,-29 58,26", Fur, 4.4f, 3.4f, 1.4f);
        Ink.Band("-8,-4 48,-72 114,-88", Fur, 9, 7.4f, 6);
    }
}
