namespace Lanterns.App;

/// <summary>Lets sparks fly where a finger touches the screen. Four take turns, so that quick taps don't cut each other off.</summary>
public sealed class KZ_TouchEffectClass : Component
{
    [Child("Sparks{0}")] private readonly Node[] ParticleObject = null!;

    private bool touch;
    private int ParticleCount;

    protected override void OnFrame()
    {
        if (Game.Input.IsDown && !touch)
        {
            Node sparks = ParticleObject[ParticleCount];
            ParticleCount = (ParticleCount + 1) % ParticleObject.Length;
            sparks.Position = new(Game.Screen.ToUnits(Game.Input.Pointer), 0);
            sparks.Active = false;
            sparks.Active = true;
        }
        touch = Game.Input.IsDown;
    }
}
