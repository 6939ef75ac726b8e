namespace Lanterns.Logic;

/// <summary>The one kind of combatant there is.</summary>
public abstract partial class KZ_BattleCharacterClass : KZ_BattleCharacterBaseClass
{
}
