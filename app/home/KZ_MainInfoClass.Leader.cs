namespace Lanterns.App;

/// <content>The leader's picture, and where it stands.</content>
public sealed partial class KZ_MainInfoClass
{
    /// <summary>The room between the top bar and the railing. A lower screen has less of it, and a smaller figure.</summary>
    private const float FullHeight = 820, Railing = 672, LowestRailing = 592, TopBar = 232;

    /// <summary>How much larger the figure may get in a high window before the shortcuts cover it.</summary>
    private const float Largest = 1.15f;

    /// <summary>The two usual heights of a picture.</summary>
    private const int Large = 1024, Usual = 512;

    [Child("CharFull")] private readonly Node DummyMonster = null!;
    [Child("CharFullShadow")] private readonly Node DummyShadow = null!;
    [Child("CharFull/CharFull")] private readonly TextureQuad picture = null!;
    [Child] private readonly TextureLoaderClass loader = null!;

    private Vector3 fullSize;
    private int roomHigh, shownID;

    /// <summary>Whoever comes to the front, such as the guide, isn't on deck meanwhile.</summary>
    /// <param name="id">0: they are back</param>
    public void ComeForward(int id)
    {
        bool isThere = Leader?.ID != id;
        if (isThere && !picture.Enabled)
        {
            picture.Get<UIEffectColor>()!.StartAlpha(0.3f, 0, 1);
        }
        picture.Enabled = shadow.Active = isThere;
    }

    /// <summary>Fits the figure again after the window was resized. By the end of a frame the deck has found its new place.</summary>
    protected override void OnLateFrame()
    {
        float high = Math.Max(Platform.Screen.UsualHeight, ScreenCmd.HightUI());
        DummyBG.Node.Y += (high - DummyBG.Size.Y) / 2;
        DummyBG.Size = new(Math.Max(Platform.Screen.UnitsWide, Game.Screen.Width / Game.Screen.Scale), high);
        if (DummyMonster.Active && roomHigh != ScreenCmd.HightUI())
        {
            Place();
        }
    }

    private static float Fit()
    {
        float high = ScreenCmd.HightUI();
        float railing = Math.Min(Railing, LowestRailing + (high - Platform.Screen.LowestHeight) * 0.17f);
        float more = Math.Max(0, high - Platform.Screen.UsualHeight) / FullHeight;
        return Math.Min(Math.Min(1 + more, Largest), (high - railing - TopBar) / FullHeight);
    }

    private IEnumerator LoadBGnChar(int ID)
    {
        DummyMonster.Active = DummyShadow.Active = false;
        if (ID == 0)
        {
            yield break;
        }
        (fullSize, shownID) = (fullSize == default ? DummyMonster.Scale : fullSize, ID);
        loader.CharFull(ID);
        while (!loader.Loaded)
        {
            yield return null;
        }
        Texture? texture = loader.texture;
        loader.Reset();
        if (texture == null)
        {
            yield break;
        }
        picture.Texture = texture;
        picture.Size = new(texture.Width, texture.Height);
        DummyMonster.Active = DummyShadow.Active = true;
        if (texture.Height == Large)
        {
            DummyShadow.Active = false;
            Floor.Y -= 200;
            picture.Pivot = new(0.5f);
        }
        Place();
        picture.Get<UIEffectColor>()!.StartAlpha(0.3f, 0, 1);
    }

    /// <summary>Pictures of the usual height stand on the deck. The table knows the place of all others.</summary>
    private void Place()
    {
        float floor = Floor.WorldPosition.Y, high = picture.Size.Y;
        (float standing, float lying) = high switch
        {
            Large => (-510, -420),
            Usual => (floor - 580, floor - 530),
            _ => (floor - 540, floor - 520),
        };
        roomHigh = ScreenCmd.HightUI();
        DummyMonster.Scale = high == Large ? new(1.7f, 1.7f, 1) : fullSize * Fit();
        int pictureID = KZ_CharacterTable.Instance.ResolveCharFullPicAlias(shownID);
        if (!KZ_CharacterFullPosTable.Instance.PosMTable.TryGetValue(pictureID, out KZ_CharPosDefine? place))
        {
            DummyMonster.Position = new(0, standing, DummyMonster.Position.Z);
            DummyShadow.Position = new(0, lying, DummyShadow.Position.Z);
            return;
        }
        DummyMonster.Scale = place.Scale;
        DummyMonster.Position = place.Pos with { Z = DummyMonster.Position.Z };
        DummyShadow.Position = place.PosShd with { Z = DummyShadow.Position.Z };
        if (KZ_CharacterFullPosTable.Instance.version > 0 && place.PosBG != Vector3.Zero)
        {
            Floor.Position = place.PosBG with { Z = Floor.Position.Z };
        }
        if (place.ScaleShd is { X: not 0, Y: not 0 })
        {
            DummyShadow.Scale = place.ScaleShd;
        }
    }
}
