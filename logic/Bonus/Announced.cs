namespace Lanterns.Logic;

/// <summary>The rules by which news and banners are shown.</summary>
public static class Announced
{
    /// <param name="platform">a kind of phone that it is only for; any other number: for everybody</param>
    public static bool IsForThisDevice(int platform) =>
        platform is not (Settings.Android or Settings.Apple) || platform == Settings.Current.Phone;

    /// <param name="ahead">seconds by which it may still be too early</param>
    public static bool IsOn(string startTime, string endTime, int ahead = 0) =>
        ServerTime.Now is var now && ServerTime.Read(startTime) <= now.AddSeconds(ahead) && now <= ServerTime.Read(endTime);
}
