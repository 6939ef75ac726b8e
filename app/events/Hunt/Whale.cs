namespace Lanterns.App;

/// <summary>The whale is fast asleep above half of her life, restless below it, and awake at 0.</summary>
public sealed class Whale : Component
{
    public const int Awake = 2;

    private const int States = 1312300;

    private static readonly Color[] Inks = [Color.Parse("5A4AA8"), Color.Parse("A8661A"), Color.Parse("3E8F3A")];

    [Child("Sleep{0}")] private readonly Node[] looks = null!;

    public static int SleepOf(int hp, int maxHP) => hp <= 0 ? Awake : hp * 2L <= maxHP ? 1 : 0;

    public static string NameOf(int sleep) => ST.s(States + sleep);

    public static Color InkOf(int sleep) => Inks[sleep];

    public void Show(int sleep)
    {
        for (int i = 0; i < looks.Length; i++)
        {
            looks[i].Active = i == sleep;
        }
    }
}
