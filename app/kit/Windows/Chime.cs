namespace Lanterns.App;

/// <summary>
/// The short sounds with which the interface answers, as loud as its buttons. What calls for several at once is heard once: the
/// refusal, not the box that tells it.
/// </summary>
public static class Chime
{
    /// <param name="name">"Toast"</param>
    public static void Play(string name)
    {
        Game game = Game.Current;
        Last last = Game.Own<Last>();
        if (last.Frame != game.Clock.Frame && game.Assets.Sound("Sound/" + name) is { } clip)
        {
            last.Frame = game.Clock.Frame;
            game.Speaker.Play(clip, Game.Own<ButtonSounds>().Volume, 0, false);
        }
    }

    private sealed class Last
    {
        public int Frame { get; set; } = -1;
    }
}
