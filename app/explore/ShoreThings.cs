namespace Lanterns.App;

/// <summary>What can be found on an island. A tap on a thing explains it.</summary>
public sealed class ShoreThings : Component
{
    [Child("Thing{0}")] private readonly Node[] cells = null!;

    private KZ_LoginGiftInfo[] things = [];

    public void Show(IEnumerable<KZ_Gift> gifts)
    {
        things = [.. gifts.SelectMany(static gift => gift.Things).DistinctBy(static thing => (thing.type, thing.number)).Take(cells.Length)];
        for (int i = 0; i < cells.Length; i++)
        {
            cells[i].Active = i < things.Length;
            if (i < things.Length)
            {
                cells[i].Find<RewardIcon>("ButtonGraphic/Reward")!.Show(things[i]);
            }
        }
    }

    private void Explain(int i) => KZ_CharStatusClass.Explain(things[i]);
}
