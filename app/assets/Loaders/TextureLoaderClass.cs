namespace Lanterns.App;

/// <summary>The same loader, under the name that most screens use.</summary>
public sealed class TextureLoaderClass : KZ_AssetsBundleLoaderClass;
