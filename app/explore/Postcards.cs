namespace Lanterns.App;

/// <summary>Shows the post: a card flies in from each island, and one of them can be read.</summary>
public sealed class Postcards : Component
{
    /// <summary>The texts of the cards, by zone.</summary>
    private const int Letters = 1330000 - 10000, MostLetters = 10;

    private const int Apart = 80;

    private const float HopSeconds = 0.16f, FlySeconds = 0.42f, DarkSeconds = 0.2f, SwellSeconds = 0.28f;

    [Child("Flier")] private readonly Node flier = null!;
    [Child("Dim")] private readonly Sprite dim = null!;
    [Child("Rays")] private readonly Sprite rays = null!;
    [Child("Behind")] private readonly Node behind = null!;
    [Child("Card")] private readonly Node card = null!;
    [Child("Card/View")] private readonly ShoreView view = null!;
    [Child("Card/Text")] private readonly Text text = null!;
    [Child("Card/From")] private readonly Text from = null!;
    [Child("Card/Stamp")] private readonly ShoreStamp stamp = null!;
    [Child("More")] private readonly Node more = null!;

    /// <summary>Ends when the player closes the card.</summary>
    /// <param name="writers">the islands that cards come from</param>
    internal static IEnumerator Read(IReadOnlyList<JX_BattleMapButtonClass> writers)
    {
        World world = Game.Current.World;
        Node layer = Game.Current.Layouts.Make("Shore/Postcards", world.Find("Anchor (MiddleCenter)") ?? world.SceneRoot)!;
        Postcards post = layer.Get<Postcards>()!;
        post.StartTask(post.Come(writers));
        yield return new Func<bool>(() => layer.IsDestroyed);
    }

    /// <summary>The player can close the card at any time.</summary>
    private void GoOn()
    {
        Game.Stage.FadeOut(Node);
        Node.Destroy();
    }

    private IEnumerator Come(IReadOnlyList<JX_BattleMapButtonClass> writers)
    {
        (card.Active, behind.Active, more.Active, rays.Node.Active) = (false, false, false, false);
        dim.Color = dim.Color with { A = 0 };
        JX_BattleMapButtonClass writer = writers[Game.RandomForShow.Whole(0, writers.Count)];
        Write(writer);
        var cards = new Pool(flier, Node);
        for (int i = 0; i < writers.Count; i++)
        {
            StartTask(Fly(cards.Take(), writers[i].Node.WorldPosition, i));
            Chime.Play("se_open_box");
            yield return Apart / 1000f;
        }
        yield return HopSeconds + FlySeconds - DarkSeconds;
        yield return Game.Tweens.Fade(dim, 1, DarkSeconds);
        (card.Active, rays.Node.Active) = (true, true);
        cards.Clear();
        card.Scale = behind.Scale = new(0.2f);
        yield return Game.Tweens.Scale(card, new(1.06f), SwellSeconds);
        Chime.Play("Toast");
        behind.Active = writers.Count > 1;
        Game.Tweens.Scale(behind, Vector3.One, 0.15f);
        yield return Game.Tweens.Scale(card, Vector3.One, 0.12f);
        yield return 0.8f;
        more.Active = true;
    }

    private void Write(JX_BattleMapButtonClass writer)
    {
        view.Show(writer.CurQuestID, ST.s(JX_Explore2Class.ZoneNames + writer.CurQuestID), writer.Friend);
        int[] letters = [.. Enumerable.Range(Letters + writer.CurQuestID, MostLetters).Where(ST.Has)];
        text.Words = letters.Length == 0 ? "" : ST.s(letters[Game.RandomForShow.Whole(0, letters.Length)]);
        // Characters sign with the last part of their name.
        from.Words = ST.s(ST.CHAR_NAME + writer.Friend).Split(' ')[^1];
        stamp.Show(writer.Friend);
    }

    /// <summary>From the stamp over the islands onto the pile.</summary>
    private IEnumerator Fly(Node one, Vector3 island, int number)
    {
        const float High = 405, Middle = 90;
        one.WorldPosition = island with { Z = one.WorldPosition.Z };
        one.Scale = new(0.1f);
        one.Angles = new(0, 0, 7 * number - 12);
        (float x, float y, float z) = (one.X, one.Y, one.Z - number / 10f);
        Game.Tweens.Scale(one, Vector3.One, HopSeconds);
        yield return Game.Tweens.Move(one, new(x, y + 70, z), HopSeconds);
        yield return Game.Tweens.Move(one, new(x / 2, High, z), FlySeconds / 2);
        yield return Game.Tweens.Move(one, new(12 * number - 24, Middle + 5 * number, z), FlySeconds / 2);
    }
}
