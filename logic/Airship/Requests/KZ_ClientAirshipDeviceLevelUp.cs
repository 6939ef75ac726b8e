namespace Lanterns.Logic;

/// <summary>Raises a device by one or more levels.</summary>
public sealed class KZ_ClientAirshipDeviceLevelUp() : AirshipLevelUpClient("airship_device_levelup")
{
    public int airshipDeviceID { get; private set; }

    public int debugClearAll { get; set; }

    /// <param name="targetLevelIndex">an index in the level table; starts at 0</param>
    public void Execute(int airshipDevice, int targetLevelIndex)
    {
        airshipDeviceID = airshipDevice;
        SendRequest(body =>
        {
            body.Add("airshipDevice", airshipDevice).Add("targetLevelIndex", targetLevelIndex);
            if (debugClearAll != 0)
            {
                body.Add("debugClearAll", debugClearAll);
            }
        });
    }

    protected override void Grow(int exp) => Data.airshipData.shipDeviceExp[airshipDeviceID] = exp;
}
