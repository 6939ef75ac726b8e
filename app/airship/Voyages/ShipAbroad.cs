namespace Lanterns.App;

/// <summary>The player's ship on a voyage, in the dress of her element and rank, with those on deck who lead aboard.</summary>
public sealed class ShipAbroad : Component
{
    [Child("Behind")] private readonly TextureQuad behind = null!;
    [Child("Front")] private readonly TextureQuad front = null!;
    [Child("Who{0}")] private readonly FigureView[] who = null!;

    /// <summary>Who leads one of her posts, in their order; whoever leads the first party when nobody does.</summary>
    private static IEnumerable<KZ_CharData> Leaders
    {
        get
        {
            KZ_CharData[] posts = [.. Enumerable.Range(1, AirshipStrength.Posts).Select(AirshipStrength.FirstOf).OfType<KZ_CharData>()];
            KZ_GlobalData data = KZ_GlobalData.Instance;
            return posts.Length > 0 ? posts : data.partyData[0].charUID.Select(data.FindCharByUID).OfType<KZ_CharData>().Take(1);
        }
    }

    /// <param name="most">so many stand on deck</param>
    public void Show(int most)
    {
        string name = $"Airship/Ship/{OpenShip.Dress.Name}{OpenShip.Rank}";
        (behind.Texture, front.Texture) = (Game.Assets.Texture(name + "Behind"), Game.Assets.Texture(name + "Front"));
        foreach ((int i, KZ_CharData one) in Leaders.Take(Math.Min(most, who.Length)).Index())
        {
            who[i].Node.Active = true;
            who[i].Figure = Game.Assets.Figure(KZ_CharacterTable.Instance.BattleCharFile(one.ID));
            who[i].Play("Stand");
            // Who breathes in step looks like one machine.
            who[i].Time = Game.RandomForShow.Between(0, 2);
        }
    }

    /// <summary>What the first of them does: "Win", "GetHit".</summary>
    public void Play(string clip) => who[0].Play(clip);

    public void Tint(Color color) => behind.Color = front.Color = color;
}
