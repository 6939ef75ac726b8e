namespace Lanterns.App;

/// <summary>A character's states: first the good ones, then the bad ones, then those that they resist.</summary>
public sealed class StatusIcons : Component
{
    private const int statusIconPerLine = 8, ThreeLines = 24;

    private const float statusIconWidth = 55, statusIconHeight3L = 78, statusIconHeight4L = 59, statusIconYOffset3L = -10;

    private const string ResistAll = "bufficon_resist_all";

    [Child("StatusIconZone")] private readonly Node zone = null!;
    [Child("StatusIconBase")] private readonly Node template = null!;
    [Child("None")] private readonly Node none = null!;

    private Pool icons = null!;

    /// <param name="buffState">a bit for each state</param>
    public void SetStatusIcons(ulong buffState)
    {
        foreach (Node icon in zone.Children)
        {
            icon.Active = false;
        }
        string[] shown = [.. SpritesOf(buffState)];
        for (int i = 0; i < shown.Length; i++)
        {
            Node icon = icons.Take();
            icon.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(shown[i]);
            icon.Position = StatusIconPosition(i, shown.Length > ThreeLines);
        }
        none.Active = shown.Length == 0;
    }

    protected override void OnCreated() => icons = new(template, zone);

    private static Vector3 StatusIconPosition(int iconIdx, bool is4LineMode) => new(
        iconIdx % statusIconPerLine * statusIconWidth,
        is4LineMode
            ? -statusIconHeight4L * (iconIdx / statusIconPerLine)
            : statusIconYOffset3L - (statusIconHeight3L * (iconIdx / statusIconPerLine)),
        0);

    private static IEnumerable<string> SpritesOf(ulong state) =>
        Names(state & KZ_Modifier.ALL_POSTIVE_STATE).Concat(Names(state & KZ_Modifier.ALL_NEGATIVE_STATE)).Concat(
            (state & KZ_Modifier.ALL_RESIST_NEGATIVE_STATE) == KZ_Modifier.ALL_RESIST_NEGATIVE_STATE
                ? [ResistAll]
                : Names(state & KZ_Modifier.ALL_RESIST_NEGATIVE_STATE));

    private static IEnumerable<string> Names(ulong state) =>
        KZ_Modifier.spriteName.Where((_, i) => (state >> i & 1) != 0);
}
