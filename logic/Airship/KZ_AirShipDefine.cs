namespace Lanterns.Logic;

/// <summary>The player's ship: its forms in fights, and the levels of the ship and its parts.</summary>
public sealed class KZ_AirShipDefine : MasterTable<KZ_AirShipDefine>
{
    /// <summary>For devices and ship's skills; the ship itself has a table of its own.</summary>
    public List<KZ_AirShipLevelDefine> levelTable = [];
    public List<KZ_AirShipLevelDefine> shipLevelTable = [];

    /// <summary>The tickets that pay for voyages and levels.</summary>
    public int flightMiles;
    public int flightMilesLimit;
    public int expItemID;

    /// <summary>By element.</summary>
    public Dictionary<int, KZ_AirShipActionDefine> skillDataMap { get; } = [];

    public override string NAME => "KZ_AirshipDefine";

    protected override bool IsPacked => true;

    public KZ_AirShipActionDefine? FindAction(int element) => skillDataMap.GetValueOrDefault(element);

    public KZ_AirShipLevelDefine? FindExpDefine(int levelIndex) => levelTable.ElementAtOrDefault(levelIndex);

    public KZ_AirShipLevelDefine? FindExpDefineByExp(int exp) =>
        FindExpDefine(KZ_AirShipLevelDefine.IndexOf(levelTable, exp));

    public int FindExpDefineIndexByExp(int exp) => Math.Max(0, KZ_AirShipLevelDefine.IndexOf(levelTable, exp));

    public KZ_AirShipLevelDefine? FindAirShipExpDefine(int levelIndex) => shipLevelTable.ElementAtOrDefault(levelIndex);

    public KZ_AirShipLevelDefine? FindAirShipExpDefineByExp(int exp) =>
        FindAirShipExpDefine(KZ_AirShipLevelDefine.IndexOf(shipLevelTable, exp));

    public int FindAirShipExpDefineIndexByExp(int exp) =>
        Math.Max(0, KZ_AirShipLevelDefine.IndexOf(shipLevelTable, exp));

    protected override void Clear() => skillDataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document.ObjectsOf("airship"))
        {
            var form = new KZ_AirShipActionDefine();
            form.ParseActionJSONObject(item);
            AddOnce(skillDataMap, form.element, form);
        }
        flightMiles = document.AllOf("flightMiles").LastOrDefault().Int;
        flightMilesLimit = document.AllOf("flightMilesLimit").LastOrDefault().Int;
        expItemID = document.AllOf("expItemID").LastOrDefault().Int;
        shipLevelTable = KZ_AirShipLevelDefine.ParseJSONArray(document.AllOf("shipLevelTable").LastOrDefault());
        levelTable = KZ_AirShipLevelDefine.ParseJSONArray(document.AllOf("levelTable").LastOrDefault());
    }
}
