namespace Lanterns.App;

/// <summary>A character's face in the frame of their element.</summary>
public sealed class CharacterFace : Component
{
    /// <summary>The colour for the highest level: a red that is also readable on red cells.</summary>
    public static readonly Color FullLevel = Color.Parse("FF8A78");

    [Child("Face")] private readonly Node face = null!;
    [Child("Face/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Face/Element")] private readonly Sprite Cover = null!;
    [Child("Face/Foot")] private readonly Node foot = null!;
    [Child("Face/Level")] private readonly Text Level = null!;
    [Child("Face/Veil")] private readonly Node veil = null!;

    /// <summary>The frame round a character's face, which shows their element.</summary>
    public static Picture? FrameOf(KZ_CharacterDefine design) =>
        Game.Current.Layouts.PictureOf(KZ_Define.ParseElement((int)design.element1, design.spCard));

    /// <summary>The star that stands for a character's rarity.</summary>
    public static Picture? StarOf(int rare) => Game.Current.Layouts.PictureOf(
        "Filter_icon_star" + rare switch { <= 2 => "01", 3 => "02", 4 => "03", _ => "04" });

    /// <summary>Shows a member of the crew with their level; null for an empty place.</summary>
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

    /// <summary>Shows a character without a level.</summary>
    /// <param name="id">0 for an empty place</param>
    /// <param name="isMissing">needed, but not in the crew: the face is veiled</param>
    public void Show(int id, bool isMissing = false)
    {
        face.Active = id > 0;
        foot.Active = Level.Node.Active = false;
        veil.Active = isMissing;
        if (id > 0)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(id);
            Cover.Picture = FrameOf(design);
            icon.SetIcon(id);
        }
    }
}
