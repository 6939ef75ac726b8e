namespace Lanterns.App;

/// <summary>A zone in the list of events, described by its first quest.</summary>
public sealed class KZ_BattleListMapButtonClass : Component
{
    /// <summary>The look of each kind of quest: paper, frame, the tag with its name, and an icon on its picture.</summary>
    private static readonly IReadOnlyList<(string Paper, string? Frame, string Tag, string? Sign)> Kinds =
    [
        ("row", null, "teal", null), ("row", null, "teal", null), ("row", null, "teal", null),
        ("common_f4-red_bg", null, "brown", null), ("row", "quest_bg_f1", "gold", null),
        ("row", "quest_bg_f3", "red", "questicon_skull"), ("row", "quest_bg_f2", "indigo", null),
        ("row", null, "indigo", "questicon_ufo"), ("row", null, "brown", null), ("row", null, "teal", null),
        ("row", null, "indigo", null), ("row", null, "brown", null),
    ];

    private static readonly Color OnGold = new(0.42f, 0.24f, 0.08f), OnColour = new(1, 0.97f, 0.9f);

    [Child("ButtonGraphic/BG")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Frame")] private readonly Sprite frame = null!;
    [Child("ButtonGraphic/Icon")] private readonly QuestIcon icon = null!;
    [Child("ButtonGraphic/TypeIcon")] private readonly Node typeIcon = null!;
    [Child("ButtonGraphic/TypeIcon/Round")] private readonly Sprite round = null!;
    [Child("ButtonGraphic/TypeIcon/Sign")] private readonly Sprite sign = null!;
    [Child("ButtonGraphic/TypeTag")] private readonly Sprite typeTag = null!;
    [Child("ButtonGraphic/TypeTag/Type")] private readonly Sprite type = null!;
    [Child("ButtonGraphic/Name")] private readonly Text title = null!;
    [Child("ButtonGraphic/Des")] private readonly Text hints = null!;
    [Child("ButtonGraphic/Time")] private readonly Countdown time = null!;
    [Child("ButtonGraphic/Clear")] private readonly Node clearMark = null!;
    [Child("ButtonGraphic/New")] private readonly Node newMark = null!;
    [Child("ButtonGraphic/IconPlaque")] private readonly BonusTag plaque = null!;
    [Child("InfoButton")] private readonly Node InfoButton = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The label for a kind of quest. Quests without a kind count as ordinary events.</summary>
    public static string LabelOf(int type) => $"Quest/questtype_{Math.Max(1, type):D2}";

    public void SetInfo(KZ_QuestInfo quest)
    {
        Node.Name = $"{quest.ID}";
        title.Words = quest.groupName != 0
            ? ST.s(ST.QUEST_NAME + quest.groupName)
            : Islands.NameOf(KZ_MainButtonBarClass.Events, quest.chapter, quest.zone);
        hints.Words = quest.Hints ?? "";
        icon.Show(quest.groupIcon >= 1 ? quest.groupIcon : quest.icon);
        clearMark.Active = Data.CheckEvenrQuestZoneClear(quest.chapter, quest.zone);
        newMark.Active = !clearMark.Active && Data.CheckEventQuestZoneNew(quest.chapter, quest.zone);
        plaque.Show(quest.IsBoosted, BonusTag.WordsFor(quest).FirstOrDefault());
        time.For(Data.TimeLeftOf(quest));
        InfoButton.Active = quest.HasPeople;
        ShowType(quest.Type);
    }

    private void ShowType(int number)
    {
        (string Paper, string? Frame, string Tag, string? Sign) kind = Kinds[Math.Clamp(number, 0, Kinds.Count - 1)];
        paper.Picture = Game.Layouts.PictureOf(kind.Paper);
        frame.Picture = kind.Frame == null ? null : Game.Layouts.PictureOf(kind.Frame);
        typeTag.Picture = Game.Layouts.PictureOf("tag-" + kind.Tag);
        type.Picture = Game.Layouts.PictureOf(LabelOf(number));
        type.Get<Text>()!.Color = kind.Tag == "gold" ? OnGold : OnColour;
        typeIcon.Active = kind.Sign != null;
        if (kind.Sign != null)
        {
            (round.Picture, sign.Picture) = (Game.Layouts.PictureOf("round-" + kind.Tag), Game.Layouts.PictureOf(kind.Sign));
        }
    }
}
