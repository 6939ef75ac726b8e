namespace Lanterns.App;

/// <summary>Drifts from one place to another, again and again.</summary>
public sealed class UIEffectD : Component
{
    public Vector3 OrgPos { get; set; }

    public Vector3 TargetPos { get; set; }

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 10;

    protected override void OnStart() => Node.Position = OrgPos;

    protected override void OnFrame()
    {
        Vector3 left = TargetPos - Node.Position;
        Vector3 step = Drift.Direction(OrgPos, TargetPos) * (Speed * Delta);
        Node.Position = Drift.IsLonger(left, step) ? Node.Position + step : OrgPos;
    }
}
