namespace Lanterns.Logic;

/// <summary>A quest of an event, as its screen offers it.</summary>
public sealed class KZ_PointEventButton
{
    private static readonly JsonFields<KZ_PointEventButton> Fields = new()
    {
        { "questId", static (button, value) => button.QuestId = value.Int },
        { "zoneId", static (button, value) => button.ZoneId = value.Int },
        { "icon", static (button, value) => button.ButtonIcon = value.Word },
        { "startTime", static (button, value) => button.startTime = value.Word },
        { "endTime", static (button, value) => button.endTime = value.Word },
    };

    public int QuestId;
    public int ZoneId;

    /// <summary>The name of a picture in the player's language.</summary>
    public string ButtonIcon = "";
    public string startTime = "";
    public string endTime = "";

    public static KZ_PointEventButton Parse(Json json) => Fields.Read(json, new());
}
