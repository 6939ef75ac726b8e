namespace Lanterns.App;

/// <summary>The animation in which the furnace makes a weapon. It is longer for good ones.</summary>
public sealed class SmeltingFilm : Component
{
    private const float AroundName = 200, LeastRibbon = 530, Afterwards = 1;

    [Child] private readonly ClipPlayer clips = null!;
    [Child("Stage/F/Furnace")] private readonly FurnaceFace furnace = null!;
    [Child("Stage/F/Light")] private readonly Sprite light = null!;
    [Child("Stage/F/M{0}/Thing")] private readonly JX_SlotIconClass[] IconEffect = null!;
    [Child("Rays/Turning")] private readonly Sprite rays = null!;
    [Child("Rays/Glow")] private readonly Sprite glow = null!;
    [Child("New/Weapon")] private readonly TextureQuad picture = null!;
    [Child("Name/Ribbon")] private readonly Sprite ribbon = null!;
    [Child("Name/Text")] private readonly Text name = null!;
    [Child("Name/Star")] private readonly Sprite star = null!;
    [Child("Name/Grade")] private readonly Text gradeText = null!;

    /// <summary>Ends shortly after the weapon appears. The weapon stays visible.</summary>
    public IEnumerator Play(int heat, IReadOnlyList<int> meal, JX_WeaponData made)
    {
        int grade = made.weaponDefine?.grade ?? 1;
        var fire = FurnaceFire.For(grade);
        bool isFamed = grade >= FurnaceFire.Famed;
        Node.Active = true;
        for (int i = 0; i < IconEffect.Length; i++)
        {
            IconEffect[i].SetTicketIcon(meal[i]);
        }
        furnace.Eat();
        furnace.ReadPlate();
        furnace.Show(heat, $"{grade}");
        (light.Color, glow.Color) = (fire.Deep with { A = 0 }, fire.Middle with { A = 0.66f });
        (rays.Node.Active, rays.Color) = (grade >= FurnaceFire.Fine, fire.Middle with { A = 0.6f });
        picture.Texture = Game.Assets.Texture($"Weapon/Full{made.weaponDefine?.icon}");
        name.Words = ST.s(ST.WEAPON + made.ID);
        ribbon.Picture = Game.Layouts.PictureOf(isFamed ? "ribbon-red" : "ribbon");
        ribbon.Size = ribbon.Size with { X = Math.Max(LeastRibbon, name.Extent.X + AroundName) };
        star.Picture = Game.Layouts.PictureOf(JX_WeaponColorClass.StarOf(grade));
        gradeText.Write($"{grade}");
        string clip = isFamed ? "Famed" : grade >= FurnaceFire.Fine ? "Fine" : "Common";
        clips.Play(clip);
        yield return clips.Length(clip) + Afterwards;
    }
}
