namespace Lanterns.App;

/// <content>How fond they are of the player, and presents for them.</content>
public sealed partial class KZ_CharStatusClass
{
    [Child("DragArea")] private readonly Node dragArea = null!;

    /// <summary>Opens the presents. The papers make way for them.</summary>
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

    /// <summary>Shows what these heart points mean.</summary>
    /// <returns>their level</returns>
    public int ValiHeart(int curHeart) => status.ShowHeart(curHeart);

    private void ShowPapers(bool isShown)
    {
        dragArea.Active = skills.Node.Active = isShown;
        status.ShowPaper(isShown);
    }
}
