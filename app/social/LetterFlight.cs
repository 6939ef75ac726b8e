namespace Lanterns.App;

/// <summary>Animates a letter that was sent: it folds into a gull and flies away. The player can carry on meanwhile.</summary>
public sealed class LetterFlight : Component
{
    private const int OnItsWay = 508;

    [Child("Letter")] private readonly Node letter = null!;
    [Child("Letter/Stamp")] private readonly Stamp stamp = null!;
    [Child("Gull")] private readonly Node gull = null!;
    [Child("Gull/Up")] private readonly Node up = null!;
    [Child("Gull/Down")] private readonly Node down = null!;
    [Child("Sparks")] private readonly Particles sparks = null!;

    public static void Begin(KZ_FriendData addressee)
    {
        World world = Game.Current.World;
        Node layer = Game.Current.Layouts.Make("Social/LetterFlight", world.Find("Anchor (MiddleCenter)") ?? world.SceneRoot)!;
        LetterFlight flight = layer.Get<LetterFlight>()!;
        flight.stamp.Show(addressee);
        flight.StartTask(flight.Fly());
    }

    private IEnumerator Fly()
    {
        Chime.Play("Tab");
        gull.Active = false;
        yield return Game.Tweens.Scale(letter, new(1.12f, 0.9f, 1), 0.2f);
        yield return Game.Tweens.Scale(letter, new(0.2f), 0.2f);
        letter.Active = false;
        gull.Active = true;
        sparks.Play();
        gull.Scale = new(0.4f);
        yield return Game.Tweens.Scale(gull, Vector3.One, 0.12f);
        Tween flight = Game.Tweens.Move(gull, new(760, 1160, gull.Position.Z), 0.55f);
        for (bool isUp = true; !flight.IsDone; isUp = !isUp)
        {
            (up.Active, down.Active) = (isUp, !isUp);
            yield return 0.12f;
        }
        KZ_MessageClass.ShowSys(OnItsWay);
        Node.Destroy();
    }
}
