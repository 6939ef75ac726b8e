namespace Lanterns.App;

/// <summary>The player's progress towards the rewards of the running feast.</summary>
internal static class FeastTable
{
    private static KZ_PointEventTableClass Table => KZ_PointEventTableClass.Instance;

    public static int Reached(int points) => Table.GiftList.Count(gift => gift.Condition <= points);

    /// <summary>The next reward; null if the player has them all.</summary>
    public static KZ_PointEventGift? Next(int points) => Table.GiftList.Find(gift => gift.Condition > 0 && gift.Condition > points);

    /// <summary>A place in the ranking as a text; "-" if there is none.</summary>
    public static string PlaceOf(int points, int place) => points < 1 || place < 1 ? "-" : $"{place:#,0}";

    /// <param name="places">how many places have a crown</param>
    public static void Crown(Sprite crown, int points, int place, int places)
    {
        bool isCrowned = points > 0 && place > 0 && place <= places;
        crown.Node.Active = isCrowned;
        crown.Picture = isCrowned ? Game.Current.Layouts.PictureOf($"ranking_crown{place}") : crown.Picture;
    }
}
