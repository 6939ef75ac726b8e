namespace Lanterns.App;

/// <summary>An event's picture. There are words on it, so each language has its own.</summary>
public sealed class EventPicture : Component
{
    /// <summary>Its file, for layouts that know it.</summary>
    public string File { get; set; } = "";

    /// <summary>Shows the one that the event's file names; none for an empty name.</summary>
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
