namespace Lanterns.App;

/// <content>The nine cells. A touch chooses one; whoever stands there can be carried to another.</content>
public sealed partial class KZ_PartyEditClass
{
    /// <summary>So near to a cell's middle, whoever is carried lands there.</summary>
    private const float Reach = 115;

    private const float TagSeconds = 0.15f;

    private const float FigureSize = 0.7f;

    [Child("Member3x3/Slot_{0}")] private readonly PartyPlace[] places = null!;
    [Child("Member3x3/FriendSprite")] private readonly Node FriendSprite = null!;
    [Child("Member3x3/LeaderMark")] private readonly Node LeaderMark = null!;

    /// <summary>Where whoever is carried would land right now.</summary>
    private int? aimed;

    public void SlotBtnDown(int index)
    {
        m_CurSlot = index;
        ShowCard();
        RefreshFrames();
    }

    /// <summary>An empty cell was touched.</summary>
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

    /// <summary>The first cell in reach, by their order.</summary>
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

    /// <summary>Fills a cell, with the figure of whoever stands there.</summary>
    private void LoadSlot(int slot)
    {
        ShowFigures(slot);
        Node? icon = null;
        if (Data.FindCharByUID(Party.charUID[slot]) is { } member)
        {
            loader.LoadAndResolvingAlias(member.ID);
            icon = loader.newChar;
            // As in a fight, they look to the right.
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
            // People who breathe in step look like one machine.
            (figure.Time, figure.Speed) = (Game.RandomForShow.Between(0, 2), Game.RandomForShow.Between(0.9f, 1.1f));
        }
    }

    private IEnumerator FetchFigures()
    {
        yield return download.DownLoad(Party.charUID.Select(Data.FindCharByUID).OfType<KZ_CharData>()
            .Select(static member => KZ_CharacterTable.Instance.BattleCharFile(member.ID)));
    }

    /// <summary>Hangs the leader's tag onto the leader's cell.</summary>
    private void LoadLeaderMark()
    {
        LeaderMark.Active = Party.charUID[Party.charLeader] > 0;
        LeaderMark.SetParent(places[Party.charLeader].Top, keepPlace: true);
        LeaderMark.Position = Vector3.Zero;
    }

    /// <summary>The tag comes when its owner has landed.</summary>
    private IEnumerator LeaderFollows()
    {
        yield return new Func<bool>(() => places.All(static place => place.Icon.HasLanded));
        LeaderMark.SetParent(places[Party.charLeader].Top, keepPlace: true);
        Game.Tweens.Move(LeaderMark, Vector3.Zero, TagSeconds);
    }
}
