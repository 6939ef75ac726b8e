namespace Lanterns.App;

/// <summary>The player's ship in flight. Its colours show its element and rank.</summary>
public sealed class ClosedShip : Component
{
    [Child("Behind")] private readonly TextureQuad behind = null!;
    [Child("Front")] private readonly TextureQuad front = null!;
    [Child("Captain")] private readonly FigureView captain = null!;
    [Child("Light")] private readonly Sprite light = null!;
    [Child("Light2")] private readonly Sprite nearLight = null!;
    [Child("Out{0}")] private readonly Node[] dark = null!;

    /// <summary>How many lights can go out.</summary>
    public int Lights => dark.Length;

    /// <param name="who">the character on deck; 0 for nobody</param>
    public void Show(int who)
    {
        (string name, Color glow) = OpenShip.Dress;
        int rank = OpenShip.Rank;
        (behind.Texture, front.Texture) = (Piece($"{name}{rank}Behind"), Piece($"{name}{rank}Front"));
        (light.Color, nearLight.Color) = (glow with { A = light.Color.A }, glow with { A = nearLight.Color.A });
        captain.Node.Active = who > 0;
        if (who > 0)
        {
            captain.Figure = Game.Assets.Figure(KZ_CharacterTable.Instance.BattleCharFile(who));
        }
    }

    /// <summary>Plays a clip of the character on deck, such as "Win" or "GetHit".</summary>
    public void Play(string clip) => captain.Play(clip);

    /// <summary>Puts out a light.</summary>
    /// <returns>its position</returns>
    public Vector3 PutOut(int number)
    {
        dark[number].Active = true;
        if (number == Lights - 1)
        {
            light.Enabled = nearLight.Enabled = false;
        }
        return dark[number].WorldPosition;
    }

    private Texture? Piece(string name) => Game.Assets.Texture("Airship/Ship/" + name);
}
