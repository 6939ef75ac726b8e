namespace Lanterns.App;

/// <summary>
/// A place in a screen that is open to other features: <c>&lt;FeatureParts Place="Character" /&gt;</c> holds the layouts that
/// they give as their <see cref="Feature.Parts"/> for it. Each says itself where it stands there.
/// </summary>
public sealed class FeatureParts : Component
{
    public string Place { get; set; } = "";

    protected override void OnCreated()
    {
        foreach (string layout in Game.Own<Features>().PartsFor(Place))
        {
            Game.Layouts.Make(layout, Node);
        }
    }
}
