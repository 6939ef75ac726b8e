namespace Lanterns.App;

/// <summary>
/// The picture that announces a character's skill, with its name. It moves without tweens, as these are paused meanwhile.
/// </summary>
public sealed class KZ_CutIn : Component
{
    /// <summary>Seconds for sliding in, and then for the name to appear.</summary>
    private const float moveTime = 0.3f, NameTime = 0.15f;

    /// <summary>
    /// The scale of a picture alone and beside others, and how many units it drifts in a second. It is larger than the strip, to
    /// have room for that.
    /// </summary>
    private const float Alone = 1.05f, Shared = 1.12f, Drift = 16;

    private const float High = 270, Start = 1100, NameAt = -262;

    [Child("Window")] private readonly Mask window = null!;
    [Child("Window/Face")] private readonly TextureQuad face = null!;
    [Child("Seam")] private readonly Node seam = null!;
    [Child("Foot")] private readonly Sprite foot = null!;
    [Child("SkillName")] private readonly Text skillName = null!;

    private float curTime, wide = Screen.UnitsWide, faceOffsetX;

    public int charID { get; private set; }

    private bool IsAlone => wide == Screen.UnitsWide;

    public void Init(int charID)
    {
        this.charID = charID;
        faceOffsetX = KZ_CharacterTable.Instance.GetCharDefine(charID).cutInOffsetX * Screen.UnitsWide / 512;
        var loader = Node.GetOrAdd<KZ_AssetsBundleLoaderClass>();
        loader.CharCutInFace(charID);
        face.Texture = loader.texture;
        loader.Reset();
    }

    /// <param name="skillID">the skill to announce</param>
    /// <param name="since">how many seconds of the animation to skip</param>
    public void ShowMove(int skillID, float since = 0)
    {
        skillName.Id = ST.SUPER_SKILL_NAME + skillID;
        curTime = since;
        Node.Active = true;
        Move();
    }

    /// <summary>Fits it into its part of the strip.</summary>
    public void Fit(int place, int count)
    {
        wide = Screen.UnitsWide / count;
        Node.Position = new((wide * (place + 0.5f)) - (Screen.UnitsWide / 2), 0, -10 * place);
        window.Box = new(-wide / 2, -High / 2, wide / 2, High / 2);
        face.Size = new Vector2(Screen.UnitsWide, High) * (IsAlone ? Alone : Shared);
        seam.X = -wide / 2;
        foot.Size = new(wide - 10, foot.Size.Y);
        foot.Node.Active = !IsAlone;
        Fit(IsAlone ? 92 : count > 3 ? 30 : 46, IsAlone ? 520 : wide - 60);
        skillName.Node.Y = IsAlone ? -4 : 10 + ((skillName.Extent.Y - High) / 2);
        Move();
    }

    /// <summary>
    /// Fits the name. The letters get smaller if the longest word doesn't fit into a line, so that no word is broken.
    /// </summary>
    private void Fit(float size, float room)
    {
        int name = skillName.Id;
        (skillName.Size, skillName.Width) = (size, 0);
        float longest = 0;
        foreach (string word in skillName.Words.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Chinese and Japanese can be broken anywhere.
            if (char.IsAscii(word[0]))
            {
                skillName.Words = word;
                longest = Math.Max(longest, skillName.Extent.X);
            }
        }
        skillName.Id = name;
        skillName.Size = longest > room ? size * 0.97f * room / longest : size;
        skillName.Width = room;
    }

    protected override void OnFrame()
    {
        curTime += Delta;
        Move();
    }

    private void Move()
    {
        float left = Math.Max(0, 1 - (curTime / moveTime)), named = Math.Clamp((curTime - moveTime) / NameTime, 0, 1);
        window.Node.X = Start * left;
        face.Node.X = (IsAlone ? 0 : -faceOffsetX * Shared) - (Drift * (Math.Max(0, curTime - moveTime) - 0.5f));
        seam.Active = !IsAlone && Node.Z < 0 && left == 0;
        skillName.Node.Active = named > 0;
        skillName.Node.X = IsAlone ? NameAt - (60 * (1 - Ease.SineOut.Of(named))) : -10;
        skillName.Color = skillName.Color with { A = named };
    }
}
