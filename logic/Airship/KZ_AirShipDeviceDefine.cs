namespace Lanterns.Logic;

/// <summary>A device of the ship, or the ship itself.</summary>
public sealed class KZ_AirShipDeviceDefine
{
    private static readonly JsonFields<KZ_AirShipDeviceDefine> Fields = new()
    {
        { "type", static (device, value) => device.type = value.Int },
        {
            "charRate", static (device, value) =>
                value.Items.Take(4).Select(static rate => rate.Float).ToArray().CopyTo(device.charRate, 0)
        },
        { "state", static (device, value) => device.statTable = [.. value.Objects.Select(KZ_AirShipDeviceStat.Parse)] },
    };

    /// <summary>See <see cref="KZ_AIRSHIP_DEVICE"/>; 99 is the ship itself.</summary>
    public int ID;
    public int type;

    /// <summary>A row for each level.</summary>
    public List<KZ_AirShipDeviceStat> statTable = [];

    /// <summary>The share of the crew's life, attack, defence and healing that counts for the ship.</summary>
    public float[] charRate { get; } = new float[4];

    public static KZ_AirShipDeviceDefine Parse(int id, Json json) => Fields.Read(json, new() { ID = id });
}
