namespace Lanterns.App;

/// <summary>A breathing object that can be put back to its beginning.</summary>
public sealed class UIEffectA() : Breathing(2, 2.5f, 2.5f)
{
    private Color colorOrg;

    public void Reset()
    {
        ScaleRate = new(0.1f, 0.1f, 0);
        ColorRate = new(0, 0, 0, 0.3f);
        Restart(3, 3);
        Node.Scale = Vector3.One;
        if (Get<Visual>() is { } target)
        {
            target.Color = colorOrg;
        }
    }

    protected override void OnCreated() => colorOrg = Get<Visual>()?.Color ?? Color.White;
}
