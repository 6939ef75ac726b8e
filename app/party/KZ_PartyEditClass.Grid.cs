namespace Lanterns.App;

/// <content>The nine cells. A touch selects one, and the character there can be dragged to another.</content>
public sealed partial class KZ_PartyEditClass
{
    /// <summary>How near to a cell's middle a dragged character has to be to land there.</summary>
    private const float Reach = 115;

    private const float TagSeconds = 0.15f;

    private const float FigureSize = 0.7f;

    [Child("Member3x3/Slot_{0}")] private readonly PartyPlace[] places = null!;
    [Child("Member3x3/FriendSprite")] private readonly Node FriendSprite = null!;
    [Child("Member3x3/LeaderMark")] private readonly Node LeaderMark = null!;

    /// <summary>The cell where the dragged character would land now.</summary>
    private int? aimed;

    public void SlotBtnDown(int index)
    {
        m_CurSlot = index;
        ShowCard();
        RefreshFrames();
    }

    /// <summary>Called when an empty cell is tapped.</summary>
    public void SlotBtnClick(int index)
    {
        SlotBtnDown(index);
        MemberChange();
    }

    public void SlotBtnDrop(int index)
    {
        int? target = CellUnder(index);
        places[index].Icon.LetGo();
        aimed = null;
        if (target is { } cell)
        {
            Party.Swap(index, cell);
            Data.partyChanges++;
            places[index].Icon.Exchange(places[cell].Icon);
            ShowFigures(index);
            ShowFigures(cell);
            m_CurSlot = cell;
            ShowCard();
            StartTask(LeaderFollows());
        }
        RefreshFrames();
    }

    protected override void OnFrame()
    {
        int carried = Array.FindIndex(places, static place => place.Handle.IsPressed);
        int? target = carried < 0 ? null : CellUnder(carried);
        if (target != aimed)
        {
            aimed = target;
            RefreshFrames();
        }
    }

    private void BindPlaces()
    {
        for (int i = 0; i < places.Length; i++)
        {
            int slot = i;
            places[i].Empty.Clicked = () => SlotBtnClick(slot);
            places[i].Handle.Pressed = () => SlotBtnDown(slot);
            places[i].Handle.Released = () => SlotBtnDrop(slot);
        }
    }

    /// <summary>The first cell in reach of the dragged character.</summary>
    private int? CellUnder(int index)
    {
        Vector3 carried = places[index].Carried;
        int cell = Array.FindIndex(places, place => place != places[index] &&
            Vector3.Distance(place.Node.Position, carried with { Z = place.Node.Z }) < Reach);
        return cell < 0 ? null : cell;
    }

    private bool IsFree(int slot) => Party.charUID[slot] == 0 && slot != Party.friendSlot;

    private void RefreshFrames()
    {
        bool isFull = Data.PartySize(m_CurTeam) >= KZ_Define.MAX_PARTY_MEMBER;
        for (int slot = 0; slot < places.Length; slot++)
        {
            bool isFree = IsFree(slot);
            places[slot].LoadSlotBG(slot == (aimed ?? m_CurSlot) ? 4 : !isFree ? 3 : isFull ? 2 : 1, isFree && !isFull);
        }
    }

    private void ShowFigures(int slot) => places[slot].Fill(Data.FindCharByUID(Party.charUID[slot]), IsFree(slot));

    /// <summary>Fills a cell with the character's values and figure.</summary>
    private void LoadSlot(int slot)
    {
        ShowFigures(slot);
        Node? icon = null;
        if (Data.FindCharByUID(Party.charUID[slot]) is { } member)
        {
            loader.LoadAndResolvingAlias(member.ID);
            icon = loader.newChar;
            // Turned to the right, as in a fight.
            icon?.Scale = new(-FigureSize, FigureSize, 1);
            loader.Reset();
        }
        else if (slot == Party.friendSlot)
        {
            icon = FriendSprite.Copy();
            icon.Active = true;
        }
        places[slot].Icon.Set(icon);
        if (icon?.Get<FigureView>() is { } figure)
        {
            // Everybody at another moment and pace, so that they don't breathe in step.
            (figure.Time, figure.Speed) = (Game.RandomForShow.Between(0, 2), Game.RandomForShow.Between(0.9f, 1.1f));
        }
    }

    private IEnumerator FetchFigures()
    {
        yield return download.DownLoad(Party.charUID.Select(Data.FindCharByUID).OfType<KZ_CharData>()
            .Select(static member => KZ_CharacterTable.Instance.BattleCharFile(member.ID)));
    }

    /// <summary>Moves the leader's tag to their cell.</summary>
    private void LoadLeaderMark()
    {
        LeaderMark.Active = Party.charUID[Party.charLeader] > 0;
        LeaderMark.SetParent(places[Party.charLeader].Top, keepPlace: true);
        LeaderMark.Position = Vector3.Zero;
    }

    /// <summary>The same with an animation, when the leader has landed.</summary>
    private IEnumerator LeaderFollows()
    {
        yield return new Func<bool>(() => places.All(static place => place.Icon.HasLanded));
        LeaderMark.SetParent(places[Party.charLeader].Top, keepPlace: true);
        Game.Tweens.Move(LeaderMark, Vector3.Zero, TagSeconds);
    }
}
