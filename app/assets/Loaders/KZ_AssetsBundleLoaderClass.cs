namespace Lanterns.App;

/// <summary>Loads a character's pictures, or those of the character whose art they share, and other pictures by path.</summary>
public class KZ_AssetsBundleLoaderClass : Loader
{
    /// <summary>How many faces all loaders together load in a frame, so that a long list doesn't make the game stutter.</summary>
    public const int LOADING_COUNT = 10;

    private string? face;

    public Texture? texture { get; private set; }

    public SpriteCollection? Collection { get; private set; }

    private static KZ_CharacterTable Characters => KZ_CharacterTable.Instance;

    public void CharFull(int charId) => Image(Characters.CharFullFile(charId));

    public void CharCutInFace(int charId) => Image($"CutInNew/Cut-in_Monster{Characters.ResolveCutInAlias(charId):D4}");

    /// <summary>The name of the character's skill, written large in the player's language.</summary>
    public void CharCutInSkillName(int charId) => Image(
        $"CutIn{KZ_Define.GetLocalizationPath()}/Cut-in_Monster{Characters.ResolveCutInAlias(charId):D4}-skill");

    public void CharCutin(int charId)
    {
        Reset();
        Collection = Game.Assets.Sprites($"CutIn/CutIn{Characters.ResolveCutInAlias(charId):D4}SpriteCollection");
        Loaded = true;
    }

    public void CharBox(int charId)
    {
        Reset();
        face = $"CharBox/Box_Mon_{Characters.ResolveCharIconAlias(charId):D4}";
    }

    /// <param name="path">with or without an extension</param>
    public void Image(string path)
    {
        Reset();
        texture = Game.Assets.Texture(Path.ChangeExtension(path, null));
        Loaded = true;
    }

    public override void Reset()
    {
        base.Reset();
        (texture, Collection, face) = (null, null, null);
    }

    protected override void OnFrame()
    {
        if (face != null && Game.Own<Turns>().Take(Game.Clock.Frame))
        {
            texture = Game.Assets.Texture(face) ?? Game.Assets.Texture("CharBox/Box_0000");
            (Loaded, face) = (true, null);
        }
    }

    private sealed class Turns
    {
        private int frame, taken;

        public bool Take(int now)
        {
            taken = frame == now ? taken + 1 : 1;
            frame = now;
            return taken <= LOADING_COUNT;
        }
    }
}
