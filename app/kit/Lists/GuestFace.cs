namespace Lanterns.App;

/// <summary>A face in its element's frame: somebody who is used up, or wanted for it.</summary>
public sealed class GuestFace : Component
{
    /// <summary>How the highest level is written: a red that can be read on red cells, too.</summary>
    public static readonly Color FullLevel = Color.Parse("FF8A78");

    [Child("Face")] private readonly Node face = null!;
    [Child("Face/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Face/Element")] private readonly Sprite Cover = null!;
    [Child("Face/Foot")] private readonly Node foot = null!;
    [Child("Face/Level")] private readonly Text Level = null!;
    [Child("Face/Veil")] private readonly Node veil = null!;

    /// <summary>Somebody of the crew; null for nobody.</summary>
    public void Show(KZ_CharData? one)
    {
        Show(one?.ID ?? 0);
        if (one != null)
        {
            bool isFull = one.level >= KZ_CharacterTable.Instance.GetCharDefine(one.ID).maxLevel;
            foot.Active = Level.Node.Active = true;
            Level.Words = isFull ? "MAX" : $"Lv {one.level}";
            Level.Color = isFull ? FullLevel : Color.White;
        }
    }

    /// <summary>Somebody of this kind.</summary>
    /// <param name="id">0 for nobody</param>
    /// <param name="isMissing">wanted, and not there</param>
    public void Show(int id, bool isMissing = false)
    {
        face.Active = id > 0;
        foot.Active = Level.Node.Active = false;
        veil.Active = isMissing;
        if (id > 0)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(id);
            Cover.Picture = Game.Layouts.PictureOf(KZ_Define.ParseElement((int)design.element1, design.spCard));
            icon.SetIcon(id);
        }
    }
}
