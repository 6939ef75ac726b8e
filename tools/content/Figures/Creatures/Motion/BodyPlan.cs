namespace Lanterns.Content.Figures;

/// <summary>How a kind of body moves.</summary>
/// <param name="Weight">1 for the size of a dog; heavier creatures move less and more slowly</param>
/// <param name="Hover">how high it floats above the ground</param>
/// <param name="Topples">falls over when beaten; the others collapse</param>
/// <param name="Height">the room it needs above the ground</param>
public sealed record BodyPlan(float Weight, float Hover = 0, bool Topples = false, float Height = 400)
{
    public static readonly BodyPlan Mound = new(.9f), FourLegs = new(1), Shell = new(1.3f), TwoLegs = new(1.1f, Topples: true);
    public static readonly BodyPlan Floater = new(.8f, Hover: 16), Boss = new(1.7f, Height: 900);
    public static readonly BodyPlan FloatingBoss = new(1.7f, Hover: 24, Height: 900);
}
