namespace Lanterns.App;

/// <content>What a finger on the card asks for.</content>
public sealed partial class KZ_BattleButtonClass
{
    /// <summary>How far a swipe goes.</summary>
    public const int SKILL_INPUT_Y = 160;

    /// <summary>A finger that has gone farther than this, squared, when the card would be lifted meant something else.</summary>
    public const int CHECK_MOVE_RANGE = 40000;

    /// <summary>Until the ring begins to fill.</summary>
    public const float SHOW_LOADING_WAIT_TIME = 0.3f;

    private const float SlideSeconds = 0.2f, LiftedZ = -100, SlidingZ = -50, Lifted = 1.1f, Dip = 0.03f;

    private const int CannotMove = 1300;

    private Vector2 buttonLastPos, slideFrom;
    private double touchDownInterval;
    private float slid = SlideSeconds;
    private int goesTo = -1;
    private bool checkMoving;

    /// <summary>Lifted: it follows the finger.</summary>
    public bool isMoving { get; private set; }

    private bool IsSelected => Battle.Deck.charButtonSelected == this;

    private Vector2 Here => new(Node.X, Node.Y);

    /// <summary>Lies down in its own place, or in the one that it changes to.</summary>
    public void SlideTo(int slot)
    {
        goesTo = slot;
        slideFrom = Here - Battle.Deck.PlaceOf(slot);
        slid = 0;
    }

    /// <summary>It has changed its place.</summary>
    public void FinalUpdateMoveButton()
    {
        goesTo = -1;
        Node.Name = "CharButton_" + slotID;
        ShowTerrainEffect();
    }

    /// <summary>The finger doesn't mean it any more.</summary>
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
        // Without the finger having left, something else has taken the touch away.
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

    /// <param name="up">how far the finger went; sideways it may go as it likes</param>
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
            // Only other skills can join the one that is announced.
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

    /// <summary>Where it lies now: under the finger, in its place, or on its way there.</summary>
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
        // What nods over a card's upper edge lies on the card above.
        float depth = slid < SlideSeconds ? SlidingZ : -KZ_Define.FindRowBySlot(slot);
        float dip = Dip * MathF.Sin(Math.Min(dipped / DipSeconds, 1) * MathF.PI);
        Lie(new(Battle.Deck.PlaceOf(slot) + left + Shaken() + Refused(), depth), 1 - dip);
    }

    /// <summary>What rests costs nothing.</summary>
    private void Lie(Vector3 place, float size)
    {
        if (Node.Position != place || Node.Scale.X != size)
        {
            (Node.Position, Node.Scale) = (place, new(size, size, 1));
        }
    }
}
