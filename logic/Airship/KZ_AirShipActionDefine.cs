namespace Lanterns.Logic;

/// <summary>The body and actions of a ship: a form of the player's ship, or an enemy.</summary>
public class KZ_AirShipActionDefine
{
    private static readonly JsonFields<KZ_AirShipActionDefine> Fields = new()
    {
        { "id", static (ship, value) => ship.id = value.Int },
        { "bodyName", static (ship, value) => ship.bodyName = value.Word },
        { "bodyOffset", static (ship, value) => ship.bodyOffset = value.Vector() ?? ship.bodyOffset },
        { "bodyPos", static (ship, value) => ship.bodyOffset = value.Vector() ?? ship.bodyOffset },
        { "bodyScale", static (ship, value) => ship.bodyScale = value.Float },
        { "subBody", static (ship, value) => ship.subBodyList = [.. value.Items.Select(ParseJSON)] },
        { "element", static (ship, value) => ship.element = KZ_Define.ParseElement(value.Word) },
        { "actionReal", static (ship, value) => ship.actionReal = value.Ints() },
        { "actionSchedule", static (ship, value) => ship.actionSchedule = value.Ints() },
        { "skill", static (ship, value) => ship.skillList = value.Ints() },
    };

    public int id;
    public string bodyName = "";
    public Vector3 bodyOffset;
    public float bodyScale = 1;
    public List<KZ_AirShipActionDefine> subBodyList = [];
    public int element;

    /// <summary>An enemy's own skills.</summary>
    public List<int> actionReal = [];

    /// <summary>The actions that it repeats in order.</summary>
    public List<int> actionSchedule = [];

    /// <summary>The skills that the player can use.</summary>
    public List<int> skillList = [];

    public void ParseActionJSONObject(Json json) => Fields.Read(json, this);

    private static KZ_AirShipActionDefine ParseJSON(Json json) => Fields.Read(json, new());
}
