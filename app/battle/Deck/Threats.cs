namespace Lanterns.App;

/// <summary>
/// Marks the slots of announced attacks: they glow red, here and on the field, until the attack comes. Characters there can leave
/// or guard. The attack is shown on all of these slots, even on empty ones, so that players see why they moved. Slots that only a
/// small enemy attacks glow less while a boss has announced something: they are the better choice.
/// </summary>
public sealed class Threats : BattlePart
{
    private const float Pulse = 1.3f;

    /// <summary>How much of the glow is visible round a card.</summary>
    private const float Rim = 22;

    /// <summary>Seconds for which the meaning of red slots is explained, once in each fight.</summary>
    private const float Told = 5;

    /// <summary>The strength of the glow where only a small enemy attacks, while a boss attacks elsewhere.</summary>
    private const float Weaker = 0.4f;

    [Child("Leave")] private readonly Node leave = null!;
    [Child("Stay")] private readonly Node stay = null!;
    [Child("Place{0}")] private readonly Sprite[] places = null!;

    private readonly bool[] threatened = new bool[BattleField.Slots], byBoss = new bool[BattleField.Slots];
    private readonly List<Sprite> tiles = [];
    private readonly List<Node> told = [];

    /// <summary>Whether an attack on this slot is announced.</summary>
    public bool this[int slot] => threatened[slot];

    protected override void OnLateFrame()
    {
        Array.Clear(threatened);
        Array.Clear(byBoss);
        if (Battle?.isInit != true)
        {
            return;
        }
        KZ_BattleCharacterClass? attacker = null;
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            if (Battle.At(KZ_Side.ENEMY_SIDE, slot) is { } enemy)
            {
                enemy.MarkAnnounced(threatened);
                if (enemy.look is FighterLook { IsLarge: true })
                {
                    enemy.MarkAnnounced(byBoss);
                }
                attacker = enemy is { state: KZ_CharacterState.CHAR_ACTION, curHit: > 0 } ? enemy : attacker;
            }
        }
        Node hint = Array.Exists(threatened, static on => !on) ? leave : stay;
        bool bossAttacks = Array.Exists(byBoss, static on => on);
        float full = 0.5f + (0.5f * MathF.Sin(MathF.Tau * (float)Game.Clock.Time / Pulse));
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            Sprite place = places[slot], tile = TileOf(slot);
            if (place.Node.Active != threatened[slot])
            {
                place.Node.Active = tile.Node.Active = threatened[slot];
                Battle.Deck.ShowGift(slot, !threatened[slot]);
                ShowChange(slot, attacker);
            }
            if (threatened[slot])
            {
                float strength = bossAttacks && !byBoss[slot] ? Weaker : 1;
                if (!told.Contains(hint) && Battle.TakesOrders && Battle.Deck[slot]?.battleChar.NotDead() == true)
                {
                    StartTask(Tell(hint));
                }
                place.Node.Position = new(Battle.Deck.PlaceOf(slot), 0);
                // A card that is carried away no longer covers its slot.
                bool isFree = Battle.Deck[slot] is not { } card || Vector3.Distance(card.Node.Position, place.Node.Position) > 2 * Rim;
                place.Size = Battle.Deck.CardSize + new Vector2(isFree ? 0 : Rim);
                place.Color = place.Color with { A = strength * (isFree ? 0.3f + (0.2f * full) : 0.6f + (0.4f * full)) };
                place.Node.Find("Sign")!.Active = isFree && strength == 1;
                tile.Color = tile.Color with { A = strength * (0.45f + (0.4f * full)) };
            }
        }
    }

    /// <summary>Shows a hint in place of the target's bar, until another hint replaces it.</summary>
    private IEnumerator Tell(Node hint)
    {
        told.Add(hint);
        leave.Active = stay.Active = false;
        hint.Active = Battle.TargetBar.ShrinksWhenPressed = true;
        for (float shown = 0; shown < Told && hint.Active && Battle.IsPlayersTurn && !Battle.Info.isInfoMode; shown += Delta)
        {
            yield return null;
        }
        hint.Active = false;
        Battle.TargetBar.ShrinksWhenPressed = Battle.Info.isInfoMode || leave.Active || stay.Active;
    }

    /// <summary>Shows that an attack on a slot was announced, or that it has come.</summary>
    private void ShowChange(int slot, KZ_BattleCharacterClass? attacker)
    {
        Vector3 place = Battle.charBasePos[(int)KZ_Side.PLAYER_SIDE][slot];
        if (threatened[slot])
        {
            Battle.Effects.Show("Omen", KZ_Element.ELE_NONE, place);
            Battle.Sounds.PlaySound("Omen");
        }
        else if (attacker != null)
        {
            Battle.Effects.Show("Impact", attacker.element1, place);
            if (attacker.look is FighterLook { IsLarge: true })
            {
                Battle.Sounds.PlaySound("Great" + ElementTone.All[(int)attacker.element1].Name);
            }
        }
    }

    private Sprite TileOf(int slot)
    {
        while (tiles.Count <= slot)
        {
            Sprite tile = Battle.View.NewTile(Battle.charBasePos[(int)KZ_Side.PLAYER_SIDE][tiles.Count]);
            tile.Color = Color.Parse("#FF3A28");
            tile.Node.Active = false;
            tiles.Add(tile);
        }
        return tiles[slot];
    }
}
