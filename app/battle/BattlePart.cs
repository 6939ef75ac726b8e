namespace Lanterns.App;

/// <summary>
/// A part of the battle scene. It has one job and its own layout; the scene hands it what concerns it, and it asks the scene
/// for the rest.
/// </summary>
public abstract class BattlePart : Component
{
    /// <summary>Not there while a layout is looked at alone.</summary>
    protected KZ_BattleMainClass Battle => field ??= Node.GetAbove<KZ_BattleMainClass>()!;
}
