namespace Lanterns.App;

/// <summary>
/// Aidan, who shows new captains their ship: he is aboard, whomever they chose. Mostly his face beside his words is enough; he
/// comes in person to say hello and goodbye.
/// </summary>
public sealed class TutorialGuide : Component
{
    /// <summary>As he was on the first evening.</summary>
    private const int First = 1;

    [Child("Figure/Picture")] private readonly TextureQuad picture = null!;
    [Child("Figure/Mouth")] private readonly Node mouth = null!;
    [Child] private readonly ClipPlayer clips = null!;

    /// <summary>What has become of him.</summary>
    public static int Self
    {
        get
        {
            int family = KZ_CharacterTable.Instance.GetCharDefine(First).syncGroup;
            return KZ_GlobalData.Instance.FindCharAllBySynGroup(family).FirstOrDefault()?.ID ?? First;
        }
    }

    /// <summary>Where his words come from, once he stands there.</summary>
    public Node Mouth => mouth;

    public void Come()
    {
        if (!Node.Active || clips.Playing == "Go")
        {
            picture.Texture = PictureOf(Self) ?? PictureOf(First);
            Node.Active = true;
            KZ_MainInfoClass.instance?.ComeForward(Self);
            clips.Play("Come");
        }
    }

    public void Leave()
    {
        if (Node.Active && clips.Playing != "Go")
        {
            clips.Play("Go");
        }
    }

    protected override void OnFrame()
    {
        if (clips.Playing == null && !mouth.Active)
        {
            Node.Active = false;
            KZ_MainInfoClass.instance?.ComeForward(0);
        }
    }

    private Texture? PictureOf(int id) =>
        Game.Assets.Texture(KZ_CharacterTable.Instance.CharFullFile(id));
}
