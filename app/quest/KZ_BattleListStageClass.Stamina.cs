namespace Lanterns.App;

/// <content>Fresh stamina, for a fruit or a magic stone.</content>
public sealed partial class KZ_BattleListStageClass
{
    /// <summary>The player is too tired for a quest.</summary>
    public void ShowUseItemDialog() => UseItemDialog.Help(this);

    /// <summary>Nobody has to be tired first.</summary>
    public void AppleClick() => UseItemDialog.Offer(this);
}
