namespace Lanterns.App;

/// <content>Moves a character to another place. If somebody stands there, the two change places.</content>
public sealed partial class Deck
{
    /// <summary>A card that is dropped above this height, over the field, returns to its place.</summary>
    private const float Highest = 150;

    private const float MoveSeconds = 0.2f, Faint = 0.42f, Clear = 0.9f;

    private const int CannotMove = 1300;

    private int aim = -1;

    /// <summary>Two cards are changing places.</summary>
    public bool charButtonMoving { get; private set; }

    /// <summary>The slot nearest to a position.</summary>
    public int FindCloestButtonSlot(Vector2 buttonLocalPos) => Enumerable.Range(0, charButtonBase.Length)
        .MinBy(slot => Vector2.DistanceSquared(PlaceOf(slot), buttonLocalPos));

    /// <summary>The slot where a carried card would land: its own if it is over the field.</summary>
    public int SlotUnder(KZ_BattleButtonClass card) =>
        card.Node.Y > Highest ? card.slotID : FindCloestButtonSlot(new(card.Node.X, card.Node.Y));

    /// <summary>
    /// Called while a card is carried. The slot below it glows, here and on the field, and a note says what it gives.
    /// </summary>
    public void Carry(KZ_BattleButtonClass card)
    {
        int under = SlotUnder(card);
        Aim(under != card.slotID && MayGoTo(under) ? under : -1);
        Battle.Info.ShowQuickInfo(card.battleChar, under);
    }

    /// <returns>false if the character there can't move</returns>
    public bool ChangeCharPos(int slotID, int nextSlot)
    {
        if (!MayGoTo(nextSlot))
        {
            if (this[nextSlot] is { moveEnabled: false })
            {
                KZ_MessageClass.ShowSys(CannotMove);
            }
            return false;
        }
        charButtonMoving = true;
        DoMoveChar(nextSlot, slotID);
        DoMoveChar(slotID, nextSlot).Then(() =>
        {
            KZ_BattleButtonClass?[] both = [this[slotID], this[nextSlot]];
            Battle.DoUpdateChar(slotID, nextSlot);
            both.OfType<KZ_BattleButtonClass>().ToList().ForEach(static card => card.FinalUpdateMoveButton());
            charButtonMoving = false;
        });
        return true;
    }

    private bool MayGoTo(int slot) => this[slot]?.CanBeMoveTarget() != false;

    /// <summary>The card slides while its character walks.</summary>
    private Tween DoMoveChar(int slotID, int nextSlot)
    {
        this[slotID]?.SlideTo(nextSlot);
        if (Battle.At(KZ_Side.PLAYER_SIDE, slotID)?.Node is not { } body)
        {
            return Game.Tweens.Add(this, MoveSeconds, static _ => { });
        }
        return Game.Tweens.Move(body, body.Parent!.FromWorld(Battle.charBasePos[0][nextSlot]), MoveSeconds);
    }

    /// <param name="slot">-1 for none</param>
    private void Aim(int slot)
    {
        if (aim == slot)
        {
            return;
        }
        if (aim >= 0)
        {
            Brighten(aim, Faint);
        }
        aim = slot;
        aimed.Node.Active = landing.Active = slot >= 0;
        if (slot >= 0)
        {
            Brighten(slot, Clear);
            aimed.Node.Position = new(PlaceOf(slot), 0);
            landing.WorldPosition = Battle.charBasePos[0][slot];
        }
    }

    private void Brighten(int slot, float alpha) =>
        charButtonBase[slot].Node.Find<Sprite>("Gift")!.Color = Color.White.Fade(alpha);
}
