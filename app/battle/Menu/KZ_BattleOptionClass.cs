namespace Lanterns.App;

/// <summary>Sets how long a finger has to rest on a card until it can carry it.</summary>
public sealed class KZ_BattleOptionClass : FeatureScreen<KZ_BattleOptionClass>, IWindow
{
    /// <summary>The ends of the slider, in seconds.</summary>
    private const float Shortest = 0.5f, Longest = 0.8f;

    [Child("CharMoveScroll")] private readonly Slider CharMoveSlider = null!;

    public static string Layout => "BattleOptionLayer";

    public void Show(Vector3 pos)
    {
        Node.Position = pos;
        Show();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CharMoveSlider.Value = (KZ_GlobalData.Instance.CharMoveSlotTime - Shortest) / (Longest - Shortest);
    }

    private void CharMoveTime() => KZ_GlobalData.Instance.CharMoveSlotTime = float.Lerp(Shortest, Longest, CharMoveSlider.Value);
}
