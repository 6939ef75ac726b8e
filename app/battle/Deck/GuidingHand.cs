namespace Lanterns.App;

/// <summary>
/// On the first island, a hand helps players who hesitate. It shows what they wouldn't find by tapping: to carry characters out
/// of red places, to choose a target, and to swipe a golden card up. What the player has done in this fight isn't shown again.
/// </summary>
public sealed class GuidingHand : BattlePart
{
    /// <summary>Seconds without an order until the hand appears; for one movement; for fading in and out.</summary>
    private const float Patience = 2.5f, WaySeconds = 1.3f, Fade = 0.2f;

    /// <summary>The length of a swipe, and the position of the fingertip relative to the picture's middle.</summary>
    private const float Swipe = 190;

    private static readonly Vector2 Tip = new(36, -64);

    [Child("Finger")] private readonly Sprite finger = null!;
    [Child("Skill")] private readonly Node skill = null!;

    private float waited, way;

    /// <summary>The current movement.</summary>
    private (Vector2 From, Vector2 To)? shown;

    private bool isNeeded, hasCarried, hasCalled, hasChosen, hasStopped;

    private Threats Threats => field ??= Node.Parent!.Find<Threats>("Threats")!;

    /// <summary>The first tap on a golden card doesn't attack, but shows that it can be swiped. The next tap attacks.</summary>
    public bool Stops()
    {
        bool stops = isNeeded && !hasCalled && !hasStopped;
        if (stops)
        {
            (hasStopped, waited, way) = (true, Patience, 0);
        }
        return stops;
    }

    protected override void OnStart()
    {
        isNeeded = KZ_QuestPrediction.Instance.ID is >= KZ_Define.TUTORIAL_QUEST_ENTRY and <= KZ_Define.FIRST_ISLAND && !KZ_GlobalData.Instance.CheckQuestClear(KZ_Define.FIRST_ISLAND);
        Hide();
    }

    protected override void OnFrame()
    {
        if (!isNeeded || !Battle.isInit)
        {
            return;
        }
        Deck deck = Battle.Deck;
        hasCarried |= deck.charButtonMoving;
        hasCalled |= Battle.isCutIn;
        hasChosen |= Battle.GetTargetSelected() >= 0;
        bool isFree = Battle.TakesOrders && !Battle.isTimeStop && !deck.IsHeld && !deck.IsChoosing && Battle.IsNoPlayerAction() &&
            KZ_BattlePopup.instance == null;
        waited = isFree ? waited + Delta : 0;
        if (waited < Patience)
        {
            way = 0;
            Hide();
            return;
        }
        if (way == 0)
        {
            shown = FindWay();
        }
        way += Delta / WaySeconds;
        way = way < 1 ? way : 0;
        if (shown is not { } path)
        {
            Hide();
            return;
        }
        float along = Ease.SineInOut.Of(Math.Clamp((way - 0.25f) * 2, 0, 1));
        finger.Node.Active = true;
        finger.Node.Position = new(Vector2.Lerp(path.From, path.To, along) + Tip, 0);
        finger.Color = Color.White.Fade(Math.Clamp(Math.Min(way, 1 - way) * WaySeconds / Fade, 0, 1));
    }

    private void Hide() => finger.Node.Active = skill.Active = false;

    /// <summary>Finds the most urgent thing that the player hasn't done yet.</summary>
    private (Vector2 From, Vector2 To)? FindWay()
    {
        Deck deck = Battle.Deck;
        skill.Active = false;
        if (deck.All.FirstOrDefault(card => card.CanAction() && Threats[card.slotID]) is { } endangered)
        {
            Vector2 here = deck.PlaceOf(endangered.slotID);
            int[] safe = [.. Enumerable.Range(0, BattleField.Slots).Where(slot => deck[slot] == null && !Threats[slot])];
            if (!hasCarried && safe.Length > 0)
            {
                return (here, safe.Select(deck.PlaceOf).MinBy(place => Vector2.Distance(place, here)));
            }
            if (safe.Length == 0 && ShowEnemy(HasAnnounced) is { } striker)
            {
                return striker;
            }
        }
        if (!hasCalled && deck.All.FirstOrDefault(static card => card.CanAction() && card.CanUseSkill()) is { } golden)
        {
            Vector2 start = deck.PlaceOf(golden.slotID), end = start + new Vector2(0, Swipe);
            skill.Active = true;
            skill.Position = new(end, 0);
            return (start, end);
        }
        return ShowEnemy(static enemy => enemy.isCharge || enemy.charDefine.type1 == KZ_UnitType.HEALER);
    }

    /// <summary>Points at an enemy who should be defeated first.</summary>
    private (Vector2 From, Vector2 To)? ShowEnemy(Predicate<KZ_BattleCharacterClass> isWorthIt)
    {
        if (hasChosen || Battle.Living(KZ_Side.ENEMY_SIDE).FirstOrDefault(enemy => isWorthIt(enemy)) is not { } enemy)
        {
            return null;
        }
        Vector2 place = Battle.View.ToUnits(KZ_BattleMainClass.HeightOf(enemy, 0.5f));
        return (place, place);
    }

    private static bool HasAnnounced(KZ_BattleCharacterClass enemy)
    {
        Span<bool> places = stackalloc bool[BattleField.Slots];
        enemy.MarkAnnounced(places);
        return places.Contains(true);
    }
}
