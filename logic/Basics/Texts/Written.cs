namespace Lanterns.Logic;

/// <summary>The one way in which players read money and gains.</summary>
public static class Written
{
    /// <summary>"1,000 G".</summary>
    public static string Coins(int amount) => $"{amount:#,0} G";

    /// <summary>"+1,200", or nothing if nothing was gained.</summary>
    public static string Gain(int value) => value > 0 ? $"+{value:#,0}" : "";
}
