namespace Lanterns.App;

/// <summary>Where the resource server has its files.</summary>
internal static class PatchAddress
{
    /// <param name="name">"BGM/Wind Element.kzb"</param>
    public static string Of(string name) =>
        $"{KZ_GlobalData.Instance.patchPath}/{string.Join('/', name.Split('/').Select(Uri.EscapeDataString))}?t={Fresh()}";

    /// <summary>Keeps caches on the way from handing out an older file.</summary>
    private static string Fresh() => Guid.NewGuid().ToString("N");
}
