namespace Lanterns.App;

/// <content>Restores stamina with a fruit or a magic stone.</content>
public sealed partial class KZ_BattleListStageClass
{
    /// <summary>Called when the player has too little stamina for a quest.</summary>
    public void ShowUseItemDialog() => UseItemDialog.Help(this);

    /// <summary>Called when the player taps the fruit, at any time.</summary>
    public void AppleClick() => UseItemDialog.Offer(this);
}
