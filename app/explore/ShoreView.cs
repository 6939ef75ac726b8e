namespace Lanterns.App;

/// <summary>The picture on an island's postcard, with the characters who are there.</summary>
public sealed class ShoreView : Component
{
    [Child("Picture")] private readonly TextureQuad picture = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("First")] private readonly Node first = null!;
    [Child("Second")] private readonly Node second = null!;

    /// <param name="words">the text below the greeting</param>
    /// <param name="people">characters; 0 for nobody</param>
    public void Show(int zone, string words, params ReadOnlySpan<int> people)
    {
        picture.Texture = Game.Assets.Texture($"Explore/View{zone}");
        name.Words = words;
        Stand(first, people.Length > 0 ? people[0] : 0);
        Stand(second, people.Length > 1 ? people[1] : 0);
    }

    /// <summary>New arrivals wave.</summary>
    private void Stand(Node place, int character)
    {
        place.Active = character != 0;
        if (character == 0)
        {
            return;
        }
        FigureView view = place.Find<FigureView>("Figure")!;
        Figure? figure = Game.Assets.Figure(KZ_CharacterTable.Instance.BattleCharFile(character));
        if (view.Figure != figure)
        {
            view.Figure = figure;
            StartTask(Wave(view));
        }
    }

    private static IEnumerator Wave(FigureView view)
    {
        view.Play("Win");
        yield return Math.Max(view.Length("Win"), 0.1f);
        view.Play("Stand");
    }
}
