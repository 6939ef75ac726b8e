namespace Lanterns.App;

/// <summary>A chapter on the chart. If its islands aren't open yet, it is only a sketch.</summary>
public sealed class JX_Explore2ButtonClass : Component
{
    /// <summary>The distance between the dots of the route, and from the dots to the islands.</summary>
    private const float DotStep = 32, FromIsland = 120;

    /// <summary>Keeps names within the screen.</summary>
    private const float FarthestPlate = 290;

    private const int FinishFirst = 1480;

    private static readonly Color Sketch = new(1, 1, 1, 0.44f), Unlit = new(0.72f, 0.7f, 0.78f);

    [Child("ButtonGraphic/Island")] private readonly TextureQuad island = null!;
    [Child("ButtonGraphic/ScrollRollerName")] private readonly TextureQuad ScrollRollerName = null!;
    [Child("ButtonGraphic/Icon")] private readonly ShoreStamp Icon = null!;
    [Child("ButtonGraphic/Hints")] private readonly Node Hints = null!;
    [Child("Line/Dot{0}")] private readonly Node[] dots = null!;

    private JX_Explore2Class MainObject = null!;

    public int ExploreID { get; private set; }

    public bool MapEnable { get; private set; }

    public void SetInfo(int chapter, bool mapEnable, JX_Explore2Class mainObject)
    {
        (ExploreID, MapEnable, MainObject) = (chapter, mapEnable, mainObject);
        island.Texture = Islands.PictureOf(KZ_MainButtonBarClass.Story, chapter);
        island.Color = mapEnable ? Color.White : Sketch;
        ScrollRollerName.Texture = Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/World_01_{chapter:D3}");
        ScrollRollerName.Color = mapEnable ? Color.White : Unlit;
        ScrollRollerName.Node.X = Math.Clamp(Node.X, -FarthestPlate, FarthestPlate) - Node.X;
        Refrech(chapter);
    }

    /// <summary>Draws the route from the previous chapter.</summary>
    public void ShowWay(Vector2 from)
    {
        float length = from.Length() - 2 * FromIsland;
        int count = Math.Clamp((int)(length / DotStep) + 1, 0, dots.Length);
        for (int i = 0; i < dots.Length; i++)
        {
            dots[i].Active = i < count;
            Vector2 place = Vector2.Normalize(from) * (FromIsland + (length - (count - 1) * DotStep) / 2 + i * DotStep);
            dots[i].Position = new(place, 0);
        }
    }

    public void Refrech(int chapter)
    {
        if (chapter != ExploreID)
        {
            return;
        }
        JX_ExploreData? map = KZ_GlobalData.Instance.exploreMap.GetValueOrDefault(chapter);
        // New players see an empty stamp on each chapter.
        Icon.Node.Active = map != null || (MapEnable && KZ_GlobalData.Instance.exploreMap.Count == 0);
        Icon.Show((map?.leaderChar ?? map?.warehouseChar ?? map?.memberCharList.Values.FirstOrDefault())?.CurrentID ?? 0);
        Hints.Active = map != null && ExploreMaps.Waits(map);
    }

    public void DisableHints(int exploreID) => Hints.Active &= exploreID != ExploreID;

    public void RollerButtonClick()
    {
        if (ExploreMaps.IsAvailable(ExploreID))
        {
            MainObject.SelectArea(ExploreID);
        }
        else
        {
            KZ_MessageClass.ShowSys(FinishFirst + ExploreID);
        }
    }
}
