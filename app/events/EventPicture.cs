namespace Lanterns.App;

/// <summary>An event's picture, which exists for each language, since there are words on it.</summary>
public sealed class EventPicture : Component
{
    /// <summary>The file, if the layout names it.</summary>
    public string File { get; set; } = "";

    /// <summary>Shows a picture; none for an empty name.</summary>
    public void Show(string file)
    {
        TextureQuad quad = Get<TextureQuad>()!;
        quad.Texture = file.Length == 0 ? null : Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/{file}");
        quad.Enabled = quad.Texture != null;
    }

    protected override void OnCreated()
    {
        if (File.Length > 0)
        {
            Show(File);
        }
    }
}
