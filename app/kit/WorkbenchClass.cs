namespace Lanterns.App;

/// <summary>A page with one of each control that layouts can have, to try them out.</summary>
public sealed class WorkbenchClass : Component
{
    [Child("Lantern")]
    private readonly ClipPlayer lantern = null!;

    [Child("Lantern/Sparks")]
    private readonly Particles sparks = null!;

    [Child("Card")]
    private readonly Button card = null!;

    [Child("Sheet/Volume")]
    private readonly Slider volume = null!;

    [Child("Sheet/Health")]
    private readonly Gauge health = null!;

    [Child("Sheet/Name")]
    private readonly TextField captain = null!;

    [Child("Sheet/Greeting")]
    private readonly Text greeting = null!;

    [Child("Sheet/List")]
    private readonly ListView list = null!;

    [Child("Music")]
    private readonly AudioSource music = null!;

    [Child("Photo")]
    private readonly TextureQuad photo = null!;

    [Child("Sailor")]
    private readonly FigureView sailor = null!;

    private int taps;

    protected override void OnCreated()
    {
        list.Show([.. Enumerable.Range(1, 200)], static (cell, number) => cell.Write("Count", number));
        list.Tapped = i => greeting.Words = $"{i + 1}";
        // Figures come with the download.
        sailor.Figure = Game.Assets.Figure("BattleChar/BattleChar0001Prefab");
        volume.Value = music.Volume;
        Greet();
    }

    private void Light()
    {
        lantern.Play("Light");
        sparks.Emit(24);
        sailor.Play("Win");
        taps++;
        Node.Parent!.Find<Tabs>("Tabs")!.ShowBadge(0, taps);
        photo.Texture = Game.Stage.Photograph(lantern.Node, 200, 250, 0.8f);
        health.Value = 1 - taps % 10 / 10f;
    }

    private void ChangeVolume() => music.Volume = volume.Value;

    private void Greet() => greeting.Words = captain.Words.Length == 0 ? "" : $"<color=#2FA093>{captain.Words}</color> ★";

    private void ReleaseCard() => Game.Tweens.Move(card.Node, new(330, 364, -2), 0.3f).With(Ease.SineOut);

    private void NextLanguage()
    {
        string[] languages = ["en", "tc", "jp", "sc"];
        Game.Texts.Language = languages[(Array.IndexOf(languages, Game.Texts.Language) + 1) % languages.Length];
    }
}
