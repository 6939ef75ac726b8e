namespace Lanterns.Content.Sound;

/// <summary>Sounds of the interface: wood, paper and strings. They are quiet, because they are heard all the time.</summary>
internal static class InterfaceEffects
{
    public static readonly Effect[] All =
    [
        new("Button", -25, .05, s => s.Play("Marimba", "d5", hold: .08, loud: .5).Play("Clock", "o", loud: .35)),
        new("ButtonMain", -23, .1, s => s
            .Play("Marimba", "d5 a5", step: .055, hold: .1).Play("Clock", "o", loud: .4)),
        new("Back", -25, .05, s => s
            .Play("Marimba", "a4 d4", step: .06, hold: .08, loud: .5).Rush(1800, 700, .12, loud: .12)),
        new("Tab", -26, .05, s => s.Play("Lute", "a4", hold: .1, loud: .5).Rush(900, 2600, .1, loud: .2)),
        new("Dialog", -25, .12, s => s
            .Rush(700, 2400, .16, loud: .25).Play("Harp", "a4 d5", at: .05, step: .07, hold: .3, loud: .5)),
        new("Toast", -25, .2, s => s.Play("MusicBox", "f5 a5", step: .09, hold: .2, loud: .45)),
        new("Error", -23, .05, s => s
            .Play("Lute", "e4+b3 e4+b3", step: .13, hold: .09, loud: .6).Play("HandDrum", "i i", step: .13, loud: .5)),

        // A match is lit and blown out.
        new("Match", -24, .08, s => s
            .Rush(2400, 5200, .16, peak: .7, loud: .4).Rush(900, 1700, .15, peak: .7, loud: .8).Crackle(16, .2, 5200, loud: .5).Rush(3000, 700, .35, at: .18, peak: .12, loud: .45)),
        new("MatchOut", -27, .05, s => s.Rush(1500, 500, .18, peak: .3, loud: .5)),

        // One tick for every step of a counter, up to twenty a second.
        new("se_Count_digit", -29, 0, s => s.Play("Clock", "x", loud: .4).Slide(988, 985, .03, loud: .2)),
        // The quill while a story text appears.
        new("KZ_se_Count_digit", -33, 0, s => s
            .Rush(2600, 1500, .035, peak: .2, loud: .4).Play("Clock", "o", loud: .1)),

        // A figure is lifted off the board, and put down again.
        new("se_pickup", -24, .1, s => s
            .Play("Lute", "d5 a5", step: .05, hold: .12, loud: .6).Rush(600, 2200, .14, loud: .2)),
        new("se_dropdown", -23, .08, s => s
            .Play("Marimba", "a4 d4", step: .045, hold: .1, loud: .6).Slide(190, 80, .14, at: .04, loud: .6)),

        new("Forge", -19, .25, s => s
            .Play("Bell", "a5+e6", hold: .15, loud: .6).Play("Clock", "x", loud: .8).Slide(220, 90, .12, loud: .5)
            .Crackle(14, .4, 4200, at: .02, loud: .25)),
        new("StampEffect", -19, .15, s => s
            .Slide(170, 62, .2, loud: .9).Rush(900, 400, .09, peak: .1, loud: .6)
            .Play("MusicBox", "d5 a5 d6", at: .09, step: .06, hold: .3, loud: .45)),
    ];
}
