namespace Lanterns.Content.Figures;

/// <summary>It was a rope once, or has eaten one. It ties better knots than any sailor.</summary>
public sealed class MooringEel : Creature
{
    private static readonly Tones Rope = "#C9A66B", Post = "#8A6148", Skin = "#6FAE6A", Belly = "#DDE8A8", Iris = "#F2C533";

    public MooringEel(Ink ink) : base(ink, BodyPlan.Mound, 116)
    {
        Add(Role.Tail, "tail", 84, -40, () =>
        {
            Ink.Band("70,-34 130,-24 168,-50 160,-92", Rope, 17, 16, 13, 8);
            Ink.Solid("148,-88! 140,-128! 158,-112! 168,-134! 176,-110! 186,-122! 172,-86!", Rope);
        });
        Add(Role.Fixed, "post", 0, 0, () =>
        {
            Ink.Solid("-38,-196! 46,-196! 52,-14! -44,-14!", Post);
            Ink.Solid("-52,-214 4,-226 60,-214 58,-190 4,-180 -50,-190", Post);
            Ink.Crease("-14,-176 -18,-120", 5, Post.Deep);
        });
        Add(Role.Body, Body, 0, 0, () =>
        {
            Coil(-30, 100);
            Coil(-66, 88);
            Coil(-100, 74);
            Ink.Band("58,-98 66,-140 6,-156 -50,-172 -62,-206", Skin, 19, 21, 22, 22, 22);
        });
        Add(Role.Head, Head, -60, -200, () =>
        {
            Ink.Solid("-6,-300! 26,-262 18,-214! -10,-230!", Belly);
            Ink.Solid("-128,-232 -104,-286 -50,-306 0,-284 16,-236 -6,-196 -62,-182 -112,-196", Skin);
            Ink.Solid("-124,-222 -70,-212 -8,-216 -24,-190 -66,-180 -108,-192", Belly);
        });
        AddFace(() =>
        {
            Face.AngryEye(-86, -248, 16, 20, Iris, -1, white: true);
            Face.AngryEye(-30, -250, 18, 22, Iris, 1, white: true);
            Face.Smile(-66, -206, 13, Skin.Line);
            Face.Blush(-6, -222, 14);
        });
    }

    /// <summary>One turn around the post, with the twists of a rope in five colours.</summary>
    private void Coil(float y, float half)
    {
        Ink.Band(new Curve(new(-half, y - 6), new(0, y + 14), new(half, y - 6)), Rope, 18, 20, 18);
        SKColor[] colours = [.. new[] { "#E8603C", "#5FA0E8", "#6FBF6A", "#F2C533", "#8B6AD0" }.Select(SKColor.Parse)];
        for (int i = 0; i < colours.Length; i++)
        {
            float x = (i - 2) * half * .42f, down = y + 12 - x * x / half * .2f;
            Ink.Cord(new Curve(new(x - 7, down + 11), new(x + 7, down - 11)), 8, colours[i]);
        }
    }
}
