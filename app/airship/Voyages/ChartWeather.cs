namespace Lanterns.App;

/// <summary>Clouds over the chart, and rain, snow or sparks. They don't cover stations.</summary>
public sealed class ChartWeather : Component
{
    private const int Clouds = 13, HalfChart = 1800;

    /// <summary>The smallest distance between the centres of a cloud and a station.</summary>
    private const float Wide = 470, High = 250;

    /// <summary>How far a cloud drifts to each side, and how long that takes.</summary>
    private const float Sway = 40, Period = 21;

    private static readonly string[] Kinds = ["Sparks", "Rain", "Snow"];

    [Child("Map/Cloud")] private readonly Node cloud = null!;

    private readonly List<(Node Cloud, Vector3 Home)> clouds = [];

    /// <param name="chart">the last character of the chart's name: 1 to 3</param>
    public void Show(int chart, IReadOnlyCollection<KZ_AirShipQuestPointDefine> stations)
    {
        Node.Find(Kinds.ElementAtOrDefault(chart - 1) ?? Kinds[0])!.Active = true;
        for (int i = 0; i < Clouds; i++)
        {
            float y = -HalfChart + 2 * HalfChart * (i + 0.5f) / Clouds;
            int side = i % 2 == 0 ? -1 : 1;
            float x = 260;
            while (stations.Any(station => Math.Abs(station.pos.X - side * x) < Wide && Math.Abs(station.pos.Y - y) < High))
            {
                x += 40;
            }
            Node copy = cloud.Copy(cloud.Parent);
            copy.Position = new(side * x, y, cloud.Position.Z);
            copy.Find<TextureQuad>("Body")!.Texture = Game.Assets.Texture($"Airship/Route/Cloud{(chart == 2 ? 3 : 1 + i % 2)}");
            copy.Scale = new(0.7f + i * 7 % 4 * 0.07f);
            copy.Active = true;
            clouds.Add((copy, copy.Position));
        }
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < clouds.Count; i++)
        {
            float sway = MathF.Sin((float)(Game.Clock.Time / Period + i * 0.37) * MathF.Tau) * Sway;
            clouds[i].Cloud.X = clouds[i].Home.X + sway;
        }
    }
}
