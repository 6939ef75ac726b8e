namespace Lanterns.Content.Figures;

/// <summary>Where the joints of a posed body are. The ground is y 0, up is minus.</summary>
public sealed class Skeleton
{
    private const float Bone = 138, UpperArm = 74, Forearm = 66, AnkleHeight = 17;
    private readonly Look look;

    public Skeleton(Look look, Pose pose, Build build)
    {
        this.look = look;
        Pose = pose;
        Build = build;
        Legs = build.Legs * look.Stature.Legs;
        float bone = Bone * Legs, arm = float.Lerp(1, Legs, .5f);
        Pelvis = new(0, -AnkleHeight - 2 * bone);
        FarLeg = Joints.Hang(Hip(-25, 2), pose.FarLeg, bone, bone);
        NearLeg = Joints.Hang(Hip(26, 4), pose.NearLeg, bone, bone);

        float lowest = MathF.Max(FarLeg.End.Y, NearLeg.End.Y) + AnkleHeight;
        var step = new Vector2(pose.Back, -lowest - pose.Lift);
        Pelvis += step;
        FarLeg = FarLeg.Moved(step);
        NearLeg = NearLeg.Moved(step);
        FarArm = Joints.Hang(OnChest(-47, -148), pose.FarArm, UpperArm * arm, Forearm * arm);
        NearArm = Joints.Hang(OnChest(50, -148), pose.NearArm, UpperArm * arm, Forearm * arm);
    }

    public Pose Pose { get; }

    public Build Build { get; }

    /// <summary>Length of the legs as a share of the full length; hems follow it.</summary>
    public float Legs { get; }

    public Vector2 Pelvis { get; }

    public Joints FarArm { get; }

    public Joints NearArm { get; }

    public Joints FarLeg { get; }

    public Joints NearLeg { get; }

    public float HeadTurn => Pose.Head - Pose.Lean * .5f;

    public Vector2 Neck => OnChest(-2, -174);

    /// <summary>Chest frame: the pelvis is 0,0, the collar lies at y -170.</summary>
    public SKMatrix Chest => Shape.Placing(Pelvis.X, Pelvis.Y, -Pose.Lean, look.Breadth, 1);

    /// <summary>Head frame: the middle of the skull is 0,0, its radius 100.</summary>
    public SKMatrix Head
    {
        get
        {
            float scale = Build.Head * look.Stature.Head;
            return Shape.Placing(Neck.X, Neck.Y, HeadTurn, scale, scale).PreConcat(SKMatrix.CreateTranslation(-3, -112));
        }
    }

    /// <summary>A foot on the ground lies flat, a raised one follows the shin.</summary>
    public float FootTurn(bool near)
    {
        float shin = near ? Pose.NearLeg.End : Pose.FarLeg.End;
        float height = near ? FarLeg.End.Y - NearLeg.End.Y : NearLeg.End.Y - FarLeg.End.Y;
        const float raised = 26, inTheAir = 5;
        return Pose.Lift > inTheAir ? shin * .8f - 16 : height > raised ? shin * .8f : 0;
    }

    private Vector2 OnChest(float x, float y) => Pelvis + new Vector2(x * look.Breadth, y).Turned(-Pose.Lean);

    private Vector2 Hip(float x, float y) => Pelvis + new Vector2(x * look.Breadth, y).Turned(-Pose.Lean * .3f);
}
