namespace Lanterns.App;

/// <summary>Lists the characters who have a captain's skill. Those the player doesn't have are grey, but can still be opened.</summary>
public sealed class KZ_AirshipSkillCaptainListClass : Window<KZ_AirshipSkillCaptainListClass>, IWindow
{
    private static readonly Color Grey = new(0.47f, 0.47f, 0.47f);

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;

    public static string Layout => "AirshipSkillCaptainListLayer";

    protected override bool KeepsBackKey => true;

    public void Show(int skillID)
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        int[] captains = [.. (KZ_AirShipSkillTable.Instance.Find(skillID)?.charList ?? [])
            .Where(KZ_CharacterTable.Instance.characterTable.ContainsKey)];
        list.Show(captains, (cell, id) =>
        {
            KZ_CharacterBoxButtonClass face = cell.Get<KZ_CharacterBoxButtonClass>()!;
            face.SetInfo(0, id, Node);
            bool isAboard = KZ_GlobalData.Instance.FindCharByID(id) != null;
            cell.Part<JX_SlotIconClass>("Icon").SetColor(isAboard ? Color.White : Grey);
            cell.Part<Sprite>("Element").Color = isAboard ? Color.White : Grey;
        });
        list.Tapped = i => KZ_CharStatusClass.Introduce(captains[i]);
    }

    public void CloseButton() => DestroyUI();
}
