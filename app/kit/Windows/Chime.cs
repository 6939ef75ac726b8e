namespace Lanterns.App;

/// <summary>
/// The interface's short sounds, as loud as its buttons. Of several in the same frame only the first plays: the refusal, not
/// the window that shows it.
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
