namespace Lanterns.App;

/// <summary>The name of an enemy's skill, so that the player knows what has hit the party.</summary>
public sealed class SkillName : Component, IReadable
{
    private const float Seconds = 1.6f, Opens = 0.15f, Fades = 0.3f;

    [Child("Tag/Text")] private readonly Text text = null!;
    [Child("Tag")] private readonly Sprite tag = null!;

    private Patch seen;
    private float shown;

    public bool isActive => Node.Active;

    /// <summary>Half of its width and height, in metres.</summary>
    public Vector2 Half => new Vector2(text.Extent.X + 60, tag.Size.Y) / 2 * tag.Node.Scale.X;

    public void Write(int skill)
    {
        text.Id = ST.SUPER_SKILL_NAME + skill;
        shown = 0;
        OnFrame();
    }

    internal void Stand(Vector3 place, in Patch seen) => (Node.WorldPosition, this.seen) = (place, seen);

    Patch IReadable.SeenIn(float seconds) => shown + seconds > Seconds - (Fades / 2) ? default : seen;

    protected override void OnFrame()
    {
        shown += Delta;
        float alpha = Math.Clamp((Seconds - shown) / Fades, 0, 1);
        Node.Scale = new(1, Math.Clamp(shown / Opens, 0.1f, 1), 1);
        (tag.Color, text.Color) = (tag.Color with { A = alpha }, text.Color with { A = alpha });
        Node.Active = shown < Seconds;
    }
}
