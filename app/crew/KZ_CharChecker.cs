namespace Lanterns.App;

/// <summary>
/// For artists: shows all characters, with their pictures and the clips of their figures.
/// <c>./play --layout Workbench/Characters</c>
/// </summary>
public sealed class KZ_CharChecker : Component
{
    private const float SecondsEach = 2;

    [Child("CharBox")] private readonly TextureQuad CharBox = null!;
    [Child("CharFull")] private readonly TextureQuad CharFull = null!;
    [Child("CutIn")] private readonly TextureQuad CutIn = null!;
    [Child("BattleChar")] private readonly FigureView battleChar = null!;
    [Child("CharID")] private readonly Text CharID = null!;
    [Child("AniID")] private readonly Text AniID = null!;

    private int CurCharID = 1, curAni;

    private static KZ_CharacterTable Characters => KZ_CharacterTable.Instance;

    public void Up() => Step(1);

    public void Down() => Step(-1);

    protected override void OnStart()
    {
        ChangeChar(CurCharID);
        StartTask(changeAni());
    }

    /// <summary>Goes through the table, as there are gaps between the numbers.</summary>
    private void Step(int by)
    {
        int place = Characters.characterTable.IndexOfKey(CurCharID) + by, count = Characters.characterTable.Count;
        CurCharID = Characters.characterTable.GetKeyAtIndex((place + count) % count);
        ChangeChar(CurCharID);
    }

    private void ChangeChar(int id)
    {
        KZ_CharacterDefine design = Characters.GetCharDefine(id);
        CharID.Words = $"{id} {ST.s(ST.CHAR_NAME + id)}";
        Show(CharBox, $"CharBox/Box_Mon_{Characters.ResolveCharIconAlias(design):D4}");
        Show(CharFull, Characters.CharFullFile(id));
        Show(CutIn, $"CutInNew/Cut-in_Monster{Characters.ResolveCutInAlias(design):D4}");
        battleChar.Figure = Game.Assets.Figure(Characters.BattleCharFile(id));
        Game.Assets.ReleaseUnused();
        curAni = 0;
        Play();
    }

    private void Show(TextureQuad quad, string path)
    {
        quad.Texture = Game.Assets.Texture(path);
        quad.Size = quad.Texture is { } texture ? new(texture.Width, texture.Height) : default;
    }

    private IEnumerator changeAni()
    {
        while (true)
        {
            yield return SecondsEach;
            curAni++;
            Play();
        }
    }

    private void Play()
    {
        IReadOnlyList<string> clips = battleChar.Names;
        AniID.Words = clips.Count > 0 ? clips[curAni % clips.Count] : "";
        battleChar.Play(AniID.Words);
    }
}
