namespace Lanterns.App;

/// <content>The character's affection, and presents for them.</content>
public sealed partial class KZ_CharStatusClass
{
    [Child("DragArea")] private readonly Node dragArea = null!;

    /// <summary>Opens the presents, and hides the pages meanwhile.</summary>
    public void ShowHeartUI()
    {
        if (charUID > 0 && Data.charHeartEnabled && KZ_CharHeartItemClass.CreateUI() is { } presents)
        {
            if (presents.Node.Parent != Node)
            {
                presents.Node.SetParent(Node);
            }
            ShowPapers(false);
            presents.Show(charUID, () =>
            {
                ShowPapers(true);
                story.Fill(KZ_CharacterTable.Instance.GetCharDefine(charID));
            });
        }
    }

    /// <summary>The same, but only for somebody who doesn't know the player well yet.</summary>
    public void HeartButton()
    {
        if (ValiHeart(Data.HeartOf(charID)) < 1)
        {
            ShowHeartUI();
        }
    }

    /// <summary>Shows the affection for a number of heart points.</summary>
    /// <returns>its level</returns>
    public int ValiHeart(int curHeart) => status.ShowHeart(curHeart);

    private void ShowPapers(bool isShown)
    {
        dragArea.Active = skills.Node.Active = isShown;
        status.ShowPaper(isShown);
    }
}
