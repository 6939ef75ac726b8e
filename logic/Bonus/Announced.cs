namespace Lanterns.Logic;

/// <summary>The rules by which news and banners are shown.</summary>
public static class Announced
{
    private const int OnlyForIPhones = 2;

    public static bool IsForThisDevice(int platform) => platform != OnlyForIPhones;

    /// <param name="ahead">seconds by which it may still be too early</param>
    public static bool IsOn(string startTime, string endTime, int ahead = 0) =>
        ServerTime.Now is var now && ServerTime.Read(startTime) <= now.AddSeconds(ahead) && now <= ServerTime.Read(endTime);
}
