namespace Lanterns.App;

/// <summary>The player's ship on a voyage, with some of its crew on deck.</summary>
public sealed class ShipAbroad : Component
{
    [Child("Behind")] private readonly TextureQuad behind = null!;
    [Child("Front")] private readonly TextureQuad front = null!;
    [Child("Who{0}")] private readonly FigureView[] who = null!;

    /// <summary>The first worker of each device or, if there are none, the leader of the first party.</summary>
    private static IEnumerable<KZ_CharData> Leaders
    {
        get
        {
            KZ_CharData[] workers = [.. Enumerable.Range(1, AirshipStrength.DeviceCount).Select(AirshipStrength.FirstOf).OfType<KZ_CharData>()];
            KZ_GlobalData data = KZ_GlobalData.Instance;
            return workers.Length > 0 ? workers : data.partyData[0].charUID.Select(data.FindCharByUID).OfType<KZ_CharData>().Take(1);
        }
    }

    /// <param name="most">how many stand on deck</param>
    public void Show(int most)
    {
        string name = $"Airship/Ship/{OpenShip.Dress.Name}{OpenShip.Rank}";
        (behind.Texture, front.Texture) = (Game.Assets.Texture(name + "Behind"), Game.Assets.Texture(name + "Front"));
        foreach ((int i, KZ_CharData one) in Leaders.Take(Math.Min(most, who.Length)).Index())
        {
            who[i].Node.Active = true;
            who[i].Figure = Game.Assets.Figure(KZ_CharacterTable.Instance.BattleCharFile(one.ID));
            who[i].Play("Stand");
            // Otherwise all would breathe in step.
            who[i].Time = Game.RandomForShow.Between(0, 2);
        }
    }

    /// <summary>Plays a clip of the first of them, such as "Win" or "GetHit".</summary>
    public void Play(string clip) => who[0].Play(clip);

    public void Tint(Color color) => behind.Color = front.Color = color;
}
