namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget CharList => new(nameof(CharList));

    public static HomeTarget CharSell => new(nameof(CharSell));

    public static HomeTarget CharOmake => new(nameof(CharOmake));

    public static HomeTarget CharOmakeStory => new(nameof(CharOmakeStory));
}
