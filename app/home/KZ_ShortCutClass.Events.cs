using System.Globalization;

namespace Lanterns.App;

/// <content>The pictures of running events. They push the shortcuts on the left down.</content>
public sealed partial class KZ_ShortCutClass
{
    private const float EventPlace = 540, PictureHeight = 300, BarHeight = 75;
    private const string FoundBar = "Event/RaidBoss1SpriteCollection/ButtonE";

    [Child("Event")] private readonly UIFadeInOut PointEventFadeInOut = null!;
    [Child("RaidBoss")] private readonly UIFadeInOut RaidBossFadeInOut = null!;
    [Child("RaidBoss/Button/ButtonGraphic/State")] private readonly Gauge energy = null!;
    [Child("RaidBoss/Button/ButtonGraphic/State/Over")] private readonly Gauge surplus = null!;
    [Child("RaidBoss/Button/ButtonGraphic/State")] private readonly Node raidState = null!;
    [Child("RaidBoss/Button/ButtonGraphic/Bar")] private readonly Node raidBar = null!;

    /// <summary>The pictures shown, and where they would hang if the window were high enough.</summary>
    private readonly List<(Node Node, float Y)> pictures = [];

    private float pushed;

    public void UpdateEnergy()
    {
        float share = Data.playerData.energy / Data.playerData.fullEnergy;
        (energy.Value, surplus.Value) = (share, share - 1);
    }

    private IEnumerator LoadPointEvent()
    {
        KZ_PointEventTableClass table = KZ_PointEventTableClass.Instance;
        yield return table.Fetch();
        if (table.IsRunning)
        {
            TimeSpan age = ServerTime.Now - ServerTime.Read(table.startTime);
            PointEventFadeInOut.Node.Find("Button/ButtonGraphic/Himts")!.Active = age > TimeSpan.Zero && age.TotalDays < 2;
            ShowPicture(PointEventFadeInOut, table, 0);
        }
    }

    private IEnumerator LoadRaidBoss()
    {
        KZ_RaidEventTableClass table = KZ_RaidEventTableClass.Instance;
        yield return table.Fetch();
        if (!table.IsRunning)
        {
            yield break;
        }
        var ask = new Ask<KZ_ClientGetRaidBossCount>(static request => request.Execute())
        {
            IsQuiet = true,
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        int found = ask.Reply?.raidBossCount ?? 0;
        raidBar.Active = found > 0;
        raidBar.Get<Sprite>()!.Picture = Game.Assets.Picture(FoundBar) ?? raidBar.Get<Sprite>()!.Picture;
        raidBar.Find<Text>("Count")!.Words = found.ToString(CultureInfo.InvariantCulture);
        ShowPicture(RaidBossFadeInOut, table, found > 0 ? BarHeight : 0);
        yield return RaidBossTime(table);
    }

    /// <param name="more">extra room needed below the picture</param>
    private void ShowPicture<T>(UIFadeInOut icon, EventTable<T> table, float more)
        where T : EventTable<T>, new()
    {
        bool isOver = ServerTime.Now > ServerTime.Read(table.endTime) && table.EventEndButton.Length > 0;
        string file = isOver ? table.EventEndButton : table.EventButton;
        TextureQuad picture = icon.Node.Find<TextureQuad>("Button/ButtonGraphic/Texture")!;
        picture.Texture = file.Length == 0 ? null : Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/{file}");
        picture.Size = picture.Texture is { } texture ? new(texture.Width, texture.Height) : default;

        Button button = icon.Node.Find<Button>("Button")!;
        (button.Size, button.Center) = (new(400, PictureHeight + more), new(0, -more / 2));
        icon.Node.Active = true;
        pictures.Add((icon.Node, icon.Node.Y - pushed));
        icon.MoveEffect(-1000, -EventPlace, UIFadeInOut.DefSpeed, true);
        pushed += PictureHeight + more;
        Fit();
    }

    /// <summary>In a low window, shrinks everything on the left so that the banner doesn't cover the last icon.</summary>
    private void Fit()
    {
        const float Top = 228, BelowLast = 80, Banner = 445;
        float length = (Left.Length - 1) * Step + pushed + BelowLast - Highest - Top;
        float share = Math.Min(1, (ScreenCmd.HightUI() - Banner - Top) / length);
        foreach ((Node node, float y) in pictures.Concat(Left.Select((icon, i) => (icon.Node, Highest - i * Step - pushed))))
        {
            (node.Scale, node.Y) = (new(share), (y + Top) * share - Top);
        }
    }

    /// <summary>Counts down in the largest unit that is left, and follows the player's energy.</summary>
    private IEnumerator RaidBossTime(KZ_RaidEventTableClass table)
    {
        raidState.Active = true;
        DateTime start = ServerTime.Read(table.startTime), end = ServerTime.Read(table.endTime);
        while (true)
        {
            UpdateEnergy();
            if (ServerTime.Now >= start)
            {
                ShowTimeLeft(end - ServerTime.Now);
            }
            yield return 0.5f;
        }
    }

    private void ShowTimeLeft(TimeSpan left)
    {
        (int number, string unit) = left switch
        {
            { TotalSeconds: <= 0 } => (0, ""),
            { TotalDays: >= 1 } => ((int)left.TotalDays, "TimeD"),
            { TotalHours: >= 1 } => ((int)left.TotalHours, "TimeH"),
            _ => (Math.Max(1, (int)left.TotalMinutes), "TimeM"),
        };
        foreach (string name in new[] { "TimeD", "TimeH", "TimeM" })
        {
            raidState.Find(name)!.Active = name == unit;
        }
        (raidState.Find("Soon")!.Active, raidState.Find("Text")!.Active) = (false, unit.Length > 0);
        raidState.Find<Text>("Time")!.Words = unit.Length > 0 ? number.ToString(CultureInfo.InvariantCulture) : "";
    }
}
