namespace Lanterns.App;

/// <summary>
/// The filter's switches for one property, such as the element. The list shows characters whose switch is on. There is none for
/// number 0.
/// </summary>
internal sealed class FilterGroup
{
    private ButtonBaseClass[] switches = [];
    private bool[] stored = [];
    private Node all = null!, none = null!;

    /// <param name="stored">the player's last choice, by number</param>
    public void Show(ButtonBaseClass[] switches, Node all, Node none, bool[] stored)
    {
        (this.switches, this.all, this.none, this.stored) = (switches, all, none, stored);
        for (int i = 1; i <= switches.Length; i++)
        {
            Set(i, i >= stored.Length || stored[i]);
        }
        OfferAll(!switches.Any(static one => one.IsSelect));
    }

    public void Toggle(int number) => Set(number, !switches[number - 1].IsSelect);

    public void SetAll(bool isOn)
    {
        for (int i = 1; i <= switches.Length; i++)
        {
            Set(i, isOn);
        }
        OfferAll(!isOn);
    }

    /// <returns>whether the choice has changed</returns>
    public bool Store()
    {
        bool hasChanged = false;
        for (int i = 1; i <= switches.Length && i < stored.Length; i++)
        {
            hasChanged |= stored[i] != switches[i - 1].IsSelect;
            stored[i] = switches[i - 1].IsSelect;
        }
        return hasChanged;
    }

    private void Set(int number, bool isOn) => switches[number - 1].SetSelect(isOn, true);

    private void OfferAll(bool isOffered) => (all.Active, none.Active) = (isOffered, !isOffered);
}
