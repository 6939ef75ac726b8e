/*
 * Chooses the mouth in Face; Laugh, Shout and Ouch are open.
 */
namespace Lanterns.Content.Figures;

public enum MouthShape
{
    Small,
    Smile,
    Laugh,
    Shout,
    Ouch,
    Sad,
    Smirk,
    Cat,
}
