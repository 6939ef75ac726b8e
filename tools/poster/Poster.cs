/*
 * Holds what a poster shows and draws it, either as a card or as a banner, which is settled in the
 * constructor. The Card exists in both cases, because it chooses the character whose figure Draw
 * fetches; the Banner is built on it. The window's preview and Save share Draw and differ only in
 * scale, so an arrangement made in the window applies to the saved file.
 */
using Lanterns.Content;
using Lanterns.Content.Painting;
using Lanterns.Content.Posters;

namespace Lanterns.Posters;

/// <summary>A card or a banner: its contents and how they are arranged.</summary>
internal sealed class Poster
{
    private readonly MasterData data;

    public Poster(MasterData data, bool isBanner)
    {
        (this.data, IsBanner, Card) = (data, isBanner, new(data));
        Banner = new(Card);
    }

    public bool IsBanner { get; }

    public load Card { get; }

    public mouseclick2banner Banner { get; }

    public Arrangement Arrangement { get; } = new();

    public float Width => IsBanner ? CampaignBanner.Width : DataCard.Width;

    public float Height => IsBanner ? CampaignBanner.Height : DataCard.Height;

    public bool IsEnglish => IsBanner ? Banner.isen : Card.en;

    private string FileName => IsBanner ? "banner" : $"data_no{Card.tid:D4}";

    /// <summary>Shows another character.</summary>
    public void Show(string id)
    {
        // The card must change first, as the banner is refreshed from it afterwards.
        Card.showall(id);
        Refresh();
    }

    public void ToggleLanguage()
    {
        // Card and banner each keep a language of their own, and only the one on show is switched.
        // Its contents are then loaded again; for a banner that goes through Refresh, which also
        // calls changeno.
        if (IsBanner)
        {
            Banner.isen = !Banner.isen;
            Refresh();
        }
        else
        {
            Card.en = !Card.en;
            Card.showall($"{Card.tid}");
        }
    }

    /// <summary>Switches the banner to the other fruit.</summary>
    public void Refresh()
    {
        // A card has nothing to refresh, so callers needn't check.
        if (IsBanner)
        {
            Banner.changeno();
        }
    }

    /// <param name="scale">pixels per unit</param>
    public SKImage Draw(float scale)
    {
        // Looked up before painting starts, so an unknown character ends in a PosterException and
        // no picture is begun.
        Content.Figures.Figure who = data.Picture(Card.PictureID, Card.Picture);
        return Picture.Draw(
            Width, Height,
            p =>
            {
                if (IsBanner)
                {
                    p.Banner(Banner.Shown, who, Arrangement);
                }
                else
                {
                    p.Card(Card.Shown!, who, Arrangement);
                }
            },
            scale, IsEnglish ? Language.English : Language.TraditionalChinese);
    }

    /// <returns>the path of the file</returns>
    public string Save(string folder)
    {
        // Card 12 in English becomes data_no0012_en.png. A banner's name depends on its language
        // alone, not on the character.
        string file = FileName + (IsEnglish ? "_en.png" : ".png");
        using SKImage picture = Draw(1);
        using SKData png = picture.Encode(SKEncodedImageFormat.Png, 100);
        try
        {
            new Platform.Folder(folder).Write(file, png.AsSpan());
            return Path.GetFullPath(Path.Combine(folder, file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new PosterException($"{file} can't be written: {error.Message} Say --out DIR for another folder.");
        }
    }
}
