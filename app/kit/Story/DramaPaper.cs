namespace Lanterns.App;

/// <summary>The paper with the speaker and the text. There is one for upright windows and one for wide ones, with the same text.</summary>
internal sealed class DramaPaper : Component
{
    [Child("Frame")] private readonly Node frame = null!;
    [Child("Frame/Paper")] private readonly Sprite paper = null!;
    [Child("Frame2")] private readonly Node frame2 = null!;
    [Child("Words")] private readonly Node words = null!;
    [Child("Words/NameBar")] private readonly Sprite nameBar = null!;
    [Child("Words/NameBar/Name")] private readonly Text talkName = null!;
    [Child("Words/Content")] private readonly Text content = null!;
    [Child("Words/IconNext")] private readonly Node IconNext = null!;
    [Child("Words/IconAuto")] private readonly Node IconAuto = null!;
    [Child("Words/IconSkip")] private readonly Node IconSkip = null!;

    private float size;

    /// <summary>The height for the text. Longer texts get smaller letters.</summary>
    public float Room { get; set; }

    /// <summary>Sets how far the two frames are open, from 0 to 1.</summary>
    public void Open(float first, float second)
    {
        Unfold(frame, first);
        Unfold(frame2, second);
    }

    public void Write(string name, DramaLine line)
    {
        talkName.Words = name;
        nameBar.Node.Active = name.Length > 0;
        nameBar.Size = new(Math.Max(240, talkName.Extent.X + 110), nameBar.Size.Y);
        if (content.Words != line.Words)
        {
            (content.Words, content.Size) = (line.Words, size);
            while (content.Extent.Y > Room && content.Size > size / 2)
            {
                content.Size -= 2;
            }
        }
        content.Shown = line.IsWhole ? int.MaxValue : line.Shown;
    }

    /// <param name="shown">false while the player has hidden the text, or a small window shows it</param>
    public void ShowWords(bool shown) => words.Active = shown;

    public void Mark(bool next, bool auto, bool fast) => (IconNext.Active, IconAuto.Active, IconSkip.Active) = (next, auto, fast);

    /// <summary>Makes the paper transparent.</summary>
    public void Fade(float alpha) => paper.Color = nameBar.Color = Color.White with { A = alpha };

    protected override void OnCreated() => size = content.Size;

    private static void Unfold(Node frame, float open)
    {
        frame.Active = open > 0;
        frame.Scale = new(1, Math.Max(0.001f, open), 1);
    }
}
