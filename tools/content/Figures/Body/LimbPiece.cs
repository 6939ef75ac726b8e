namespace Lanterns.Content.Figures;

/// <summary>
/// In pictures a limb is painted whole, as one curve. In battle it consists of stiff pieces that turn at the joints. The lower
/// one lies behind and has a round top, the upper one ends flat and has no outline at the joint, so no seam shows at any angle.
/// </summary>
public enum LimbPiece
{
    Whole,
    Upper,
    Lower,
    Foot,
}
