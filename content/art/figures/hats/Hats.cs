namespace Lanterns.Content.Figures;

/// <summary>Hats and headbands of the unit types, for heads without ears or horns on them. Head frame.</summary>
public sealed class Hats(Subject subject) : Painter(subject)
{
    /// <summary>Null when the person wears none.</summary>
    public Action? Hat => !Look.HeadFree || Rarity < 2 ? null : (Look.Record.Type, Look.Hat) switch
    {
        (_, 4) => Goggles,
        (_, 5) => TopHat,
        (UnitType.Mage, <= 2) => PointedHat,
        (UnitType.Ranger, <= 1) => FeatherHat,
        (UnitType.Healer, <= 1) => VeilBand,
        (UnitType.Healer, 2) => FlowerWreath,
        (UnitType.Tank, <= 2) => Helmet,
        (UnitType.Assassin, 0) => Headband,
        (UnitType.Assassin, 1) => PushedMask,
        _ => null,
    };

    /// <summary>Hangs behind the back hair.</summary>
    public Action? Veil => Look.Record.Type == UnitType.Healer && Look.HasHat ? PaintVeil : null;

    private void PaintVeil()
    {
        Vector2[] corners = [new(-70, -96), new(90, -98), new(154, 150), new(-118, 140)];
        new Drape(corners, 7, 12, 16).Paint(Ink, Main, new(Trim) { Width = 5 });
    }

    private void PointedHat() => Ink.At(0, 0, -5, () =>
    {
        Tones felt = Look.Variant % 2 == 0 ? Main : Dark;
        Ink.Solid("-156,-58 -120,-86 0,-98 130,-84 172,-50 130,-36 0,-44 -110,-34", felt);
        Ink.Solid("-84,-74! -58,-140 -16,-196 34,-236 92,-252 134,-226! 104,-214 88,-190 92,-130 104,-72! 10,-54", felt);
        Ink.Crease("42,-222 66,-196 74,-168", 3.4f, felt.Deep, fromEdge: true);
        Ink.Crease("-30,-170 10,-166 44,-180", 3.4f, felt.Deep);
        Ink.Strip("-84,-84 8,-66 104,-84", Second == felt ? Accent : Second, 11);
        Sign(-30, -78, 21, Metal);
        if (Rarity >= 4)
        {
            Gem(-30, -78, 6);
            Ink.Band("132,-228 148,-206 142,-182", Metal, 2.4f);
            Sign(141, -168, 15, Metal);
        }
        Ink.Cord("-150,-56 -60,-42 20,-40 120,-38 166,-50", 4, Metal.Base);
    });

    /// <summary>Goggles, pushed up on a leather cap.</summary>
    private void Goggles()
    {
        Ink.Solid("-108,-26! -108,-84 -60,-132 10,-140 82,-122 122,-70 118,-14! 92,-44 40,-74 -20,-78 -74,-58", Materials.Leather);
        Ink.Crease("8,-138 12,-108 4,-78", 3.4f, Materials.Leather.Deep);
        Ink.Strip("-106,-48 -50,-84 20,-90 80,-74 120,-34", Dark, 9);
        foreach (float x in new[] { -52f, 20f })
        {
            Ink.Solid(Shape.Oval(x, -86, 35, 29), Metal);
            Ink.Solid(Shape.Oval(x, -86, 24, 19), Element);
            Ink.Flat(Shape.Oval(x - 8, -93, 8, 5), SKColors.White.Fade(.8f));
        }
    }

    private void TopHat() => Ink.At(4, -8, 6, () =>
    {
        Ink.Solid("-84,-72! -74,-150 -88,-226! -6,-240 84,-224! 72,-150 84,-68! 0,-56", Dark);
        Ink.Strip("-80,-92 0,-78 80,-88", Accent, 12);
        Ink.Solid("-142,-70 -90,-84 0,-70 92,-80 142,-62 90,-42 0,-36 -96,-46", Dark);
        Sign(-40, -90, 18, Metal);
    });

    private void FeatherHat()
    {
        Ink.Solid("-104,-44! -92,-104 -30,-150 44,-152 100,-116 120,-40! 60,-62 -30,-64", Main);
        Ink.Crease("-50,-136 0,-112 60,-122", 3.4f, Main.Deep);
        Ink.Solid("-196,-22! -120,-60 -30,-84 60,-84 126,-62 150,-92! 148,-40 122,-20! 60,-44 -20,-48 -110,-28", Second);
        Ink.Cord("-150,-34 -60,-56 40,-54 126,-30", 4, Metal.Base);
        Ink.Band("60,-80 96,-140 156,-176 214,-166", Element, 4, 14, 15, .4f);
        Ink.Crease("62,-80 96,-138 156,-172", 2.6f, Element.Light);
        Sign(58, -74, 15, Metal);
    }

    private void VeilBand()
    {
        Ink.Solid("-106,-22! -112,-70 -76,-114 0,-132 76,-116 118,-66 116,-16! 96,-56 40,-88 -20,-90 -78,-64", Main);
        Ink.Band("-104,-26 -76,-66 -20,-89 40,-87 94,-57 114,-20", Metal, 4.6f);
        Sign(-22, -92, 18, Metal);
        if (Rarity >= 4)
        {
            Gem(-22, -92, 5.5f);
        }
    }

    private void FlowerWreath()
    {
        for (int i = 0; i < 7; i++)
        {
            float angle = float.Lerp(-68, 62, i / 6f);
            Ink.At(4 + 104 * Angle.Sin(angle), -18 - 64 * Angle.Cos(angle), angle, () =>
            {
                Ink.Sign(Motif.Leaf, -10, 6, 13, Materials.Leaf, -60);
                Ink.Sign(Motif.Flower, 0, 0, i % 2 == 0 ? 18 : 13, i % 2 == 0 ? Accent : Materials.White);
                Ink.Spot(0, 0, 4, 4, Materials.Gold.Base);
            });
        }
    }

    private void Helmet()
    {
        Tones plate = Rarity >= 3 ? Metal : Materials.Steel;
        Ink.Solid("-108,-20! -110,-60 -70,-92 -14,-100! 0,-78 -10,-60! -60,-48 -92,-10!", plate);
        Ink.Solid("114,-16! 118,-60 72,-94 -14,-100! -2,-78 -10,-60! 56,-52 94,-8!", plate);
        Gem(-12, -78, 10);
        if (Rarity >= 3)
        {
            Ink.At(6, 0, 0, -1, 1, SideFeathers);
            Ink.At(6, 0, SideFeathers);
        }
    }

    private void SideFeathers()
    {
        Ink.Band("104,-22 138,-38 160,-58", Materials.White, 8, 12, .4f);
        Ink.Band("104,-28 132,-54 148,-88", Materials.White, 8, 12, .4f);
        Ink.Band("104,-34 126,-70 136,-118", Materials.White, 8, 12, .4f);
    }

    private void Headband()
    {
        Ink.Strip("114,-28 150,-40 186,-20", Accent, 6, 9, 8);
        Ink.Strip("114,-26 144,-10 170,20", Accent, 6, 9, 8);
        Ink.Strip("-104,-34 -60,-62 0,-70 70,-58 116,-26", Accent, 8.5f);
        Ink.Band("-54,-64 -10,-71 36,-66", Metal, 11);
        Ink.Print(Look.Motif, -10, -70, 8, Metal.Deep);
    }

    /// <summary>A mask that is pushed to the side of the head.</summary>
    private void PushedMask() => Ink.At(84, -66, 28, () =>
    {
        Ink.Solid("-34,-26! -42,-58! -16,-40 0,-44 16,-40 42,-58! 34,-26! 38,6 0,44 -38,6", Materials.White);
        foreach (int side in new[] { -1, 1 })
        {
            Ink.At(0, 0, 0, side, 1, () =>
            {
                Ink.Crease("10,0 20,-7 30,-4", 5, Materials.Black.Base, fromEdge: true);
                Ink.Crease("8,18 24,16", 4, Accent.Base, fromEdge: true);
            });
        }
        Ink.Print(Motif.Flame, 0, -22, 9, Element.Base);
        Ink.Spot(0, 24, 4, 3, Materials.Black.Base);
    });
}
