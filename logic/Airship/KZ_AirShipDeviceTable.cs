namespace Lanterns.Logic;

public sealed class KZ_AirShipDeviceTable : MasterTable<KZ_AirShipDeviceTable>
{
    public Dictionary<int, KZ_AirShipDeviceDefine> dataMap { get; } = [];

    public override string NAME => "KZ_AirshipDeviceTable";

    protected override bool IsPacked => true;

    public KZ_AirShipDeviceDefine? FindDevice(int device) => dataMap.GetValueOrDefault(device);

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json device) in document["device"].Members)
        {
            int id = Number(name);
            AddOnce(dataMap, id, KZ_AirShipDeviceDefine.Parse(id, device));
        }
    }
}
