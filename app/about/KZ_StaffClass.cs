namespace Lanterns.App;

/// <summary>The credits, which scroll through the evening sky. Holding a button makes them faster.</summary>
public sealed class KZ_StaffClass : Window<KZ_StaffClass>, IWindow
{
    private const int Names = 1303904;

    /// <summary>The heights of the lines.</summary>
    private const float EmptyLine = 60, HeadingLine = 65, NameLine = 45, After = 50;

    /// <summary>Units a second.</summary>
    private const float Usual = 100, Fast = 500, AfterFast = 150;

    [Child("TextList")] private readonly Node list = null!;
    [Child("TextList/TextT")] private readonly Node heading = null!;
    [Child("TextList/Text")] private readonly Node name = null!;

    private float Speed = Usual, PosEnd;

    public static string Layout => "StaffLayer";

    protected override bool KeepsBackKey => true;

    public void Show() => Show(StringCommand.Unescape(ST.s(Names)));

    /// <param name="Stuff">an empty line is a gap, one that begins with "@" a heading</param>
    public void Show(string Stuff)
    {
        Node.Active = true;
        float y = 0;
        foreach (string line in Stuff.Split('\n'))
        {
            if (line.Length > 0)
            {
                Node copy = (line[0] == '@' ? heading : name).Copy();
                list.Add(copy);
                (copy.Active, copy.Y) = (true, y);
                copy.Get<Text>()!.Words = line[0] == '@' ? line.Replace("@", "") : line;
            }
            y -= line.Length == 0 ? EmptyLine : line[0] == '@' ? HeadingLine : NameLine;
        }
        float high = ScreenCmd.HightUI();
        list.Y = -high / 2;
        PosEnd = -y + list.Y + high + After;
    }

    public void SkipButtonDown() => Speed = Fast;

    public void SkipButtonUp() => Speed = AfterFast;

    public void ExitButton() => DestroyUI();

    protected override void OnFrame()
    {
        list.Y += Speed * Delta;
        if (list.Y > PosEnd)
        {
            ExitButton();
        }
    }
}
