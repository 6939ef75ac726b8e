namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Home => new(nameof(Home));

    public static HomeTarget Internet => new(nameof(Internet));

    public static HomeTarget Volume => new(nameof(Volume));
}
