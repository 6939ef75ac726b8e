namespace Lanterns.Content.Figures;

/// <summary>The three tones of an element's places: glow, middle, depth. Each place exists at two times of day.</summary>
public sealed record Air(SKColor Glow, SKColor Middle, SKColor Deep)
{
    private static readonly Air[][] Hours =
    [
        [Of("#FFE0B0", "#F79A5E", "#C4473F"), Of("#FFC79A", "#DE5F48", "#7A2B3C")],
        [Of("#D3F1FA", "#7CC4EE", "#3565B5"), Of("#BDE3F8", "#4A8AD6", "#233F80")],
        [Of("#F0F4C4", "#A5D083", "#3F8463"), Of("#E6F2B4", "#6FAE6C", "#2A5E4C")],
        [Of("#FFFBE6", "#FBDD86", "#E59A55"), Of("#FFF6D8", "#F8CB7C", "#D88A58")],
        [Of("#E6C9F0", "#8F74C8", "#372B66"), Of("#D8CBF4", "#7363BC", "#29235E")],
    ];

    public static Air For(Look look) => Hours[(int)look.Record.Element][look.Dice.Chance("dusk", .4f) ? 1 : 0];

    /// <summary>From the middle tone (0) to the depth (1).</summary>
    public SKColor At(float depth) => Middle.Mix(Deep, depth);

    private static Air Of(string glow, string middle, string deep) =>
        new(SKColor.Parse(glow), SKColor.Parse(middle), SKColor.Parse(deep));
}
