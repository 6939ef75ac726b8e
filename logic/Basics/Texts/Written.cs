namespace Lanterns.Logic;

/// <summary>The one way in which players read levels, money and gains.</summary>
public static class Written
{
    private const int SomeCoins = 3272;

    public static string Level(int level) => $"Lv {level}";

    /// <summary>"Lv 4/7", or "Lv MAX".</summary>
    public static string Level(int level, int highest) => level < highest ? $"Lv {level}/{highest}" : "Lv MAX";

    /// <summary>"1,000 coins", for where no icon says what they are.</summary>
    public static string Coins(int amount) => ST.Count(SomeCoins, amount);

    /// <summary>"+1,200", or nothing if nothing was gained.</summary>
    public static string Gain(int value) => value > 0 ? $"+{value:#,0}" : "";
}
