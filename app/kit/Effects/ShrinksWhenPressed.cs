namespace Lanterns.App;

/// <summary>Lets a button without a pressed look shrink a little under the finger.</summary>
public sealed class ShrinksWhenPressed : Component
{
    protected override void OnCreated()
    {
        Button button = Get<Button>()!;
        Node face = button.Graphic!;
        button.Pressed += () => Game.Tweens.Scale(face, new(0.94f), 0.06f);
        button.Released += () => Game.Tweens.Scale(face, Vector3.One, 0.12f);
    }
}
