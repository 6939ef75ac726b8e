namespace Lanterns.App;

/// <content>Turns touches into orders.</content>
public sealed partial class KZ_BattleButtonClass
{
    /// <summary>The least length of a swipe, in units.</summary>
    public const int SKILL_INPUT_Y = 160;

    /// <summary>If the finger has moved farther than this (squared) when the card would be lifted, it isn't.</summary>
    public const int CHECK_MOVE_RANGE = 40000;

    /// <summary>Seconds until the ring begins to fill.</summary>
    public const float SHOW_LOADING_WAIT_TIME = 0.3f;

    private const float SlideSeconds = 0.2f, LiftedZ = -100, SlidingZ = -50, Lifted = 1.1f, Dip = 0.03f;

    private const int CannotMove = 1300;

    private Vector2 buttonLastPos, slideFrom;
    private double touchDownInterval;
    private float slid = SlideSeconds;
    private int goesTo = -1;
    private bool checkMoving;

    /// <summary>The card is lifted and follows the finger.</summary>
    public bool isMoving { get; private set; }

    private bool IsSelected => Battle.Deck.charButtonSelected == this;

    private Vector2 Here => new(Node.X, Node.Y);

    /// <summary>Slides into a slot: its own, or the one that it moves to.</summary>
    public void SlideTo(int slot)
    {
        goesTo = slot;
        slideFrom = Here - Battle.Deck.PlaceOf(slot);
        slid = 0;
    }

    /// <summary>Called when it has arrived in another slot.</summary>
    public void FinalUpdateMoveButton()
    {
        goesTo = -1;
        Node.Name = "CharButton_" + slotID;
        ShowTerrainEffect();
    }

    /// <summary>Called when the card is no longer touched.</summary>
    public void ClearSelected()
    {
        if (isMoving)
        {
            isMoving = false;
            SlideTo(slotID);
        }
        checkMoving = false;
    }

    private void TouchDown()
    {
        Deck deck = Battle.Deck;
        if (!actionEnabled || !Battle.TakesOrders || deck.charButtonMoving)
        {
            return;
        }
        if (deck.Chosen is { } chosen)
        {
            chosen(this);
            return;
        }
        (buttonLastPos, touchDownInterval, checkMoving) = (Here, Game.Clock.RealTime, true);
        deck.Select(this, touch);
    }

    private void TouchMove()
    {
        if (!Battle.TakesOrders)
        {
            Battle.Deck.ClearSelectedButton();
            return;
        }
        if (Battle.isCutIn)
        {
            return;
        }
        float held = (float)(Game.Clock.RealTime - touchDownInterval), holdTime = KZ_GlobalData.Instance.CharMoveSlotTime;
        if (isMoving)
        {
            Battle.Deck.Carry(this);
        }
        else if (checkMoving && held > holdTime)
        {
            checkMoving = false;
            Lift();
        }
        else if (checkMoving && held > SHOW_LOADING_WAIT_TIME)
        {
            Battle.Deck.Hint.SetLoading((held - SHOW_LOADING_WAIT_TIME) / (holdTime - SHOW_LOADING_WAIT_TIME));
        }
    }

    private void Lift()
    {
        if (moveEnabled && touch.Way.LengthSquared() < CHECK_MOVE_RANGE)
        {
            isMoving = true;
            Battle.Deck.Hint.Hide();
            Battle.PlaySound("se_pickup");
            Battle.Deck.Carry(this);
            return;
        }
        if (!moveEnabled)
        {
            KZ_MessageClass.ShowSys(CannotMove);
        }
        Battle.Deck.ClearSelectedButton();
    }

    private void TouchUp()
    {
        if (!IsSelected)
        {
            return;
        }
        // If the finger is still down, something else has taken the touch away.
        bool counts = !Game.Input.IsDown && actionEnabled && Battle.TakesOrders, wasMoving = isMoving;
        int under = wasMoving ? Battle.Deck.SlotUnder(this) : slotID;
        Battle.Deck.ClearSelectedButton();
        if (wasMoving)
        {
            Battle.PlaySound("se_dropdown");
            if (counts && under != slotID)
            {
                Battle.Deck.ChangeCharPos(slotID, under);
            }
        }
        else if (counts)
        {
            Obey(touch.Way.Y);
        }
    }

    /// <param name="up">how far the finger has moved up; sideways doesn't matter</param>
    private void Obey(float up)
    {
        if (up > SKILL_INPUT_Y)
        {
            if (CanUseSkill())
            {
                SuperAttack();
            }
        }
        else if (Battle.isCutIn)
        {
            // While a skill is announced, only other skills can join it.
            refused = 0;
            Chime.Play("Error");
        }
        else if (up < -SKILL_INPUT_Y)
        {
            Charge();
        }
        else if (CanUseSkill() && Battle.Deck.Hand.Stops())
        {
            refused = 0;
        }
        else
        {
            NormalActtack();
        }
    }

    /// <summary>Puts the card where it belongs now: under the finger, in its slot, or on the way there.</summary>
    private void Lie()
    {
        if (isMoving)
        {
            Lie(new(buttonLastPos + touch.Way, LiftedZ), Lifted);
            return;
        }
        slid = Math.Min(slid + Delta, SlideSeconds);
        Vector2 left = slideFrom * (1 - Ease.SineOut.Of(slid / SlideSeconds));
        int slot = goesTo < 0 ? slotID : goesTo;
        // Signs at a card's upper edge overlap the card above, so lower rows are in front.
        float depth = slid < SlideSeconds ? SlidingZ : -KZ_Define.FindRowBySlot(slot);
        float dip = Dip * MathF.Sin(Math.Min(dipped / DipSeconds, 1) * MathF.PI);
        Lie(new(Battle.Deck.PlaceOf(slot) + left + Shaken() + Refused(), depth), 1 - dip);
    }

    /// <summary>Changes nothing while the card rests, which would cost time.</summary>
    private void Lie(Vector3 place, float size)
    {
        if (Node.Position != place || Node.Scale.X != size)
        {
            (Node.Position, Node.Scale) = (place, new(size, size, 1));
        }
    }
}
