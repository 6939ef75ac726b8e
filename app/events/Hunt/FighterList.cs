using System.Globalization;

namespace Lanterns.App;

/// <summary>Lists who has fought a boss, how often, and their damage. The most frequent fighters are green.</summary>
public sealed class FighterList : Component
{
    private static readonly Color Eager = Color.Parse("3E8F3A"), Usual = Color.Parse("5E3F38");

    public void Show(KZ_RaidBossInfo info)
    {
        int most = info.damageList.Select(static one => one.battleCount).DefaultIfEmpty().Max();
        Get<ListView>()!.Show(info.damageList, (row, one) =>
        {
            row.Write("Name", one.playerName);
            row.Write("Count", one.battleCount);
            row.Write("Dmg", one.damage.ToString("#,0", CultureInfo.InvariantCulture));
            row.Part<Text>("Count").Color = one.battleCount == most ? Eager : Usual;
        });
    }
}
