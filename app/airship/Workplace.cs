namespace Lanterns.App;

/// <summary>A workplace on the ship: dark and empty, or lit and with a character.</summary>
public sealed class Workplace : Component
{
    /// <summary>When the lamp flickers, when the ship flashes, and when the clip ends.</summary>
    private const float LampAt = 0.54f, ShineAt = 0.9f, LitAt = 1.25f;

    [Child("ButtonGraphic")] private readonly Node free = null!;
    [Child("Shadow")] private readonly Node shadow = null!;
    [Child("Who")] private readonly FigureView who = null!;
    [Child] private readonly ClipPlayer clips = null!;

    private int shown;

    public bool IsTaken => shadow.Active;

    /// <summary>Lights the lamp before the character is loaded.</summary>
    public void Light(bool isTaken) => (free.Active, shadow.Active, who.Node.Active) = (!isTaken, isTaken, false);

    /// <param name="design">the character; 0 for nobody</param>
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
        // Otherwise all would breathe in step.
        (who.Time, who.Speed) = (Game.RandomForShow.Between(0, 2), Game.RandomForShow.Between(0.9f, 1.1f));
    }

    /// <summary>The character hops into a dark device and lights the lamp.</summary>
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
