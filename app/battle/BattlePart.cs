namespace Lanterns.App;

/// <summary>
/// A part of the battle scene, with one job and its own layout. The scene calls it when there is something to show; through
/// <see cref="Battle"/> it reaches the fight and the other parts.
/// </summary>
public abstract class BattlePart : Component
{
    /// <summary>Null while its layout is opened alone.</summary>
    protected KZ_BattleMainClass Battle => field ??= Node.GetAbove<KZ_BattleMainClass>()!;
}
