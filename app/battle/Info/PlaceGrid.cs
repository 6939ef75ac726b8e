namespace Lanterns.App;

/// <summary>A small map of a side's nine slots, which shows where a skill works.</summary>
public sealed class PlaceGrid : Component
{
    private const float Step = 56;

    [Child("Slot{0}")] private readonly Sprite[] slots = null!;
    [Child("Slot{0}/jewel")] private readonly Node[] jewels = null!;
    [Child("Aim")] private readonly Node aim = null!;

    /// <param name="spot">the sprite for a slot that the skill reaches</param>
    public void Show(Predicate<int> isReached, string spot)
    {
        for (int slot = 0; slot < slots.Length; slot++)
        {
            bool on = isReached(slot);
            slots[slot].Picture = Game.Layouts.PictureOf(on ? spot : "white-round");
            slots[slot].Color = on ? Color.White : Color.Parse("#C9AE8499");
        }
    }

    /// <summary>Marks the slots from which the skill works.</summary>
    public void Mark(Predicate<int> works)
    {
        for (int slot = 0; slot < jewels.Length; slot++)
        {
            jewels[slot].Active = works(slot);
        }
    }

    /// <summary>Marks the slot over which a character is carried; -1 for none.</summary>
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
