namespace Lanterns.Logic;

/// <summary>Lets a character evolve on one of its ways.</summary>
public sealed class KZ_ClientCharEvo() : GrowthClient("char_evo")
{
    public List<int> deletedCharUID => Gone;

    /// <param name="foodUID">by the recipe's places; 0 is an empty one</param>
    public void Execute(int baseUID, int path, int[] foodUID) => SendRequest(body =>
    {
        body.Add("charUID", baseUID.ToString()).Add("path", path.ToString());
        for (int i = 0; i < KZ_EvolveDefine.MaxStuff; i++)
        {
            body.Add($"food{i}", foodUID[i].ToString());
        }
    });
}
