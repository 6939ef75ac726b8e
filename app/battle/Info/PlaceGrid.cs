namespace Lanterns.App;

/// <summary>The nine places of a side: which of them something reaches.</summary>
public sealed class PlaceGrid : Component
{
    private const float Step = 56;

    [Child("Slot{0}")] private readonly Sprite[] slots = null!;
    [Child("Slot{0}/jewel")] private readonly Node[] jewels = null!;
    [Child("Aim")] private readonly Node aim = null!;

    /// <param name="spot">the sprite of a place that it reaches</param>
    public void Show(Predicate<int> isReached, string spot)
    {
        for (int slot = 0; slot < slots.Length; slot++)
        {
            bool on = isReached(slot);
            slots[slot].Picture = Game.Layouts.PictureOf(on ? spot : "white-round");
            slots[slot].Color = on ? Color.White : Color.Parse("#C9AE8499");
        }
    }

    /// <summary>Marks the places from which it works.</summary>
    public void Mark(Predicate<int> works)
    {
        for (int slot = 0; slot < jewels.Length; slot++)
        {
            jewels[slot].Active = works(slot);
        }
    }

    /// <summary>Where somebody is about to stand; -1 for nobody.</summary>
    public void Aim(int slot)
    {
        aim.Active = slot >= 0;
        aim.Position = slot < 0 ? default : slots[slot].Node.Position;
    }

    protected override void OnCreated()
    {
        for (int slot = 0; slot < slots.Length; slot++)
        {
            slots[slot].Node.Position = new(
                (KZ_Define.FindColBySlot(slot) - 1) * Step, (1 - KZ_Define.FindRowBySlot(slot)) * Step, 0);
        }
    }
}
