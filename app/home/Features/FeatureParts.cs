namespace Lanterns.App;

/// <summary>
/// A place in a screen that is open to other features: <c>&lt;FeatureParts Place="Character" /&gt;</c> holds the layouts that
/// they name in <see cref="Feature.Parts"/>. Each layout has its own position.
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
