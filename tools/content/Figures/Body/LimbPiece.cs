namespace Lanterns.Content.Figures;

/// <summary>
/// Pictures paint a limb whole, as one curve. For clips it comes in stiff pieces that turn at the joints: the lower one lies
/// behind and has a round top, the upper one ends flat and without a line at the joint. So no seam shows however they turn.
/// </summary>
public enum LimbPiece
{
    Whole,
    Upper,
    Lower,
    Foot,
}
