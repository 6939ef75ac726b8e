namespace Lanterns.App;

/// <summary>Shows which characters have gained affection, and how much.</summary>
public sealed class ResultHearts : Component
{
    private const float Look = 1.5f, Step = 190;

    [Child("Fond{0}")] private readonly Node[] places = null!;

    /// <param name="gains">heart points by character</param>
    public IEnumerator Show(IReadOnlyDictionary<int, int> gains, Hurry hurry)
    {
        KeyValuePair<int, int>[] fond = [.. gains.Take(places.Length)];
        for (int i = 0; i < places.Length; i++)
        {
            places[i].Active = i < fond.Length;
            places[i].X = Step * (i - (fond.Length - 1) / 2f);
        }
        foreach ((Node place, (int character, int points)) in places.Zip(fond))
        {
            place.Find<CharacterFace>("Face")!.Show(character);
            place.Find<Text>("Points")!.Write($"+{points}");
        }
        Node.Active = true;
        yield return hurry.Through(Look);
        Node.Active = false;
    }
}
