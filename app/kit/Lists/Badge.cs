namespace Lanterns.App;

/// <summary>A red number that says how much waits behind a button; hidden for 0. The layout is "Shared/Badge".</summary>
public sealed class Badge : Component
{
    private const int Most = 99;

    private const float Slim = 64, Wide = 92;

    [Child("Count")] private readonly Text count = null!;

    public void Show(int waiting)
    {
        Node.Active = waiting > 0;
        count.Words = waiting > Most ? $"{Most}+" : $"{waiting}";
        Sprite plate = Get<Sprite>()!;
        plate.Size = plate.Size with { X = waiting > Most ? Wide : Slim };
    }
}
