namespace Lanterns.Content.Figures;

public enum FaceMark
{
    None,
    Freckles,
    Mole,
    Glasses,
    EyePatch,
    Scar,
    Fang,
}
