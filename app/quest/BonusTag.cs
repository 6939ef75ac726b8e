namespace Lanterns.App;

/// <summary>A gold tag that says what a quest brings more of, or costs less, while its boosts hold.</summary>
public sealed class BonusTag : Component
{
    [Child("State")] private readonly Sprite state = null!;

    /// <summary>The words for each boost. Of several, maps show the first, and lists of stages the last.</summary>
    public static IEnumerable<string> WordsFor(KZ_QuestInfo quest)
    {
        (int Flag, string Label)[] all =
        [
            (quest.staminaHalf, "text_half_stamina"), (quest.moneyUp, "text_up_coin"), (quest.dropUp, "text_up_droprate"),
            (quest.rexpUp, "text_up_exp"),
        ];
        return all.Where(static boost => boost.Flag != 0).Select(static boost => "Quest/" + boost.Label);
    }

    /// <param name="isOn">the boosts hold right now</param>
    /// <param name="label">its words; none for a boost that has no word</param>
    public void Show(bool isOn, string? label)
    {
        (Node.Active, state.Node.Active) = (isOn, label != null);
        state.Picture = label == null ? state.Picture : Game.Layouts.PictureOf(label);
    }
}
