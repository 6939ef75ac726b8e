namespace Lanterns.App;

/// <summary>A chapter in the list of voyages, with a lamp for each voyage. Completed ones are lit.</summary>
public sealed class ChapterWindow : Component
{
    /// <summary>The type of the story's voyages.</summary>
    private const int Tale = 10;

    /// <summary>The lamps hang this far apart, every second one lower.</summary>
    private const float Apart = 56, Slack = 10;

    [Child("Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Rim")] private readonly Sprite rim = null!;
    [Child("Tag/Type")] private readonly Sprite Type = null!;
    [Child("Name")] private readonly Text title = null!;
    [Child("Arrow")] private readonly Node arrow = null!;
    [Child("Bar3")] private readonly OpeningTime Bar3 = null!;
    [Child("Lamp")] private readonly Node lamp = null!;

    private readonly List<Node> lamps = [];

    /// <param name="isOpen">its voyages are listed below</param>
    public void Show(KZ_AirShipQuestDefine quest, bool isOpen)
    {
        icon.SetQuestIcon(quest.groupIcon);
        rim.Picture = Game.Layouts.PictureOf(quest.type == Tale ? "rim-plain" : "frame-gold");
        Type.Picture = Game.Layouts.PictureOf($"Quest/questtype_{Math.Max(1, quest.type):00}");
        title.Words = ST.s(KZ_AirshipQuestListClass.QuestNames + quest.groupNameID);
        arrow.Angles = new(0, 0, isOpen ? 0 : 90);
        Bar3.Show(quest);

        KZ_AirShipQuestDefine[] voyages = [.. KZ_AirshipQuestListClass.Stages(quest)];
        while (lamps.Count < voyages.Length)
        {
            Node copy = lamp.Copy(Node);
            copy.Position += new Vector3(Apart * lamps.Count, lamps.Count % 2 * -Slack, 0);
            lamps.Add(copy);
        }
        for (int i = 0; i < lamps.Count; i++)
        {
            lamps[i].Active = i < voyages.Length;
            bool isLit = lamps[i].Active && KZ_AirshipQuestListClass.IsFlown(voyages[i].id);
            (lamps[i].Find("Lit")!.Active, lamps[i].Find("Dark")!.Active) = (isLit, !isLit);
        }
    }
}
