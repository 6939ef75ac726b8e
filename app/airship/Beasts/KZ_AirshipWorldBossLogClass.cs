using System.Globalization;

namespace Lanterns.App;

/// <summary>The damage that the player and their friends have done to a great beast, shown as a race of ships from least to most.</summary>
public sealed class KZ_AirshipWorldBossLogClass : Window<KZ_AirshipWorldBossLogClass>, IWindow
{
    /// <summary>The length of the race, and the gap between a name and a level.</summary>
    private const float Way = 720, Gap = 26;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("DamageText")] private readonly Text DamageText = null!;
    [Child("EmptyText")] private readonly Node EmptyText = null!;

    public static string Layout => "AirshipWorldBossLogLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Show(int eventID)
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        BuildList(Data.airShipBossList.Find(boss => boss.eventID == eventID) ?? new());
    }

    public void OnBackButtonClick() => DestroyUI();

    /// <summary>Sorted by damage, with the player inserted among their friends.</summary>
    private static List<(KZ_AirShipWorldBossLogDefine Striker, bool IsSelf)> Race(KZ_AirShipWorldBossData boss)
    {
        List<(KZ_AirShipWorldBossLogDefine, bool)> race = [.. boss.friendDamageList.Select(static friend => (friend, false))];
        if (boss.damage > 0)
        {
            int place = boss.friendDamageList.FindIndex(friend => friend.damage > boss.damage);
            race.Insert(place < 0 ? race.Count : place, (
                new() { name = Data.playerData.playerName, rank = Data.playerData.playerRank, damage = boss.damage }, true));
        }
        return race;
    }

    private static string Write(long damage) => damage.ToString("#,0", CultureInfo.InvariantCulture);

    private void BuildList(KZ_AirShipWorldBossData boss)
    {
        DamageText.Words = Write(boss.damage);
        List<(KZ_AirShipWorldBossLogDefine Striker, bool IsSelf)> race = Race(boss);
        EmptyText.Active = race.Count == 0;
        double most = race.Count == 0 ? 1 : Math.Max(1, race[^1].Striker.damage);
        list.Show(race, (row, one) =>
        {
            row.Draw("Paper", one.IsSelf ? "row-gold" : "row");
            row.Write("Name", one.Striker.name);
            row.Write("Rank", $"Lv.{one.Striker.rank}");
            row.Part("Rank").X = row.Part("Name").X + row.Part<Text>("Name").Extent.X + Gap;
            row.Write("Number", Write(one.Striker.damage));
            row.Show("Self", one.IsSelf);
            float share = (float)(one.Striker.damage / most);
            row.Part<Gauge>("Way").Value = share * Way / row.Part<Gauge>("Way").Length;
            row.Part("Ship").X = row.Part("Start").X + (share * Way);
        });
        int self = race.FindIndex(static one => one.IsSelf);
        if (self >= 0)
        {
            list.GoTo(self);
        }
    }
}
