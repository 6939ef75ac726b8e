namespace Lanterns.App;

internal sealed class WeaponsFeature : Feature
{
    public override IEnumerable<(string Place, string Layout)> Parts => [("Character", "Weapons/Slots")];
}
