namespace Lanterns.App;

/// <summary>
/// Where a master has announced to strike: these places glow red, here and on the field, until it does. Whoever stands there can
/// leave, or guard. The blow is seen on all of them, so that who left sees what for.
/// </summary>
public sealed class Threats : BattlePart
{
    private const float Pulse = 1.3f;

    /// <summary>So much is seen round a card.</summary>
    private const float Rim = 22;

    /// <summary>Seconds in which the player is told what red places mean, once a fight.</summary>
    private const float Told = 5;

    [Child("Leave")] private readonly Node leave = null!;
    [Child("Place{0}")] private readonly Sprite[] places = null!;

    private readonly bool[] struck = new bool[BattleField.Slots];
    private readonly List<Sprite> tiles = [];
    private bool isTold;

    protected override void OnLateFrame()
    {
        Array.Clear(struck);
        if (Battle?.isInit != true)
        {
            return;
        }
        KZ_BattleCharacterClass? striker = null;
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            if (Battle.At(KZ_Side.ENEMY_SIDE, slot) is { } enemy)
            {
                enemy.MarkAnnounced(struck);
                striker = enemy is { state: KZ_CharacterState.CHAR_ACTION, curHit: > 0 } ? enemy : striker;
            }
        }
        float full = 0.5f + (0.5f * MathF.Sin(MathF.Tau * (float)Game.Clock.Time / Pulse));
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            Sprite place = places[slot], tile = TileOf(slot);
            if (place.Node.Active != struck[slot])
            {
                place.Node.Active = tile.Node.Active = struck[slot];
                Battle.Deck.ShowGift(slot, !struck[slot]);
                ShowChange(slot, striker);
            }
            if (struck[slot])
            {
                if (!isTold && Battle.TakesOrders && Battle.Deck[slot]?.battleChar.NotDead() == true)
                {
                    StartTask(Tell());
                }
                place.Node.Position = new(Battle.Deck.PlaceOf(slot), 0);
                // A card that is carried away no longer covers its place.
                bool isFree = Battle.Deck[slot] is not { } card || Vector3.Distance(card.Node.Position, place.Node.Position) > 2 * Rim;
                place.Size = Battle.Deck.CardSize + new Vector2(isFree ? 0 : Rim);
                place.Color = place.Color with { A = isFree ? 0.3f + (0.2f * full) : 0.6f + (0.4f * full) };
                place.Node.Find("Sign")!.Active = isFree;
                tile.Color = tile.Color with { A = 0.45f + (0.4f * full) };
            }
        }
    }

    /// <summary>In the place of the target's bar, until somebody else speaks there.</summary>
    private IEnumerator Tell()
    {
        isTold = leave.Active = Battle.TargetBar.GivesWay = true;
        for (float told = 0; told < Told && Battle.IsPlayersTurn && !Battle.Info.isInfoMode; told += Delta)
        {
            yield return null;
        }
        leave.Active = false;
        Battle.TargetBar.GivesWay = Battle.Info.isInfoMode;
    }

    /// <summary>A place is announced, or what was announced falls on it.</summary>
    private void ShowChange(int slot, KZ_BattleCharacterClass? striker)
    {
        Vector3 place = Battle.charBasePos[(int)KZ_Side.PLAYER_SIDE][slot];
        if (struck[slot])
        {
            Battle.Effects.Show("Omen", KZ_Element.ELE_NONE, place);
            Battle.Sounds.PlaySound("Omen");
        }
        else if (striker != null)
        {
            Battle.Effects.Show("Impact", striker.element1, place);
            if (striker.look is FighterLook { IsLarge: true })
            {
                Battle.Sounds.PlaySound("Great" + ElementTone.All[(int)striker.element1].Name);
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
