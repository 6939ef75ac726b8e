using System.Text.Json;

namespace Lanterns.Content.Tables;

/// <summary>Life, attack, defence and healing power.</summary>
public readonly record struct Stats(double Hp, double Atk, double Def, double Hel)
{
    public static readonly Stats One = new(1, 1, 1, 1);

    /// <summary>Values that the object lacks count as <paramref name="without"/>.</summary>
    public static Stats Read(JsonElement json, double without = 1)
    {
        double Value(string name) => json.TryGetProperty(name, out JsonElement value) ? value.GetDouble() : without;
        return new(Value("hp"), Value("atk"), Value("def"), Value("hel"));
    }

    public static Stats operator *(Stats a, Stats b) => new(a.Hp * b.Hp, a.Atk * b.Atk, a.Def * b.Def, a.Hel * b.Hel);

    public static Stats operator *(Stats a, double factor) => a * new Stats(factor, factor, factor, factor);

    /// <summary>The values at a level, when each level adds the same share of the first one.</summary>
    public Stats At(int level, Stats growth) => this * new Stats(
        1 + growth.Hp * (level - 1), 1 + growth.Atk * (level - 1),
        1 + growth.Def * (level - 1), 1 + growth.Hel * (level - 1));
}
