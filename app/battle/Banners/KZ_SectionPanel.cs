namespace Lanterns.App;

/// <summary>Counts the waves of a quest.</summary>
public sealed class KZ_SectionPanel : Component
{
    private const float Appear = 0.2f, Hold = 1, MAX_TIME = 1.2f, MAX_SCALE = 1.2f;

    [Child("Count")] private readonly Text sectionText = null!;

    private float curTime;

    public void ShowSection(int curSection, int maxSection)
    {
        curTime = 0;
        sectionText.Words = $"{curSection}/{maxSection}";
        Node.Scale = new(0, 0, 1);
        Node.Active = true;
    }

    protected override void OnFrame()
    {
        curTime += Delta;
        float size = curTime < Hold ? Math.Min(MAX_SCALE, curTime / Appear) : Math.Max(0, (MAX_TIME - curTime) / Appear);
        Node.Scale = new(size, size, 1);
        Node.Active = curTime < MAX_TIME;
    }
}
