namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget PartyEdit => new(nameof(PartyEdit));

    public static HomeTarget PartyEditFromQuest => new(nameof(PartyEditFromQuest));

    public static HomeTarget BattleParty => new(nameof(BattleParty));
}
