namespace Lanterns.Content.Sound;

/// <summary>Rewards: coins, boxes, growth. Better ones play more notes of the theme.</summary>
internal static class RewardEffects
{
    public static readonly Effect[] All =
    [
        // These two sound together, up to six times in a quarter of a second: a coin, and the purse that catches it.
        new("coindrop", -26, .05, s => s.Play("Coin", "b5 e6", step: .045, hold: .03, loud: .6)),
        new("se_cashier", -28, .06, s => s
            .Play("Clock", "o", loud: .5).Crackle(7, .12, 3400, at: .02, loud: .35)
            .Play("Coin", "e5+b5", at: .12, hold: .12, loud: .5)),
        // A doll hops out and rolls, each hop shorter than the last.
        new("eggdrop", -22, .1, s => s
            .Play("Marimba", "a4", hold: .08).Play("Marimba", "d5", at: .17, hold: .08, loud: .6)
            .Play("Marimba", "d5", at: .28, hold: .06, loud: .5).Play("Marimba", "d5", at: .35, hold: .06, loud: .4)),
        new("se_open_box", -21, .18, s => s
            .Play("Clock", "o", loud: .7).Rush(500, 1900, .16, at: .03, loud: .35)
            .Play("Harp", "d5 f5 a5", at: .08, step: .045, hold: .4, loud: .6)),
        new("Gacha_stone04", -22, .2, s => s
            .Play("Bell", "e6", hold: .08, loud: .5).Crackle(6, .07, 3600, loud: .4).Play("Clock", "i", loud: .4)),

        new("HeartItem", -21, .2, s => s
            .Play("Flute", "f5 a5", step: .15, hold: .17, loud: .5).Play("HandDrum", "o o", step: .15, loud: .4)),
        new("HeartItem2", -21, .2, s => s
            .Play("Flute", "a5 d6", step: .15, hold: .17, loud: .5).Play("HandDrum", "o o", step: .15, loud: .4)),

        // The glow when a character is fed, evolved or taught.
        new("light", -20, .4, s => s
            .Rush(500, 5200, 1.1, peak: .7, loud: .3)
            .Play("Harp", "d4 a4 d5 f5 a5 d6 f6 a6", step: .075, hold: .7, loud: .5).Sparks(14, .8, at: .45)),
        new("Comp_Normal", -19, .25, s => s
            .Play("Lute", "d5 f5 a5", step: .07, hold: .2).Play("MusicBox", "d6", at: .21, hold: .6, loud: .6)
            .Play("Marimba", "d4+a4+d5", at: .21)),
        new("Comp_Good", -17, .3, s => s
            .Play("Reed", Sketch.Lanterns, step: .11, hold: .12).Play("Bell", "f5+a5+d6", at: .46, hold: .9)
            .Play("Reed", "d5+f5+a5", at: .46, hold: .55, loud: .6).Play("HandDrum", "i i i i o", step: .115)
            .Sparks(16, .8, at: .5)),
        new("LevelUp", -19, .28, s => s
            .Play("MusicBox", Sketch.Lanterns + " a5", step: .07, hold: .4, loud: .65)
            .Play("Harp", "d4+a4+f5", at: .28, hold: .6).Sparks(8, .4, at: .35)),
        new("RankUp", -17, .35, s => s
            .Play("Reed", Sketch.Lanterns, step: .14, hold: .15)
            .Play("Flute", "f5 a5 b5 d6", step: .14, hold: .15, loud: .5).Play("Reed", "d5+f5+a5", at: .58, hold: .9)
            .Play("Bell", "d5+a5+d6", at: .58, hold: 1).Play("BigDrum", "o", at: .58)
            .Play("Cymbal", "x", at: .58, loud: .35).Sparks(20, 1.1, at: .65)),
        new("Evolve", -16, .4, s => s
            .Play("BigDrum", "o").Play("Bell", "d4+a4+f5+a5", hold: 1.2).Play("Choir", "d4+a4+d5", hold: .9, loud: .6)
            .Rush(5200, 900, .9, peak: .05, loud: .3).Sparks(26, 1.3, at: .08)),
    ];
}
