namespace Lanterns.App;

/// <summary>A golden tag for a quest's temporary bonus, such as more money or half the stamina.</summary>
public sealed class BonusTag : Component
{
    [Child("State")] private readonly Sprite state = null!;

    /// <summary>
    /// The labels of all the quest's bonuses. If there are several, maps show the first one, and lists of quests the last.
    /// </summary>
    public static IEnumerable<string> WordsFor(KZ_QuestInfo quest)
    {
        (int Flag, string Label)[] all =
        [
            (quest.staminaHalf, "text_half_stamina"), (quest.moneyUp, "text_up_coin"), (quest.dropUp, "text_up_droprate"),
            (quest.rexpUp, "text_up_exp"),
        ];
        return all.Where(static boost => boost.Flag != 0).Select(static boost => "Quest/" + boost.Label);
    }

    /// <param name="isOn">whether the bonuses are active now</param>
    /// <param name="label">null for a bonus without a label</param>
    public void Show(bool isOn, string? label)
    {
        (Node.Active, state.Node.Active) = (isOn, label != null);
        state.Picture = label == null ? state.Picture : Game.Layouts.PictureOf(label);
    }
}
