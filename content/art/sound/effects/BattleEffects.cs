namespace Lanterns.Content.Sound;

/// <summary>Blows, spells and states. Hits start softly and are short, because ten may happen in a second.</summary>
internal static class BattleEffects
{
    public static readonly Effect[] All =
    [
        new("Hit", -21, .06, s => s
            .Slide(240, 90, .09, loud: .45).Slide(760, 300, .055, loud: .6).Rush(2100, 800, .075, peak: .06, loud: .9)
            .Play("HandDrum", "x", loud: .35)),
        new("HitFire", -18, .12, s => s
            .Slide(210, 75, .16, loud: .7).Rush(700, 2400, .3, peak: .12, loud: .7)
            .Crackle(18, .32, 2600, at: .03, loud: .5)),
        new("HitWater", -18, .15, s => s
            .Slide(300, 110, .12, loud: .6).Rush(3400, 800, .26, peak: .08, loud: .6)
            .Bubbles(9, .3, 520, at: .05, loud: .55)),
        new("HitWood", -18, .1, s => s
            .Play("Clock", "o", loud: .9).Slide(330, 130, .12, loud: .6)
            .Rush(2200, 4200, .16, at: .02, peak: .3, loud: .35).Crackle(8, .16, 1500, at: .03, loud: .5)),
        new("HitLight", -18, .25, s => s
            .Play("Bell", "d6+a5", hold: .12, loud: .8).Slide(400, 150, .1, loud: .5)
            .Rush(6000, 2500, .2, peak: .05, loud: .3)),
        new("HitDark", -19, .25, s => s
            .Slide(150, 46, .34, loud: .45).Slide(520, 190, .12, loud: .5).Rush(400, 1500, .2, peak: .8, loud: .9)
            .Play("Choir", "d3+a3", at: .02, hold: .12, loud: .6)),
        new("HitStrong", -16, .14, s => s
            .Slide(300, 60, .24, loud: .7).Slide(900, 340, .07, loud: .6).Rush(2600, 500, .18, peak: .04, loud: .9).Play("BigDrum", "x", loud: .8)
            .Play("Bell", "a5+e6", at: .02, hold: .15, loud: .4)),
        // Breaking glass.
        new("BarrierBreaks", -18, .3, s => s
            .Slide(900, 320, .07, loud: .5).Crackle(22, .3, 5200, loud: .6)
            .Play("Bell", "b5+f6 a5 e5", step: .05, hold: .25, loud: .5).Sparks(10, .5, at: .05, loud: .3)),

        // A boss announces its targets, gathers strength, and strikes: each element has its own blow.
        new("Omen", -19, .4, s => s
            .Play("BigDrum", "o o", step: .22, loud: .65).Play("HandDrum", "x x", step: .22, loud: .4)
            .Play("Reed", "d3+a3+d4", at: .22, hold: .5, loud: .75).Slide(210, 390, .5, at: .1, loud: .25)),
        new("MasterGathers", -17, .3, s => s
            .Rush(200, 3000, .55, peak: .95, loud: .8).Slide(60, 240, .52, loud: .5)
            .Play("Strings", "d3 e3 f3 a3", step: .12, hold: .14, loud: .5)),
        new("GreatFire", -15, .4, s => s
            .Slide(160, 44, .5, loud: .6).Slide(620, 210, .16, loud: .6).Play("BigDrum", "x", loud: .8).Rush(500, 2600, .8, peak: .15, loud: 1)
            .Crackle(40, .9, 1900, at: .05, loud: .6)),
        new("GreatWater", -15, .5, s => s
            .Slide(140, 40, .6, loud: .9).Play("BigDrum", "o", loud: .8).Rush(4200, 350, 1, peak: .1, loud: 1)
            .Bubbles(22, .9, 380, at: .15, loud: .5)),
        new("GreatWood", -15, .4, s => s
            .Slide(130, 44, .5, loud: .4).Slide(620, 220, .14, loud: .6).Play("BigDrum", "x o", step: .12, loud: .6).Play("Clock", "o o o", step: .07, loud: .8)
            .Crackle(24, .6, 1000, at: .04, loud: .7).Rush(900, 260, .6, peak: .08, loud: .6)),
        new("GreatLight", -15, .5, s => s
            .Slide(200, 50, .45, loud: .8).Play("Cymbal", "x", loud: .6).Play("Bell", "d5+a5+d6+f6", hold: 1, loud: .9)
            .Rush(6500, 1800, .6, peak: .05, loud: .5).Sparks(20, 1, at: .1, loud: .4)),
        new("GreatDark", -15, .55, s => s
            .Slide(120, 40, .8, loud: .4).Slide(640, 220, .25, loud: .6).Play("BigDrum", "o", loud: .55)
            .Play("Choir", "d3+a3+d4+a4", hold: .9, loud: 1).Rush(400, 1600, .7, peak: .3, loud: .8)),

        new("Miss", -25, .08, s => s.Rush(900, 3200, .2, peak: .5, loud: .5)),
        // Overkill: ice bursts into stars.
        new("Mic_Ice01", -16, .35, s => s
            .Slide(240, 60, .22, loud: .8).Crackle(26, .35, 4600, loud: .6).Play("Bell", "b5+e6", hold: .5, loud: .6)
            .Sparks(18, .7, at: .06, loud: .4)),

        // Healing; also used for counting characters and items after a quest.
        new("se098", -23, .2, s => s
            .Play("Harp", "d5 f5 a5", step: .045, hold: .08, loud: .5).Rush(1400, 3200, .25, peak: .5, loud: .08)),
        new("Revive", -18, .4, s => s
            .Play("Choir", "d4+a4+d5", hold: .9, loud: .5)
            .Play("MusicBox", Sketch.Lanterns + " a5 d6", at: .1, step: .1, hold: .6, loud: .6)),
        new("BuffUp", -21, .2, s => s
            .Play("Lute", "d4 a4 d5 a5", step: .055, hold: .2, loud: .6).Rush(500, 2400, .3, peak: .7, loud: .2)),
        new("BuffDown", -21, .2, s => s
            .Play("Lute", "a4 e4 b3 e3", step: .065, hold: .2, loud: .6).Rush(1500, 350, .32, peak: .2, loud: .2)),
        new("se_guard01", -20, .3, s => s
            .Play("Bell", "e5+b5", at: .02, hold: .35, loud: .6).Slide(120, 260, .3, loud: .3)
            .Rush(900, 3600, .25, peak: .7, loud: .2)),
        new("se_poison_dam", -21, .15, s => s.Bubbles(8, .34, 240, loud: .7).Slide(160, 90, .2, loud: .5)),
        new("SFX_010_bleed", -21, .1, s => s
            .Rush(3600, 1300, .1, peak: .15, loud: .6).Slide(420, 190, .07, at: .07, loud: .5)
            .Slide(360, 170, .07, at: .17, loud: .35)),
        // A beaten creature disappears in smoke.
        new("Vanish", -21, .3, s => s
            .Rush(1400, 350, .5, peak: .12, loud: .5).Bubbles(5, .25, 420, at: .04, loud: .3)
            .Play("MusicBox", "b5 f5 d5", at: .05, step: .09, hold: .3, loud: .3)),

        new("CutIn", -17, .25, s => s
            .Rush(400, 4200, .34, peak: .85, loud: .8).Play("BigDrum", "x", at: .3)
            .Play("Reed", "d4+a4+d5", at: .3, hold: .28, loud: .7)),
        new("Super1", -15, .35, s => s
            .Rush(300, 3600, .5, peak: .9, loud: .7).Play("BigDrum", "o", at: .46)
            .Play("Strings", "d3+a3+d4+f4", at: .46, hold: .6, loud: .9)
            .Play("Bell", "d5+a5", at: .46, hold: .8, loud: .6).Play("Cymbal", "x", at: .46, loud: .35)),
        new("BossWarning", -16, .35, s => s
            .Play("Reed", "b3+f4 b3+f4 b3+f4", step: .55, hold: .34, loud: .9)
            .Play("BigDrum", "o o o", step: .55, loud: .9)),
        // Played three times before an airship battle.
        new("Se_bakapon06", -18, .25, s => s
            .Play("Reed", "e4+b4", hold: .16, loud: .8).Play("Reed", "b4+e5", at: .17, hold: .17, loud: .8)
            .Play("Bell", "b4", hold: .2, loud: .5)),
        new("Damage_cannon", -16, .25, s => s
            .Slide(190, 45, .36, loud: .6).Slide(680, 240, .14, loud: .6).Rush(1500, 350, .3, peak: .04, loud: 1)
            .Crackle(10, .3, 1300, at: .05, loud: .5)),
        // Seven of these overlap when a ship goes down.
        new("ATK_014", -21, .3, s => s
            .Slide(130, 38, .5, loud: .55).Slide(540, 200, .16, loud: .55).Rush(1100, 280, .55, peak: .05, loud: 1)
            .Crackle(12, .4, 900, at: .05, loud: .4)),

        // There is no music after a lost battle. The four notes of the theme go down, with a little hope at the end.
        new("Fail", -19, .45, s => s
            .Play("Flute", "f5 e5 d5", step: .42, hold: .44, loud: .55)
            .Play("Flute", "a4", at: 1.26, hold: 1.5, loud: .5)
            .Play("Harp", "b3 f4 b4 d5", at: .02, step: .1, hold: 1, loud: .5)
            .Play("Harp", "e3 b3 d4 b4", at: .84, step: .1, hold: 1, loud: .45)
            .Play("Harp", "d3 a3 d4 f4 a4", at: 1.68, step: .14, hold: 1.5, loud: .4)),
    ];
}
