namespace Lanterns.App;

/// <summary>
/// The base of the screens for feeding, evolution and area skills. The player picks a character from a list; panels with the details
/// slide in; a second list offers those who are used up for it. A <see cref="ResultScene{TSelf}"/> shows the outcome.
/// </summary>
/// <typeparam name="TList">the screen with both lists</typeparam>
public abstract class GrowthScreen<TSelf, TList> : FeatureScreen<TSelf>
    where TSelf : GrowthScreen<TSelf, TList>, IWindow
    where TList : KZ_CharacterListBaseClass<TList>, IWindow
{
    [Child("Panels")] private readonly Node panels = null!;

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The panels that slide in from the left, and those from the right.</summary>
    protected abstract (UIFadeInOut[] Left, UIFadeInOut[] Right) Sides { get; }

    /// <summary>Back to the first list.</summary>
    public void BackButton()
    {
        panels.Active = false;
        KZ_BackBarClass.Show(TitleLayer!);
        Data.CharUIDSelect = 0;
        Array.Clear(Data.CharUIDsSelect);
        AskWho();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        panels.Active = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_CharacterListBaseClass<TList>.DestroyUI();
    }

    protected override void Enter() => BackButton();

    /// <summary>Opens the first list.</summary>
    protected abstract void AskWho();

    /// <summary>Resets the filters during a lesson: they might hide the character that the guide points at.</summary>
    protected static void ShowPupils(bool isLesson)
    {
        if (isLesson)
        {
            Data.ResetCharSortNFiter(KZ_Define.SORT_DEFAULT);
        }
    }

    protected void ShowPanels()
    {
        panels.Active = true;
        Slide(Sides.Left, -1, comes: true);
        Slide(Sides.Right, 1, comes: true);
        KZ_BackBarClass.Show(BackButton, TitleLayer!);
    }

    /// <summary>Makes room for a list.</summary>
    /// <param name="back">what the back button does then</param>
    protected void HidePanels(Action back)
    {
        // They slide out while the list loads its first pictures.
        Game.Stage.SlideOut(panels, new(-Away, 0));
        panels.Active = false;
        KZ_BackBarClass.Show(back, TitleLayer!);
    }

    /// <summary>Makes room for a scene that covers everything.</summary>
    protected void HidePanels()
    {
        // They fade out over the scene's first moments.
        Game.Stage.FadeOut(panels);
        panels.Active = false;
        KZ_BackBarClass.HideImmid();
    }

    /// <param name="side">the side to which the left panels leave: -1 left, 1 right</param>
    protected void SlideOut(int side = -1)
    {
        Slide(Sides.Left, side, comes: false);
        Slide(Sides.Right, -side, comes: false);
    }

    protected override IEnumerator Leave()
    {
        if (KZ_CharacterListBaseClass<TList>.instance is { Node.Active: true } list)
        {
            yield return list.FlyOut();
            yield break;
        }
        SlideOut();
        yield return new Func<bool>(() => !panels.Active || Sides.Left[0].IsMoveEnd());
    }

    /// <summary>
    /// Begins anew if somebody who was chosen is gone: an earlier request has been carried out, although the player had given it up.
    /// </summary>
    protected bool BeginsAnew()
    {
        bool isGone = Data.CharUIDsSelect.Append(Data.CharUIDSelect).Any(static uid => uid > 0 && Data.FindCharByUID(uid) == null);
        if (isGone)
        {
            BackButton();
        }
        return isGone;
    }

    /// <summary>Shows why the server refused, in a note that passes by itself: the player can change the choice at once.</summary>
    protected static void Refuse(KZ_Client reply)
    {
        Chime.Play("Error");
        KZ_MessageClass.Show(reply.promptMsg);
    }

    private static void Slide(UIFadeInOut[] panels, int side, bool comes)
    {
        float away = side * Away;
        Array.ForEach(panels, panel => panel.MoveEffect(comes ? away : 0, comes ? 0 : away, UIFadeInOut.DefSpeed, comes));
    }
}
