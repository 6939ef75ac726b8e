namespace Lanterns.App;

/// <content>Fills the selected cell from a list of the crew. Choosing the character who stands there takes them out.</content>
public sealed partial class KZ_PartyEditClass
{
    private const int SomebodyStays = 203, FirstPartyStays = 204;

    public void MemberChange()
    {
        if (Loaded && KZ_CharacterListPartyClass.CreateUI() is { } list)
        {
            // The panels slide out while the list's pictures load.
            Game.Stage.SlideOut(grid.Node, new(-Outside, 0));
            Game.Stage.SlideOut(card.Node, new(Outside, 0));
            Game.Stage.SlideOut(cost.Node, new(Outside, 0));
            Game.Stage.SlideOut(bar.Node, new(0, -Outside));
            ShowPanels(false);
            KZ_BackBarClass.Show(list.ButtonBack, TitleLayer!);
            list.Mode(m_CurTeam, m_CurSlot, UIDSelectCallBack);
        }
    }

    private void UIDSelectCallBack()
    {
        ShowPanels(true);
        KZ_CharacterListPartyClass list = KZ_CharacterListPartyClass.instance!;
        if (!list.CancelSelect && (list.charUIDSelected == Party.charUID[m_CurSlot] ? TakeOut() : TakeIn(list.charUIDSelected)))
        {
            Data.partyChanges++;
            Party.KeepLeader();
            Data.PartyValiTeam();
            StartTask(ProcLoadSlot(m_CurSlot));
            LoadLeaderMark();
            ValiLeaderSkill();
            RefreshTotalCost(warning: true);
            for (int slot = 0; slot < places.Length; slot++)
            {
                ShowFigures(slot);
            }
        }
        ShowCard();
        RefreshFrames();
        ComeIn();
        ShowBars();
        ShowTitle();
    }

    private bool TakeIn(int uid)
    {
        Party.charUID[m_CurSlot] = uid;
        return true;
    }

    /// <summary>Somebody has to stay: quests need a party, and other players see the first one.</summary>
    private bool TakeOut()
    {
        int reason = Data.PartyMemberCount() <= 1 ? SomebodyStays
            : m_CurTeam == 0 && Data.PartySize(0) <= 1 ? FirstPartyStays
            : 0;
        if (reason > 0)
        {
            KZ_MessageClass.ShowSys(reason);
            return false;
        }
        Party.charUID[m_CurSlot] = 0;
        return true;
    }

    private IEnumerator ProcLoadSlot(int slot)
    {
        places[slot].Icon.Set(null);
        yield return FetchFigures();
        LoadSlot(slot);
    }

    private void ShowPanels(bool isShown) => Array.ForEach(Panels, panel => panel.Node.Active = isShown);
}
