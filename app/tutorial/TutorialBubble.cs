namespace Lanterns.App;

/// <summary>What somebody of the crew says, with their face. Its tail is where the finger points.</summary>
public sealed class TutorialBubble : Component
{
    /// <summary>From its middle: to its tail, and to its upper edge and the finger; how far it may go aside.</summary>
    private const float ToTail = 292, ToTarget = 244, Room = 172, AboveHeading = 62;

    /// <summary>The tail is part of the paper: what is said keeps away from it.</summary>
    private const float Tail = 14;

    /// <summary>Who may say it: one of the three who were there on the first evening.</summary>
    private static readonly int[] Speakers = [1, 5, 9];

    [Child("ButtonGraphic/Paper")] private readonly Node paper = null!;
    [Child("ButtonGraphic/Said")] private readonly Node said = null!;
    [Child("ButtonGraphic/Said/Text")] private readonly Text text = null!;
    [Child("ButtonGraphic/Said/Next")] private readonly Node next = null!;
    [Child("ButtonGraphic/Said/Face")] private readonly GuestFace face = null!;

    internal void Say(Hint hint)
    {
        text.Words = ST.s(hint.Words);
        next.Active = hint.Next != null;
        face.Show(Speakers.Select(Grown).FirstOrDefault(static id => id > 0));
    }

    /// <summary>What has become of them; 0 when they aren't aboard.</summary>
    private static int Grown(int speaker) => KZ_GlobalData.Instance.FindCharAllBySynGroup(
        KZ_CharacterTable.Instance.GetCharDefine(speaker).syncGroup).Select(static one => one.ID).FirstOrDefault();

    /// <summary>Over what the player doesn't need now, with the tail towards what lies below.</summary>
    internal void Cover(Vector3 place)
    {
        Node.Position = new(0, place.Y + AboveHeading, Node.Z);
        (said.Y, paper.Scale) = (Tail, new(1));
    }

    /// <summary>Above it in the lower half of the screen, otherwise below.</summary>
    internal void PointAt(Vector3 place)
    {
        bool isAbove = place.Y < 0, isLeft = place.X < 0;
        float x = place.X + (isLeft ? ToTail : -ToTail);
        Node.Position = new(Math.Clamp(x, -Room, Room), place.Y + (isAbove ? ToTarget : -ToTarget), Node.Z);
        said.Y = isAbove ? Tail : -Tail;
        paper.Scale = new(isLeft ? 1 : -1, isAbove ? 1 : -1, 1);
    }
}
