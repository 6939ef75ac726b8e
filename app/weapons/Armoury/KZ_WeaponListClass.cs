namespace Lanterns.App;

/// <summary>The screen with all weapons.</summary>
public sealed class KZ_WeaponListClass : FeatureScreen<KZ_WeaponListClass>, IWindow
{
    [Child("WeaponMain")] private readonly JX_WeaponListClass WeaponMain = null!;

    public static string Layout => "WeaponListLayer";

    protected override Action? Back => KZ_MainButtonBarClass.ToWeaponMenu;

    protected override void Enter() => WeaponMain.Show(0, 0);

    protected override IEnumerator Leave()
    {
        WeaponMain.Leave();
        yield return new Func<bool>(WeaponMain.Get<UIFadeInOut>()!.IsMoveEnd);
    }
}
