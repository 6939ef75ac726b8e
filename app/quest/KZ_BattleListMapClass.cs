namespace Lanterns.App;

/// <summary>The map of a chapter: an island for each zone.</summary>
public sealed class KZ_BattleListMapClass : QuestScreen<KZ_BattleListMapClass>, IWindow
{
    [Child("Zone")] private readonly Islands ZoneLayer = null!;
    [Child("Zone/Markers/Button0{0}")] private readonly ZoneMarker[] ZoneButton = null!;
    [Child("Chapter")] private readonly TextureQuad title = null!;

    public static string Layout => "BattleListMap";

    public int World { get; private set; }

    public int Chapter { get; private set; }

    private bool IsEvent => World == KZ_MainButtonBarClass.Events;

    public void Show(int world, int chapter)
    {
        base.Show();
        KZ_TutorialClass.Quest(1);
        (World, Chapter) = (world, chapter);
        if (!ZoneLayer.Show(world, chapter))
        {
            return;
        }
        title.Texture = Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/Worldtitle_{world:D2}_{chapter:D3}");
        for (int zone = 1; zone <= ZoneButton.Length; zone++)
        {
            if (IsEvent)
            {
                ShowEvents(ZoneButton[zone - 1], zone);
            }
            else
            {
                ShowStory(ZoneButton[zone - 1], zone);
            }
        }
    }

    public override void BackButton() => KZ_MainButtonBarClass.ToBattleMain(World);

    public void ZoneButtonClick(int button) => KZ_MainButtonBarClass.ToBattleStage(World, Chapter, button + 1);

    private void ShowStory(ZoneMarker marker, int zone)
    {
        bool isClear = Data.CheckQuestZoneClear(Chapter, zone);
        if (Data.QuestZoneState(Chapter, zone))
        {
            marker.Show(Islands.NameOf(World, Chapter, zone), isClear, Data.CheckQuestZoneNew(Chapter, zone));
            marker.Calls = !isClear;
        }
        else if (!isClear)
        {
            marker.ShowLock();
        }
    }

    private void ShowEvents(ZoneMarker marker, int zone)
    {
        KZ_QuestInfo[] quests = [.. Data.EventsOn(Chapter).Where(quest => quest.zone == zone)];
        if (!Data.QuestEventZoneState(Chapter, zone) || quests.FirstOrDefault() is not { } first || Data.TimeLeftOf(first) < 0)
        {
            return;
        }
        marker.Show(
            Islands.NameOf(World, first.chapter, zone), Data.CheckEvenrQuestZoneClear(first.chapter, zone),
            Data.CheckEventQuestZoneNew(first.chapter, zone));
        if (first.timeLeft > 0)
        {
            marker.ShowTime(Data.TimeLeftOf(first));
        }
        if (first.ShowIcon)
        {
            marker.ShowIcon(first.icon);
        }
        if (quests.Any(static quest => quest.IsBoosted))
        {
            marker.ShowBonus(first);
        }
    }
}
