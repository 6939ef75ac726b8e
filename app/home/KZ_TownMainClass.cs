namespace Lanterns.App;

/// <summary>For testers: two shortcuts, to the workshop and to the quests.</summary>
public sealed class KZ_TownMainClass : Component
{
    [Child("TownLayer")] private readonly Node TownLayer = null!;

    public void Show() => TownLayer.Active = true;

    public void Hide() => TownLayer.Active = false;

    public void TownButtonClick()
    {
        if (TownLayer.Active)
        {
            Hide();
        }
        else
        {
            Show();
        }
    }

    public void AlchemyButtonClick() => Leave(HomeTarget.Alchemy);

    public void BattleButtonClick() => Leave(HomeTarget.Quest);

    private void Leave(HomeTarget target)
    {
        Hide();
        KZ_MainButtonBarClass.To(target);
    }
}
