namespace Lanterns.Content.Figures;

public sealed class PersonFigure(CharacterRecord record) : Figure
{
    private const float HeightInBattle = 226, HeadHeight = 112;
    private static readonly Build BustBuild = new(Build.Picture.Legs, 1.1f);
    private static readonly string[] Hidden = ["wheel", "streamer", "wisps"];
    private static readonly Pose Calm = new() { Head = -5, FarArm = (16, 10), NearArm = (-18, 10), Sway = 6 };

    private static readonly Pose Rushing = new()
    {
        Lean = 14,
        Head = -4,
        FarArm = (70, 30),
        NearArm = (-60, -60),
        Weapon = 34,
        Item = -30,
        Sway = 36,
    };

    public Look Look { get; } = new(record);

    public override Element Element => record.Element;

    public override int Rarity => record.Rarity;

    public override Motif Motif => Look.Motif;

    public override Dice Dice => Look.Dice;

    public override float Pen => Ink.StrongPen;

    public override float SizeInBattle => HeightInBattle / PersonActor.BareHeight;

    public override bool IsEnemy => false;

    public override SKImage Full(Mood mood) => new FullPicture(Look).Alone(mood);

    public override void PaintIcon(SKCanvas canvas)
    {
        var ink = new Ink(canvas, Ink.StrongPen);
        ink.At(97, Look.HasTallHat ? 98 : 91, () => Bust(ink, Calm, new(Hand.Loose, Hand.Loose), .56f, Mood.Own));
    }

    public override void PaintRushing(SKCanvas canvas)
    {
        Mood mood = record.Type == UnitType.Healer || Dice.Chance("confident", .3f) ? Mood.Own : Mood.Fierce;
        var ink = new Ink(canvas) { Rim = Look.Element.Light.Mix(SKColors.White, .6f) };
        ink.At(0, 0, -4, () => Bust(ink, Rushing, new(Hand.Fist, Hand.Fist), .93f, mood));
    }

    public override IActor Actor(Ink ink) => new PersonActor(ink, Look);

    /// <summary>
    /// Paints head and shoulders, with the middle of the skull at 0,0. Everyone has the same scale, even giants and fairies.
    /// </summary>
    private void Bust(Ink ink, Pose pose, Grip grip, float scale, Mood mood)
    {
        var body = new Skeleton(Look, pose, BustBuild);
        Vector2 head = body.Neck - new Vector2(0, HeadHeight * BustBuild.Head);
        Puppet puppet = new Person(new(ink, Look, body), grip, inPieces: false).Puppet;
        ink.At(0, 0, 0, scale, scale, () => ink.At(-head.X, -head.Y, () =>
            puppet.Paint(ink, Wind.Blowing(pose.Sway, new(mood)), puppet.Parts.Where(part => !Hidden.Contains(part.Name)))));
    }
}
