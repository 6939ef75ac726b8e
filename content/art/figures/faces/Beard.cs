namespace Lanterns.Content.Figures;

/// <summary>Old men have one; the mouth is painted over it. Head frame.</summary>
public sealed class Beard(Subject subject) : Painter(subject)
{
    /// <summary>It swings around the chin.</summary>
    public static readonly Vector2 Root = new(-20, 84);

    private const string Cheeks =
        "-92,26! -84,52 -62,58 -40,64! -20,58 4,64! 32,60 66,52 90,22! 96,60 78,98 40,120 -20,128 -70,112 -92,76";

    public void Paint()
    {
        switch (Dice.Roll("beard", 3))
        {
            case 0:
                new Bunch("-16,70 -22,130 -26,190 -34,244", [76, 74, 48, 10], 3, .22f).Paint(Ink, Dice, Hair, Hair.Light);
                break;
            case 1:
                new Bunch("-12,70 -16,120 -20,170", [80, 92, 66], 7, .16f).Paint(Ink, Dice, Hair, Hair.Light);
                break;
            default:
                new Bunch("-14,70 -18,110 -20,148", [78, 76, 46], 5, .14f).Paint(Ink, Dice, Hair, Hair.Light);
                Ink.Band("-52,120 -60,160 -54,200", Hair, 15, 14, .4f);
                Ink.Band("20,122 28,164 20,206", Hair, 16, 15, .4f);
                Ink.Band("-70,168 -46,170", Metal, 5);
                Ink.Band("14,172 38,170", Metal, 5);
                break;
        }
        Ink.Solid(Cheeks, Hair);
        Ink.Band("-22,70 -46,68 -72,84 -92,80", Hair, 8, 13, 9, .3f);
        Ink.Band("-20,70 8,68 38,84 62,78", Hair, 8, 13, 9, .3f);
    }
}
