/*
 * Reads four groups of formula parameters into one flat set of fields. Parse hands the document to
 * Groups, whose entries pass each nested object to the reader of that group, with the same
 * instance as the target. KZ_CharacterUpgrade uses the b parameters for the price of feeding and
 * the c parameters for its experience.
 */
namespace Lanterns.Logic;

/// <summary>The parameters of the formulas for prices and experience. Those that the file lacks are 0.</summary>
public sealed class KZ_FormulaPara : MasterTable<KZ_FormulaPara>
{
    private static readonly JsonFields<KZ_FormulaPara> Selling = new()
    {
        { "a1", static (para, value) => para.a1 = value.Float },
        { "a2", static (para, value) => para.a2 = value.Float },
        { "a3", static (para, value) => para.a3 = value.Float },
    };

    private static readonly JsonFields<KZ_FormulaPara> FeedingCost = new()
    {
        { "b1", static (para, value) => para.b1 = value.Float },
        { "b2", static (para, value) => para.b2 = value.Float },
        { "b3", static (para, value) => para.b3 = value.Float },
        { "b4", static (para, value) => para.b4 = value.Float },
    };

    private static readonly JsonFields<KZ_FormulaPara> FeedingExp = new()
    {
        { "c1", static (para, value) => para.c1 = value.Float },
        { "c2", static (para, value) => para.c2 = value.Float },
        { "c3", static (para, value) => para.c3 = value.Float },
        { "c4", static (para, value) => para.c4 = value.Float },
    };

    private static readonly JsonFields<KZ_FormulaPara> EvolutionCost = new()
    {
        { "d1", static (para, value) => para.d1 = value.Float },
        { "d2", static (para, value) => para.d2 = value.Float },
    };

    private static readonly JsonFields<KZ_FormulaPara> Groups = new()
    {
        { "selling", static (para, value) => Selling.Read(value.AsObject(), para) },
        { "compositeCost", static (para, value) => FeedingCost.Read(value.AsObject(), para) },
        { "compositeExp", static (para, value) => FeedingExp.Read(value.AsObject(), para) },
        { "evoCost", static (para, value) => EvolutionCost.Read(value.AsObject(), para) },
    };

    public float a1, a2, a3;
    /// <summary>
    /// The price is b1 * target level * count + b2 * sum of food levels - b4 * b3 * (count + 1).
    /// With 100, 10, 5 and 2, a target of level 3 and two foods of level 4: 600 + 80 - 30 = 650.
    /// </summary>
    public float b1, b2, b3, b4;
    /// <summary>
    /// c1, c2 and c3 are the start, each and all of Worth. c4 is the extra share for food of the
    /// target's element1: 0.5 gives 1.5 times the experience.
    /// </summary>
    public float c1, c2, c3, c4;
    public float d1, d2;

    public override string NAME => "KZ_FormulaParameter";

    /// <summary>
    /// Needed because Parse sets only what it finds: a parameter absent from a new document would
    /// otherwise keep its earlier value.
    /// </summary>
    protected override void Clear() => a1 = a2 = a3 = b1 = b2 = b3 = b4 = c1 = c2 = c3 = c4 = d1 = d2 = 0;

    protected override void Parse(Json document) => Groups.Read(document, this);
}
