namespace Lanterns.App;

/// <summary>When the whole party has fallen, a small light burns for each, until they are revived.</summary>
public sealed class LastLights : BattlePart
{
    private readonly List<KZ_BattleEffectParticle> shown = [];

    public void Show()
    {
        Show("Dusk", default);
        foreach (KZ_BattleCharacterClass one in Battle.All(KZ_Side.PLAYER_SIDE))
        {
            Show("LastLight", Battle.charBasePos[0][one.selfSlotID]);
        }
    }

    public void Hide()
    {
        shown.ForEach(static one => one.Stop());
        shown.Clear();
    }

    private void Show(string name, Vector3 place)
    {
        shown.Add(Battle.Effects.Show(name, KZ_Element.ELE_NONE, place));
        shown[^1].StartLoop();
    }
}
