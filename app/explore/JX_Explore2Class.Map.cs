namespace Lanterns.App;

/// <content>The islands of a chapter.</content>
public sealed partial class JX_Explore2Class
{
    private const int World = KZ_MainButtonBarClass.Story, NoPost = 20095;

    [Child("MapLayer/Map")] private readonly Islands map = null!;
    [Child("MapLayer/Map/Markers/Button0{0}")] private readonly JX_BattleMapButtonClass[] points = null!;
    [Child("MapLayer/Chapter")] private readonly TextureQuad title = null!;
    [Child("MapLayer/ButtonLayer2/GainButton/ButtonGraphic/GainHints")] private readonly Node GainHints = null!;

    /// <summary>One island looks different.</summary>
    public void RefreshExploreChar(int questID)
    {
        Array.Find(points, point => point.CurQuestID == questID)?.Refresh();
        ShowHints();
    }

    /// <summary>Calls everybody back.</summary>
    public void ExploreCloseButtonClick() => KZ_MessageDialogClass.Show(ST.s(Texts + 96), () =>
        StartTask(Send<JX_ClientExplore2Close>(request => request.Execute(Chapter), _ => ShowList(), once: $"back aboard {Chapter}")));

    /// <summary>Should the answer get lost, the next try hears it.</summary>
    public void GainButtonClick()
    {
        JX_BattleMapButtonClass[] writers = [.. points.Where(static point => point.Node.Active && point.Waits)];
        StartTask(Send<JX_ClientExplore2Collect>(
            request => request.Execute(Chapter), reply => StartTask(Receive(reply, writers)), once: $"explore {Chapter}"));
    }

    public void DetailButtonClick() => JX_PVPRuleDialogClass.CreateUIExplore()?.Show(0);

    public void ProductButtonClick() => JX_Explore2DetailClass.CreateUI()?.ShowDetail(Chapter, -1);

    /// <summary>Places or calls back, for an island's card.</summary>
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

    /// <summary>Post may come while the player looks on.</summary>
    private IEnumerator Watch()
    {
        while (true)
        {
            yield return 1f;
            ShowHints();
        }
    }

    /// <summary>Somebody has written, and everybody has sent something. What didn't fit aboard is told at the end.</summary>
    /// <param name="writers">from whose islands cards come</param>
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
                KZ_MessageClass.ShowSys(NoPost, "postcard");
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
