/*
 * Loads the recipes of the "Formula" array and finds them by id. The list is null before the first
 * load and after Clear, which Find treats like an empty one, so it then gives the dummy.
 */
namespace Lanterns.Logic;

/// <summary>What items can be made of others.</summary>
public sealed class KZ_AlchemyDefine : MasterTable<KZ_AlchemyDefine>
{
    /// <summary>None until the first load.</summary>
    public KZ_FormulaDefine[]? FormulaList { get; private set; }

    /// <summary>
    /// The empty array replaces the null of a default struct, so that callers can loop over the
    /// input without a check.
    /// </summary>
    public KZ_FormulaDefine dummyFormula { get; } = new() { input = [] };

    public override string NAME => "KZ_AlchemyDefine";

    public KZ_FormulaDefine Find(int id)
    {
        int index = Array.FindIndex(FormulaList ?? [], formula => formula.id == id);
        // The formula is a copy, but its input array is the table's own: changing an element
        // changes the recipe.
        return index < 0 ? dummyFormula : FormulaList![index];
    }

    protected override void Clear() => FormulaList = null;

    protected override void Parse(Json document) => FormulaList = [.. document["Formula"].Items.Select(static item =>
        new KZ_FormulaDefine
        {
            id = item["id"].Int,
            output = item["output"].Int,
            input = [.. item["input"].Items.Select(static part =>
                new KZ_FormulaDefine.ITEM_INPUT { item = part["item"].Int, count = part["count"].Int })],
        })];
}

public struct KZ_FormulaDefine
{
    public int id;
    public int output;
    public ITEM_INPUT[] input;

    public struct ITEM_INPUT
    {
        public int item;
        public int count;
    }
}
