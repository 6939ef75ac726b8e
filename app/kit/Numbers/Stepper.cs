namespace Lanterns.App;

/// <summary>
/// A number that the player makes smaller or larger, also by holding minus or plus. The layout is "Shared/Stepper".
/// <code>
/// level.Changed = target => cost.Show(Currency.Money, PriceOf(target));
/// level.Show(least: 4, most: 10, value: 4);
/// </code>
/// </summary>
public sealed class Stepper : Component
{
    [Child("Less")] private readonly Button less = null!;
    [Child("Less/ButtonGraphic/Off")] private readonly Node lessOff = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("More")] private readonly Button more = null!;
    [Child("More/ButtonGraphic/Off")] private readonly Node moreOff = null!;

    private int least, most;

    public int Value { get; private set; }

    /// <summary>The text with the number in it, such as "Lv {0}/10".</summary>
    public string Around { get; set; } = "{0}";

    /// <summary>Called when the player chooses a number. It may call <see cref="Show"/> to correct the number.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>Shows a number without calling <see cref="Changed"/>. If there is nothing to choose, both signs are grey.</summary>
    public void Show(int least, int most, int value)
    {
        (this.least, this.most, Value) = (least, most, value);
        count.Words = string.Format(Around, value);
        lessOff.Active = !(less.Enabled = value > least);
        moreOff.Active = !(more.Enabled = value < most);
    }

    private void Step(int way)
    {
        int next = Value + way;
        if (next >= least && next <= most)
        {
            Show(least, most, next);
            Changed?.Invoke(next);
        }
    }
}
