/*
 * Builds an animal in its constructor, each part lying in front of those added before it. A
 * subclass supplies the body's outline and the painters of tail, head and features; the legs and
 * the belly patch are painted here, at heights counted up from the ground.
 */
namespace Lanterns.Content.Figures;

/// <summary>Animals on four legs: far legs, body, near legs, then the head in front.</summary>
public abstract class FourLegged : Creature
{
    private readonly Tones fur, belly, toes;
    private readonly float legs;

    protected FourLegged(Ink ink, Tones fur, Tones belly, Tones toes, float legs) : base(ink, BodyPlan.FourLegs, 110)
    {
        (this.fur, this.belly, this.toes, this.legs) = (fur, belly, toes, legs);
        Add(Role.Tail, "tail", 104, -legs - 40, Tail);
        // Legs are numbered in the order they are added, and odd ones swing half a cycle later, so
        // the front legs run together against the hind legs.
        AddLeg("far-front-leg", -22, 17, fur.InShade());
        AddLeg("far-hind-leg", 74, 18, fur.InShade());
        Add(Role.Body, Body, 30, -legs, PaintBody);
        AddLeg("near-front-leg", -46, 19, fur);
        AddLeg("near-hind-leg", 100, 21, fur);
        Add(Role.Head, Head, 10, -legs - 80, HeadShape);
        AddFace(Features);
    }

    protected abstract string BodyShape { get; }

    protected abstract void Tail();

    protected abstract void HeadShape();

    protected abstract void Features();

    /// <summary>What grows on the back.</summary>
    protected virtual void Back() { }

    /// <summary>
    /// With legs 100 the part is placed at y -110, while the painted leg starts at y -124.
    /// </summary>
    private void AddLeg(string name, float x, float width, Tones tones) =>
        Add(Role.Leg, name, x, -legs - 10, () => Ink.Leg(x, legs + 24, width, tones, toes));

    private void PaintBody()
    {
        Ink.Patterned(BodyShape, fur, () => Ink.Spot(16, 34 - legs, 76, 24, belly.Base));
        Back();
    }
}
