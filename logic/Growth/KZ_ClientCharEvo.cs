namespace Lanterns.Logic;

/// <summary>Evolves a character by one of its recipes.</summary>
public sealed class KZ_ClientCharEvo() : GrowthClient("char_evo")
{
    public List<int> deletedCharUID => Gone;

    /// <param name="foodUID">the helpers, in the order of the recipe; 0 for an empty place</param>
    public void Execute(int baseUID, int path, int[] foodUID) => SendRequest(body =>
    {
        body.Add("charUID", baseUID.ToString()).Add("path", path.ToString());
        for (int i = 0; i < KZ_EvolveDefine.MaxStuff; i++)
        {
            body.Add($"food{i}", foodUID[i].ToString());
        }
    });
}
