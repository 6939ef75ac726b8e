namespace Lanterns.App;

/// <summary>A player's line in the ranking of a feast. The best have a different background.</summary>
public sealed class RankLine : Component
{
    private const int RankOf = 1303310;

    private static readonly Color Brown = Color.Parse("8A6A58"), Amber = Color.Parse("A8661A");

    [Child("Sky", Optional = true)] private readonly Node? sky = null;
    [Child("BG", Optional = true)] private readonly Node? paper = null;
    [Child("Rank")] private readonly Text rank = null!;
    [Child("Crown")] private readonly Sprite crown = null!;
    [Child("Icon")] private readonly CharacterFace face = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("SkyName", Optional = true)] private readonly Text? skyName = null;
    [Child("Level")] private readonly Text level = null!;
    [Child("Point")] private readonly Text point = null!;

    /// <param name="crowns">how many places have a crown</param>
    public void Show(KZ_PointEventRank line, int crowns)
    {
        bool isBest = line.rank >= 1 && line.rank <= crowns;
        FeastTable.Crown(crown, line.point, line.rank, crowns);
        crown.Node.Scale = new(line.rank == 1 ? 1.4f : 1);
        rank.Node.Active = !isBest;
        rank.Words = FeastTable.PlaceOf(line.point, line.rank);
        face.Show(line.charID);
        name.Words = line.name;
        level.Words = string.Format(System.Globalization.CultureInfo.InvariantCulture, ST.s(RankOf), line.playerRank);
        point.Write($"{line.point:#,0}");
        if (sky == null)
        {
            return;
        }
        (sky.Active, paper!.Active, name.Node.Active, skyName!.Node.Active) = (isBest, !isBest, !isBest, isBest);
        skyName.Words = line.name;
        level.Color = isBest ? Color.Parse("F2D9F0") : Brown;
        point.Color = isBest ? Color.White : Amber;
    }
}
