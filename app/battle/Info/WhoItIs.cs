namespace Lanterns.App;

/// <summary>A character's face, name and element, with their remaining life and skill points.</summary>
public sealed class WhoItIs : Component
{
    private const float FaceSize = 2.06f;

    [Child("Window/CharFace")] private readonly FaceStrip face = null!;
    [Child("Rim")] private readonly Sprite rim = null!;
    [Child("Element")] private readonly Sprite element = null!;
    [Child("DeadIcon")] private readonly Sprite deadIcon = null!;
    [Child("Name")] private readonly Text charName = null!;
    [Child("BasicParams/Type")] private readonly Sprite type = null!;
    [Child("BasicParams/SeriesText")] private readonly Text series = null!;
    [Child("BasicParams/Life")] private readonly LifeBar life = null!;
    [Child("BasicParams/TextHP")] private readonly Text textHP = null!;
    [Child("BasicParams/SP")] private readonly Node sp = null!;
    [Child("BasicParams/SP/TextSP")] private readonly Text textSP = null!;

    public void Show(KZ_BattleCharacterClass one)
    {
        bool isDead = one.HP < 1;
        face.Show(one.charDefine);
        face.Fit(FaceSize, new(0, -4));
        face.Picture.Color = Color.White.Fade(isDead ? 0.4f : 1);
        deadIcon.Node.Active = isDead;
        deadIcon.Picture = Game.Layouts.PictureOf(KZ_BattleButtonClass.SignOfFall(one));
        rim.Picture = Game.Layouts.PictureOf(ElementTone.SpriteOf("rim", one.element1));
        element.Picture = Game.Layouts.PictureOf(ElementSky.SignOf((int)one.element1));
        charName.Id = ST.CHAR_NAME + one.charID;
        type.Node.Active = one.type1 != KZ_UnitType.NONE;
        type.Picture = Game.Layouts.PictureOf($"Icon_Type{(int)one.type1}");
        series.Words = SeriesOf(one);
        life.SetHP(one.HP, one.MaxHP, one.barrier);
        life.Arrive();
        textHP.Write($"{Math.Max(0, one.HP)}/{one.MaxHP}");
        sp.Active = one.MaxSP > 0;
        textSP.Write($"{one.SP}/{one.MaxSP}");
    }

    private string SeriesOf(KZ_BattleCharacterClass one) =>
        ST.s(ST.RACE + one.race) + (one.race2 < 1 ? "" : (Game.Texts.Language == "en" ? " & " : "/") + ST.s(ST.RACE + one.race2));
}
