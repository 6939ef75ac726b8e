namespace Lanterns.App;

/// <summary>What somebody of the crew says, with their face. It is as high as the words ask for, and lies where its tail ends.</summary>
public sealed class TutorialBubble : Component
{
    /// <summary>How far the paper may go aside, and the tail from the paper's middle; how long the tail is.</summary>
    private const float Room = 156, TailRoom = 304, Tail = 38;

    /// <summary>The tail stands so far from the paper's middle where there is room, and reaches so far into what it is about.</summary>
    private const float TailPlace = 240, Touches = 8;

    private const float NodDepth = 10;

    /// <summary>Above the banners at home, from the lower edge; and how far the paper rises over the tail at its side.</summary>
    private const float AboveBanners = 460, SideRise = 64;

    /// <summary>Where the words begin, how wide and how large they are: beside a face, and without one.</summary>
    private static readonly (float X, float Wrap, float Size) BesideFace = (-172, 480, 36), Alone = (-306, 620, 42);

    [Child("Paper")] private readonly TouchArea paper = null!;
    [Child("Paper/ButtonGraphic/TextBG")] private readonly Sprite textBG = null!;
    [Child("Paper/ButtonGraphic/Tail")] private readonly Node tail = null!;
    [Child("Paper/ButtonGraphic/TailUp")] private readonly Node tailUp = null!;
    [Child("Paper/ButtonGraphic/Text")] private readonly Text text = null!;
    [Child("Paper/ButtonGraphic/Next")] private readonly Node next = null!;
    [Child("Paper/ButtonGraphic/Face")] private readonly CharacterFace face = null!;

    /// <param name="goesOn">there is more to say after a touch</param>
    /// <param name="speaker">whose face is beside the words; 0: whoever says them stands there</param>
    public void Say(string words, bool goesOn, int speaker)
    {
        text.Words = words;
        (text.Node.X, text.Wrap, text.Size) = speaker > 0 ? BesideFace : Alone;
        next.Active = goesOn;
        face.Show(speaker);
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

    /// <summary>The player has touched something else.</summary>
    public void Nod()
    {
        paper.Node.Find("ButtonGraphic")!.Y = -NodDepth;
        Game.Tweens.Move(paper.Node.Find("ButtonGraphic")!, Vector3.Zero, 0.15f);
    }

    /// <summary>In the screen's middle, without a tail: that would point at the banners.</summary>
    public void LieBetween()
    {
        float half = textBG.Size.Y / 2;
        Node.Position = new(0, AboveBanners, Node.Z);
        paper.Node.Position = new(0, half, paper.Node.Z);
        tail.Active = tailUp.Active = false;
    }

    /// <summary>At the side towards the screen's middle, for what hangs at its edge. It hangs low, clear of a feast's picture.</summary>
    /// <param name="target">left, bottom, right, top</param>
    public void LieBeside(Vector4 target)
    {
        int side = Math.Sign(target.X + target.Z);
        Node.Position = new(side > 0 ? target.X + Touches : target.Z - Touches, (target.Y + target.W) / 2, Node.Z);
        float half = textBG.Size.X / 2, low = SideRise - textBG.Size.Y / 2;
        paper.Node.Position = new(-side * (half + Tail), low, paper.Node.Z);
        (tail.Active, tailUp.Active) = (true, false);
        (tail.X, tail.Y, tail.Angles) = (side * (half + 20), -low, new(0, 0, side * 90));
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

    private static float HeightFor(int lines) => lines switch { <= 2 => 230, 3 => 280, _ => 50 * lines + 80 };

    /// <summary>Its tail ends here.</summary>
    private void Lie(float x, float y, bool isAbove)
    {
        x = Math.Clamp(x, -Room - TailRoom, Room + TailRoom);
        float middle = Math.Clamp(x < 0 ? x + TailPlace : x - TailPlace, -Room, Room), half = textBG.Size.Y / 2;
        Node.Position = new(x, y, Node.Z);
        paper.Node.Position = new(middle - x, isAbove ? half + Tail : -half - Tail, paper.Node.Z);
        (tail.Active, tailUp.Active) = (isAbove, !isAbove);
        (tail.X, tail.Y, tail.Angles) = (x - middle, -half - 20, Vector3.Zero);
        (tailUp.X, tailUp.Y) = (x - middle, half + 20);
    }
}
