namespace Lanterns.Content.Figures;

/// <summary>Base class of everything that paints a piece of a person, with short names for what they all need.</summary>
public abstract class Painter(Subject subject)
{
    protected Subject Subject { get; } = subject;

    protected Ink Ink => Subject.Ink;

    protected Look Look => Subject.Look;

    protected Skeleton Body => Subject.Body;

    protected int Rarity => Look.Record.Rarity;

    protected Dice Dice => Look.Dice;

    protected Tones Main => Look.Clothes.Main;

    protected Tones Second => Look.Clothes.Second;

    protected Tones Dark => Look.Clothes.Dark;

    protected Tones Accent => Look.Clothes.Accent;

    protected Tones Metal => Look.Colours.Metal;

    protected Tones Element => Look.Element;

    protected Tones Skin => Look.Colours.Skin;

    protected Tones Hair => Look.Colours.Hair;

    /// <summary>Metal from rarity 2 on, cloth before.</summary>
    protected Tones Trim => Rarity >= 2 ? Metal : Second;

    protected void Sign(float x, float y, float radius, Tones tones, float turn = 0) =>
        Ink.Sign(Look.Motif, x, y, radius, tones, turn);

    protected void Gem(float x, float y, float radius, Tones? tones = null) => Ink.Gem(x, y, radius, tones ?? Element);

    protected void SetGem(float x, float y, float radius) => Ink.Gem(x, y, radius, Element, Metal);
}
