namespace Lanterns.App;

/// <summary>The colours of a weapon's grade.</summary>
public static class JX_WeaponColorClass
{
    /// <summary>Weapons from this grade on are unique, and the grade is the number of their colour.</summary>
    private const int Unique = 90;

    private static readonly IReadOnlyList<Color> Colors =
    [
        new(0.70588f, 0.70588f, 0.70588f), new(0.70588f, 0.768628f, 0.70588f), new(0.4705882f, 0.627451f, 0.235295f),
        new(0.4705882f, 0.6745098f, 0.4705882f), new(0.4705882f, 0.8784314f, 0.8784314f), new(0.4705882f, 0.7843138f, 0.9411765f),
        new(0.4705882f, 0.70588f, 1), new(0.54902f, 0.313726f, 0.54902f), new(0.70588f, 0.282353f, 0.5490197f),
        new(0.54902f, 0.313726f, 0.54902f),
    ];

    private static readonly Color Famed = Colors[8], Golden = new(0.8f, 0.7686275f, 0.2352941f), Crimson = new(0.627451f, 0.1568628f, 0.2352941f);

    public static Color GetColor(int index) => index switch
    {
        < 0 => new(0, 0, 0),
        98 => Golden,
        99 => Crimson,
        _ => index < Colors.Count ? Colors[index] : Famed,
    };

    /// <summary>Null for an unknown weapon.</summary>
    public static Color Of(JX_WeaponDefine? weapon) =>
        GetColor(weapon == null ? 1 : weapon.grade >= Unique ? weapon.grade : Math.Max(1, weapon.grade - 1));

    /// <summary>The picture of a grade's star.</summary>
    public static string StarOf(int grade) => $"Filter_icon_star0{Math.Clamp(grade, 1, 4)}";
}
