namespace Lanterns.Content.Sound;

/// <summary>Somebody new arrives in a lantern. Each rarity adds an instrument, more notes and more sparkle.</summary>
internal static class DrawEffects
{
    public static readonly Effect[] All =
    [
        new("LanternTouch", -21, .25, s => s
            .Rush(600, 2800, .22, peak: .6, loud: .4).Play("MusicBox", "a5", at: .1, hold: .3, loud: .5)),
        new("LanternOpen", -20, .25, s => s
            .Rush(2600, 700, .3, peak: .1, loud: .45).Play("Lute", "a4 d5", step: .06, hold: .3)),
        new("Gacha_N", -20, .25, s => s.Play("MusicBox", "a4 d5", step: .1, hold: .5)),
        new("Gacha_R", -19, .28, s => s
            .Play("MusicBox", "a4 d5 e5", step: .1, hold: .5).Play("Harp", "d4+a4", at: .2, hold: .6)),
        new("Gacha_SR", -18, .32, s => s
            .Play("MusicBox", Sketch.Lanterns, step: .1, hold: .6).Play("Harp", "d4+a4+d5", at: .3, hold: .8)
            .Play("Bell", "f5+a5", at: .3, hold: .6, loud: .5).Sparks(8, .5, at: .35)),
        new("Gacha_SSR", -17, .38, s => s
            .Play("MusicBox", Sketch.Lanterns, step: .11, hold: .6).Play("Flute", "a5", at: .44, hold: .9, loud: .6)
            .Play("Harp", "d4 a4 d5 f5 a5", at: .44, step: .05, hold: 1.1)
            .Play("Bell", "f5+a5+d6", at: .44, hold: 1, loud: .6).Play("HandDrum", "o", at: .44)
            .Play("Cymbal", "x", at: .44, loud: .25).Sparks(18, 1, at: .5)),
        // The highest rarity; also used for the list of rewards after a quest.
        new("Gacha_UR", -16, .42, s => s
            .Play("MusicBox", Sketch.Lanterns + " a5 b5", step: .09, hold: .6).Rush(400, 5200, .56, peak: .9, loud: .35)
            .Play("Choir", "d4+a4+d5+f5", at: .54, hold: 1.5, loud: .7).Play("Bell", "d5+f5+a5+d6", at: .54, hold: 1.6)
            .Play("Strings", "d3+a3+d4", at: .54, hold: 1.4).Play("BigDrum", "o", at: .54)
            .Play("Cymbal", "x", at: .54, loud: .4).Play("Harp", "d5 f5 a5 d6 f6 a6", at: .6, step: .07, hold: 1)
            .Sparks(30, 1.8, at: .6)),
    ];
}
