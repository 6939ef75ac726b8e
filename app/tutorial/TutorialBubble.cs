namespace Lanterns.App;

/// <summary>What somebody of the crew says, with their face. It is as high as the words ask for, and lies where its tail ends.</summary>
public sealed class TutorialBubble : Component
{
    /// <summary>How far the paper may go aside, and the tail from the paper's middle; how long the tail is.</summary>
    private const float Room = 172, TailRoom = 288, Tail = 38;

    /// <summary>The tail stands so far from the paper's middle where there is room, and reaches so far into what it is about.</summary>
    private const float TailPlace = 240, Touches = 8;

    /// <summary>What of a heading stays uncovered below the paper.</summary>
    private const float BelowHeading = 63;

    /// <summary>Who may say it: one of the three who were there on the first evening.</summary>
    private static readonly int[] Speakers = [1, 5, 9];

    [Child("Paper")] private readonly TouchArea paper = null!;
    [Child("Paper/ButtonGraphic/TextBG")] private readonly Sprite textBG = null!;
    [Child("Paper/ButtonGraphic/Tail")] private readonly Node tail = null!;
    [Child("Paper/ButtonGraphic/TailUp")] private readonly Node tailUp = null!;
    [Child("Paper/ButtonGraphic/Text")] private readonly Text text = null!;
    [Child("Paper/ButtonGraphic/Next")] private readonly Node next = null!;
    [Child("Paper/ButtonGraphic/Face")] private readonly GuestFace face = null!;

    /// <param name="goesOn">there is more to say after a touch</param>
    public void Say(string words, bool goesOn)
    {
        text.Words = words;
        next.Active = goesOn;
        face.Show(Speakers.Select(Grown).FirstOrDefault(static id => id > 0));
        float height = HeightFor(text.Lines);
        textBG.Size = paper.Size = new(textBG.Size.X, height);
        next.Y = 48 - height / 2;
        Node.Active = false;
    }

    /// <summary>It pops out of its tail, and goes when what it is about does.</summary>
    public void Appear(bool isSeen)
    {
        if (isSeen && !Node.Active)
        {
            Node.Get<UIFadeInOut>()!.ScaleEffect(0.4f, false);
        }
        Node.Active = isSeen;
    }

    /// <summary>Above it in the lower half of the screen, otherwise below.</summary>
    /// <param name="target">left, bottom, right, top</param>
    /// <param name="middle">the height of the screen's middle</param>
    public void PointAt(Vector4 target, float middle)
    {
        float x = (target.X + target.Z) / 2;
        bool isAbove = (target.Y + target.W) / 2 < middle;
        Lie(x, isAbove ? target.W - Touches : target.Y + Touches, isAbove);
    }

    /// <summary>Over what the player doesn't need now, with the tail towards what lies below.</summary>
    public void Cover(float place) => Lie(-TailPlace, place - BelowHeading - Tail, true);

    private static float HeightFor(int lines) => lines switch { <= 2 => 230, 3 => 280, _ => 50 * lines + 80 };

    /// <summary>What has become of them; 0 when they aren't aboard.</summary>
    private static int Grown(int speaker) => KZ_GlobalData.Instance.FindCharAllBySynGroup(
        KZ_CharacterTable.Instance.GetCharDefine(speaker).syncGroup).Select(static one => one.ID).FirstOrDefault();

    /// <summary>Its tail ends here.</summary>
    private void Lie(float x, float y, bool isAbove)
    {
        x = Math.Clamp(x, -Room - TailRoom, Room + TailRoom);
        float middle = Math.Clamp(x < 0 ? x + TailPlace : x - TailPlace, -Room, Room), half = textBG.Size.Y / 2;
        Node.Position = new(x, y, Node.Z);
        paper.Node.Position = new(middle - x, isAbove ? half + Tail : -half - Tail, paper.Node.Z);
        (tail.Active, tailUp.Active) = (isAbove, !isAbove);
        (tail.X, tail.Y) = (x - middle, -half - 20);
        (tailUp.X, tailUp.Y) = (x - middle, half + 20);
    }

    private void Next() => KZ_TutorialClass.instance?.Next();
}
