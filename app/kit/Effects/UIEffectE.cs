namespace Lanterns.App;

/// <summary>Turns from one angle to another; once, or again and again.</summary>
public sealed class UIEffectE : Component
{
    public bool IsLoop { get; set; }

    public Vector3 OrgAngle { get; set; }

    public Vector3 TargetAngle { get; set; }

    /// <summary>Degrees a second.</summary>
    public float Speed { get; set; } = 15;

    public void Reset() => Node.Angles = OrgAngle;

    protected override void OnFrame()
    {
        Vector3 left = TargetAngle - Node.Angles;
        Vector3 step = Drift.Direction(OrgAngle, TargetAngle) * (Speed * Delta);
        Node.Angles = Drift.IsLonger(left, step) ? Node.Angles + step : IsLoop ? OrgAngle : TargetAngle;
    }
}
