/*
 * Chooses how Eyes draws the lids; only Open shows an iris.
 */
namespace Lanterns.Content.Figures;

public enum EyeState
{
    Open,
    Arched,
    Shut,
    Squeezed,
}
