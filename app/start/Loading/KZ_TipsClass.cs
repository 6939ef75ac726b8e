/*
 * Fills the loading screen with two tasks that OnStart begins side by side: one shows random tips,
 * the other chooses a character, fetches its picture if it is missing and puts it in place.
 * Neither waits for the other, so a slow download doesn't hold up the tips. When the picture task
 * ends, download and Data.tipsWait both fall, even if no picture could be shown. With showChar
 * false only the tips run.
 */
namespace Lanterns.App;

/// <summary>Shows a tip and a character while the game loads.</summary>
public sealed class KZ_TipsClass : Component
{
    private const int FirstTip = 951, LastTip = 966, Usual = 7;
    private const float TipSeconds = 5;

    /// <summary>Seconds before a tip appears: nobody could read it in less.</summary>
    private const float WorthATip = 0.8f;

    /// <summary>Characters whose pictures are on every device.</summary>
    private static readonly int[] Companions = [3, 7, 11];

    [Child("CharFull")] private readonly Node CharFull = null!;
    [Child("CharFull/CharFull")] private readonly TextureQuad MeshCharFull = null!;
    [Child("DesLayer")] private readonly Node DesLayer = null!;
    [Child("DesLayer/Text")] private readonly Text tip = null!;

    /// <summary>
    /// Read in OnCreated and again in OnStart; a later change has no effect.
    /// </summary>
    public bool showChar { get; set; } = true;

    public bool LoopTip { get; set; }

    /// <summary>The picture is still on its way; the scene waits for it.</summary>
    public bool download { get; private set; } = true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool HasTables => KZ_CharacterTable.Instance.loaded && KZ_CharacterFullPosTable.Instance.loaded;

    protected override void OnCreated()
    {
        // Other tables wait for the picture. That must not happen before the tables are loaded that the picture itself needs.
        Data.tipsWait = showChar && HasTables;
        DesLayer.Active = false;
    }

    protected override void OnStart()
    {
        StartTask(LoadDes());
        if (showChar)
        {
            StartTask(LoadChar());
        }
        else
        {
            download = false;
        }
    }

    /// <summary>
    /// Releases the waiting tables even if the screen goes before LoadChar has ended.
    /// </summary>
    protected override void OnDestroyed() => Data.tipsWait = false;

    private IEnumerator LoadDes()
    {
        yield return WorthATip;
        yield return new Func<bool>(static () => KZ_StringTable.Instance.loaded);
        DesLayer.Active = true;
        do
        {
            // The upper bound is exclusive, so the + 1 lets tip 966 appear: the draw is from 951
            // to 966.
            tip.Id = ST.SYSTEM + Game.RandomForShow.Whole(FirstTip, LastTip + 1);
            yield return TipSeconds;
        }
        while (LoopTip);
    }

    private IEnumerator LoadChar()
    {
        yield return 0.1f;
        yield return new Func<bool>(static () => HasTables);
        int charID = Choose();
        if (PictureOf(charID) == null)
        {
            KZ_GachaDownloadClass pictures = Node.GetOrAdd<KZ_GachaDownloadClass>();
            (pictures.LoadingBar, pictures.DisableErr) = (false, true);
            // The companions are requested too, so that the choice below has pictures to fall back
            // on if this character's doesn't arrive.
            yield return pictures.DownloadPatch([charID, .. Companions], cutIn: false, battle: false);
        }
        if (PictureOf(charID) == null)
        {
            charID = Companions[Game.RandomForShow.Whole(0, Companions.Length)];
        }
        Show(charID);
        download = Data.tipsWait = false;
    }

    /// <summary>
    /// Draws among the characters whose place has ShadowEnable, once the quest TUTORIAL_GACHA is
    /// clear. Before that, or when there is no such place, the answer is 7.
    /// </summary>
    private int Choose()
    {
        int[] placed = [.. KZ_CharacterFullPosTable.Instance.PosLTable.Values.Where(static place => place.ShadowEnable)
            .Select(static place => place.id)];
        return placed.Length > 0 && Data.CheckQuestClear(KZ_Define.TUTORIAL_GACHA)
            ? placed[Game.RandomForShow.Whole(0, placed.Length)]
            : Usual;
    }

    private void Show(int charID)
    {
        if (PictureOf(charID) is not { } picture)
        {
            return;
        }
        (MeshCharFull.Texture, MeshCharFull.Size) = (picture, new(picture.Width, picture.Height));
        MeshCharFull.Get<UIEffectColor>()?.FadeIn(0.2f);
        // The place is looked up under the alias, whereas the picture was found under charID.
        // Without an entry the node keeps its present place.
        int art = KZ_CharacterTable.Instance.ResolveCharFullPicAlias(charID);
        if (KZ_CharacterFullPosTable.Instance.PosLTable.TryGetValue(art, out KZ_CharPosDefine? place))
        {
            (CharFull.Position, CharFull.Scale) = (place.Pos, place.Scale);
        }
    }

    private Texture? PictureOf(int charID) =>
        Game.Assets.Texture(KZ_CharacterTable.Instance.CharFullFile(charID));
}
