namespace Lanterns.App;

/// <content>The islands of a chapter.</content>
public sealed partial class JX_Explore2Class
{
    private const int World = KZ_MainButtonBarClass.Story, OnlyFromIslands = 20094, NoPost = 20095;

    [Child("MapLayer/Map")] private readonly Islands map = null!;
    [Child("MapLayer/Map/Markers/Button0{0}")] private readonly JX_BattleMapButtonClass[] points = null!;
    [Child("MapLayer/Chapter")] private readonly TextureQuad title = null!;
    [Child("MapLayer/ButtonLayer2/GainButton/ButtonGraphic/GainHints")] private readonly Node GainHints = null!;

    /// <summary>Shows who is on an island now.</summary>
    public void RefreshExploreChar(int questID)
    {
        Array.Find(points, point => point.CurQuestID == questID)?.Refresh();
        ShowHints();
    }

    /// <summary>Calls all characters back from this chapter.</summary>
    public void ExploreCloseButtonClick() => KZ_MessageDialogClass.Show(ST.s(Texts + 96), () =>
        StartTask(Send<JX_ClientExplore2Close>(request => request.Execute(Chapter), _ => ShowList())));

    /// <summary>If the reply is lost, the next attempt receives it.</summary>
    public void GainButtonClick()
    {
        JX_BattleMapButtonClass[] writers = [.. points.Where(static point => point.Node.Active && point.Waits)];
        StartTask(Send<JX_ClientExplore2Collect>(
            request => request.Execute(Chapter), reply => StartTask(Receive(reply, writers))));
    }

    public void DetailButtonClick() => JX_PVPRuleDialogClass.CreateUIExplore()?.Show(0);

    public void ProductButtonClick() => JX_Explore2DetailClass.CreateUI()?.ShowDetail(Chapter, -1);

    /// <summary>Sends a character to an island; with UID 0, calls them back.</summary>
    internal void SetGuest(int zone, JX_ExploreSkillType type, int uid, Action done) => StartTask(
        Send<JX_ClientExplore2SetZoneChar>(request => request.Execute(Chapter, zone, type, uid), _ =>
        {
            RefreshExploreChar(zone);
            done();
        }));

    private void ShowMap(int chapter)
    {
        KZ_BackBarClass.ShowBattle(BackButton);
        (MapListLayer.Active, MapLayer.Active) = (false, true);
        if (chapter != Chapter)
        {
            Chapter = chapter;
            map.Show(World, chapter);
            title.Texture = Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/Worldtitle_{World:D2}_{chapter:D3}");
        }
        RefreshMap();
    }

    private void RefreshMap()
    {
        List<int> zones = JX_Explore2Table.Instance.Find(Chapter)?.zoneList ?? [];
        for (int i = 0; i < points.Length; i++)
        {
            points[i].Node.Active = false;
            if (i < zones.Count)
            {
                points[i].Show(Chapter, zones[i]);
            }
        }
        ShowHints();
    }

    private void ShowHints() => GainHints.Active = Data.exploreMap.TryGetValue(Chapter, out JX_ExploreData? data) && ExploreMaps.Waits(data);

    /// <summary>Post can arrive while the map is open.</summary>
    private IEnumerator Watch()
    {
        while (true)
        {
            yield return 1f;
            ShowHints();
        }
    }

    /// <summary>Shows the postcards and the finds; finally, a message if some of them didn't fit on board.</summary>
    /// <param name="writers">the islands that postcards come from</param>
    private IEnumerator Receive(JX_ClientExplore2Collect post, JX_BattleMapButtonClass[] writers)
    {
        RefreshMap();
        ZoneList.ForEach(cell => cell.DisableHints(Chapter));
        if (post.Finds.Count == 0)
        {
            if (post.promptMsg.Length > 0)
            {
                KZ_MessageClass.Show(post.promptMsg);
            }
            else
            {
                bool mayCome = Data.exploreMap.GetValueOrDefault(Chapter) is not { memberCharList.Count: 0 };
                KZ_MessageClass.ShowSys(mayCome ? NoPost : OnlyFromIslands, "postcard");
            }
            yield break;
        }
        if (writers.Length > 0)
        {
            yield return Postcards.Read(writers);
        }
        KZ_PresentDialogClass.Show(post.Finds);
        if (post.promptMsg.Length > 0)
        {
            yield return KZ_PresentDialogClass.IsGone;
            KZ_MessageClass.Show(post.promptMsg);
        }
    }
}
