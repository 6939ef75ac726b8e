namespace Lanterns.App;

/// <summary>Explains a character's type, such as healer.</summary>
public sealed class TypeWindow : Component
{
    private const int Names = 105, Descriptions = 111;

    [Child("TypeIcon")] private readonly Sprite TypeIcon = null!;
    [Child("TypeName")] private readonly Text TypeName = null!;
    [Child("TypeDes")] private readonly Text TypeDes = null!;

    public static string NameOf(KZ_UnitType type) => ST.sys(Names + (int)type);

    public void Fill(KZ_UnitType type)
    {
        TypeIcon.Picture = Game.Layouts.PictureOf($"Icon_Type{(int)type}");
        TypeName.Words = NameOf(type);
        TypeDes.Words = ST.sys(Descriptions + (int)type);
    }
}
