namespace Lanterns.App;

/// <summary>Shows an icon on its object's quad, as soon as the picture is loaded.</summary>
public class JX_SlotIconClass : Component
{
    private AssetsBundleObj? awaited;
    private bool resizes;

    /// <summary>The quad; if not set, that of its own object.</summary>
    public TextureQuad? IconRenderer
    {
        get => field ??= Get<TextureQuad>();
        set;
    }

    /// <summary>Icons of items, tickets and quests may change the quad's size to their own.</summary>
    public bool AutoResize { get; set; } = true;

    /// <param name="id">a character's number; 0 shows nothing</param>
    public void SetIcon(int id) => Show(id, static (icons, id) => icons.LoadIconResolvingAlias(id), false);

    public void SetItemIcon(int id) => Show(id, static (icons, id) => icons.LoadItemIcon(id), true);

    public void SetTicketIcon(int id) => Show(id, static (icons, id) => icons.LoadTicketIcon(id), true);

    public void SetQuestIcon(int id, bool resize = false) => Show(id, static (icons, id) => icons.LoadQuestIcon(id), resize);

    public void SetIcon(Texture? texture)
    {
        (awaited, resizes) = (null, false);
        Show(texture);
    }

    public void SetIcon(JX_SlotIconClass slot) => SetIcon(slot.GetIcon());

    public Texture? GetIcon() => IconRenderer?.Texture;

    public void SetColor(Color c) => IconRenderer?.Color = c;

    protected override void OnFrame()
    {
        if (awaited is { Loaded: true } icon)
        {
            awaited = null;
            Show(icon.texture);
        }
    }

    private void Show(int id, Func<KZ_AssetsBundleManageClass, int, AssetsBundleObj> find, bool resize)
    {
        // A reused cell must not show the icon that it waited for before.
        awaited = null;
        if (IconRenderer is not { } quad)
        {
            return;
        }
        quad.Enabled = false;
        if (id == 0)
        {
            return;
        }
        Node.Active = true;
        resizes = resize && AutoResize;
        awaited = find(KZ_AssetsBundleManageClass.instance, id);
        OnFrame();
    }

    private void Show(Texture? texture)
    {
        if (IconRenderer is not { } quad)
        {
            return;
        }
        quad.Enabled = texture != null;
        if (texture == null)
        {
            return;
        }
        (quad.Texture, quad.Node.Active) = (texture, true);
        if (resizes)
        {
            quad.Node.Scale = new(texture.Width, texture.Height, 1);
        }
    }
}
