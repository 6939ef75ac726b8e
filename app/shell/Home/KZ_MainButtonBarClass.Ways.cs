namespace Lanterns.App;

/// <content>The names by which other screens know the ways.</content>
public sealed partial class KZ_MainButtonBarClass
{
    public static void ToHome() => To(HomeTarget.Home);
}
