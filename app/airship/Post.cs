namespace Lanterns.App;

/// <summary>A place to work aboard: a dark room and a plus, or somebody in the light of a lamp.</summary>
public sealed class Post : Component
{
    /// <summary>Seconds until the lamp flickers, until the ship shines, and until all is calm.</summary>
    private const float LampAt = 0.54f, ShineAt = 0.9f, LitAt = 1.25f;

    [Child("ButtonGraphic")] private readonly Node free = null!;
    [Child("Shadow")] private readonly Node shadow = null!;
    [Child("Who")] private readonly FigureView who = null!;
    [Child] private readonly ClipPlayer clips = null!;

    private int shown;

    public bool IsTaken => shadow.Active;

    /// <summary>Whether the lamp is lit, while nobody can be seen yet.</summary>
    public void Light(bool isTaken) => (free.Active, shadow.Active, who.Node.Active) = (!isTaken, isTaken, false);

    /// <param name="design">whoever stands there; 0 is nobody</param>
    public void Show(int design)
    {
        StopTasks();
        clips.Play("Calm");
        (free.Active, shadow.Active, who.Node.Active) = (design == 0, design != 0, design != 0);
        if (design == 0 || design == shown)
        {
            return;
        }
        shown = design;
        who.Figure = Game.Assets.Figure(KZ_CharacterTable.Instance.BattleCharFile(design));
        who.Play("Stand");
        // People who breathe in step look like one machine.
        (who.Time, who.Speed) = (Game.RandomForShow.Between(0, 2), Game.RandomForShow.Between(0.9f, 1.1f));
    }

    /// <summary>Somebody hops into a room that was dark, and lights its lamp.</summary>
    public void Enter(int design, OpenShip ship)
    {
        Show(design);
        StartTask(Come(ship));
    }

    private IEnumerator Come(OpenShip ship)
    {
        free.Active = true;
        clips.Play("Lit");
        yield return LampAt;
        Chime.Play("LanternTouch");
        yield return ShineAt - LampAt;
        Chime.Play("light");
        ship.Flare();
        yield return LitAt - ShineAt;
        free.Active = false;
    }
}
