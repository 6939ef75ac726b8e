namespace Lanterns.App;

/// <summary>
/// Gives a screen's texts their numbers in a row. A screen asks for the first one and reaches its messages from there.
/// </summary>
public sealed class UITextMeshClass : Component
{
    private const int SystemTexts = 1300000, ScreenTexts = 2300000;

    /// <summary>Another one, whose numbers this one shares.</summary>
    public UITextMeshClass? Link { get; set; }

    public bool UseSystem { get; set; }

    /// <summary>The first number, from where the screens' texts or the game's messages begin.</summary>
    public int Offset { get; set; }

    public Text[] TmList { get; set; } = [];

    public int GetStartID() => Link?.GetStartID() ?? (UseSystem ? SystemTexts : ScreenTexts) + Offset;

    protected override void OnCreated()
    {
        for (int i = 0; i < TmList.Length; i++)
        {
            TmList[i].Id = (UseSystem ? SystemTexts : ScreenTexts) + Offset + i;
            if (Offset == 0)
            {
                TmList[i].Node.Angles = new(0, 0, 45); // Its number was forgotten, which should be seen at once.
            }
        }
    }
}
