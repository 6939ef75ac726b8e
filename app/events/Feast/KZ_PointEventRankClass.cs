using System.Globalization;

namespace Lanterns.App;

/// <summary>The ranking of a feast: thirty players around a place that the player can choose, and the player's own line.</summary>
public sealed class KZ_PointEventRankClass : EventPage
{
    private const int Length = 30, Above = 13, Near = 5, MostPlaces = 11, Crowns = 3;
    private const int Around = 814, You = 821, Nobody = 823;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("SelectRange/ButtonGraphic/Text")] private readonly Text chosen = null!;
    [Child("SelectMenu")] private readonly Node Menu = null!;
    [Child("SelectMenu/Places")] private readonly ListView places = null!;
    [Child("SelectMenu/BG")] private readonly Sprite paper = null!;
    [Child("Self")] private readonly RankLine self = null!;

    private int evnetID, StartRank;

    /// <summary>The places that the menu offers; the last one may be the player's own.</summary>
    public List<int> Range { get; } = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool HasPlace => Data is { PointEventPoint: > 0, PointEventRank: > 0 };

    public void Show(int id, Action callback)
    {
        (evnetID, StartRank) = (id, -1);
        Open(callback);
        list.Node.Active = Menu.Active = false;
        LoadMenu();
        ShowSelf();
        popIn.ScaleEffect(0.2f, false);
        SelectRange(0);
    }

    public void MenuButton() => Menu.Active = true;

    public void MenuCloseButton() => Menu.Active = false;

    public void SelectRange(int index)
    {
        Menu.Active = false;
        if (Range[index] != StartRank)
        {
            StartRank = Range[index];
            chosen.Words = NameOf(index);
            places.Refresh();
            StartTask(ClientGetPointEventRank());
        }
    }

    /// <summary>The last place of each reward, except those close to one that is already offered.</summary>
    private void LoadMenu()
    {
        const float Step = 99, Edge = 35;
        KZ_PointEventTableClass table = KZ_PointEventTableClass.Instance;
        List<int> ends = [1];
        foreach (int end in table.GiftRankList.Select(static gift => gift.RangeEnd).Where(end => end <= table.RankDisplayLimit))
        {
            if (!ends.Exists(one => Math.Abs(one - end) <= Near))
            {
                ends.Add(end);
            }
        }
        Range.Clear();
        Range.AddRange(ends.Order().Take(MostPlaces));
        if (HasPlace)
        {
            Range.Add(Data.PointEventRank);
        }
        paper.Size = paper.Size with { Y = Range.Count * Step + Edge };
        paper.Node.Y = -paper.Size.Y / 2;
        places.Show(Range, (cell, _) =>
        {
            cell.Write("Text", NameOf(cell.Index));
            cell.Show("Select", Range[cell.Index] == StartRank);
        });
        places.Tapped = SelectRange;
    }

    private string NameOf(int index) => string.Format(CultureInfo.InvariantCulture, ST.sys(Around), Range[index].ToString("#,0", CultureInfo.InvariantCulture))
        + (HasPlace && index == Range.Count - 1 ? ST.sys(You) : "");

    private IEnumerator ClientGetPointEventRank()
    {
        int start = StartRank >= Above ? StartRank - Above : 0;
        var ask = new Ask<KZ_ClientGetPointEventRank>(request => request.Execute(evnetID, start, Length));
        yield return ask.Run();
        if (ask.Reply is not { } reply)
        {
            // Allows another try with the same place.
            StartRank = -1;
            yield break;
        }
        KZ_PointEventRank[] lines = [.. reply.RankList.Where(static line => line.charID != 0)];
        if (lines.Length == 0)
        {
            KZ_MessageClass.ShowSys(Nobody);
        }
        list.Node.Active = true;
        list.Show(lines, static (cell, line) => cell.Get<RankLine>()!.Show(line, Crowns));
        if (Array.FindIndex(lines, line => line.rank == StartRank) is > 0 and int anchor)
        {
            list.GoTo(anchor);
        }
    }

    private void ShowSelf() => self.Show(new()
    {
        charID = Data.partyData.FirstOrDefault() is { } party ? Data.FindCharByUID(party.charUID[party.charLeader])?.ID ?? 0 : 0,
        name = Data.playerData.playerName,
        playerRank = Data.playerData.playerRank,
        point = Data.PointEventPoint,
        rank = HasPlace ? Data.PointEventRank : 0,
    }, Crowns);
}
