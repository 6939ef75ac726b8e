namespace Lanterns.App;

/// <summary>The result of an evolution: helpers stand in a ring, turn into lights and draw in, and the character changes.</summary>
public sealed class KZ_CharEffectEvolveClass : ResultScene<KZ_CharEffectEvolveClass>, IWindow
{
    /// <summary>At this scale the ring counts as gone.</summary>
    private const float Smallest = 0.011f;

    [Child("Stage/Magic2")] private readonly UIFadeInOut Magic2 = null!;
    [Child("Stage/Icon5")] private readonly ClipPlayer StuffIcon5 = null!;
    [Child("Stage/Icon5/Stuff{0}")] private readonly CharacterFace[] stuff = null!;
    [Child("Stage/Icon5/Stuff{0}/Ball")] private readonly Node[] Ball5Obj = null!;
    [Child("Stage/Change")] private readonly Metamorphosis change = null!;

    public static string Layout => "CharEffectEvolveLayer";

    /// <param name="charId">the design before</param>
    /// <param name="stuffId">the helpers' designs; 0 is an empty place</param>
    /// <param name="newCharId">the design after</param>
    /// <param name="callBack">runs when the player closes the scene</param>
    public static void ShowEvolveEff(int charId, int[] stuffId, int newCharId, Action callBack)
    {
        if (CreateUI() is { } scene)
        {
            scene.Begin(scene.coEvolveEff(charId, [.. stuffId.Where(static id => id > 0)], newCharId), callBack);
        }
    }

    private IEnumerator coEvolveEff(int charId, int[] help, int newCharId)
    {
        Runes.Seat(stuff, help);
        yield return change.Begin(charId, newCharId);
        Magic2.Node.Active = StuffIcon5.Node.Active = true;
        Magic2.ScaleEffect(0.01f, 1.1f, 2.5f);
        yield return 0.7f;

        sound.Play("light");
        Array.ForEach(Ball5Obj, static ball => ball.Active = true);
        StuffIcon5.Play("Gather");
        yield return new Func<bool>(() => StuffIcon5.Node.Scale.X <= Smallest);
        StuffIcon5.Node.Active = false;
        yield return 0.1f;
        yield return change.Change(charId, newCharId);
        End();
    }
}
