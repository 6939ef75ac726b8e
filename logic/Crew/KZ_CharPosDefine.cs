namespace Lanterns.Logic;

/// <summary>How one full picture is placed.</summary>
public sealed class KZ_CharPosDefine
{
    private static readonly JsonFields<KZ_CharPosDefine> Fields = new()
    {
        { "id", static (define, value) => define.id = value.Int },
        { "Pos", static (define, value) => define.Pos = Vector(value, 0) },
        { "PosShd", static (define, value) => define.PosShd = Vector(value, 0) },
        { "PosBG", static (define, value) => define.PosBG = Vector(value, 0) },
        { "Scale", static (define, value) => define.Scale = Vector(value, 0) },
        { "ScaleShd", static (define, value) => define.ScaleShd = Vector(value, 0) },
        { "ShadowEnable", static (define, value) => define.ShadowEnable = value.IsTrue },
    };

    public int id;
    public Vector3 Pos;
    public Vector3 PosShd;

    /// <summary>The floor's place; not used when it is all 0.</summary>
    public Vector3 PosBG;
    public Vector3 Scale;
    public Vector3 ScaleShd;
    public bool ShadowEnable;

    public static KZ_CharPosDefine ParseJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>"data" holds all of it as 16 plain values.</summary>
    public static KZ_CharPosDefine ParseRow(Json json)
    {
        Json row = json["data"];
        return new()
        {
            id = json["id"].Int,
            Pos = Vector(row, 0),
            PosBG = Vector(row, 3),
            PosShd = Vector(row, 6),
            Scale = Vector(row, 9),
            ScaleShd = Vector(row, 12),
            ShadowEnable = row.Count > 15 ? row[15].IsTrue : throw new FormatException("A placement needs 16 values."),
        };
    }

    private static Vector3 Vector(Json list, int start) =>
        list.Count >= start + 3
            ? new(list[start].Float, list[start + 1].Float, list[start + 2].Float)
            : throw new FormatException("A place needs three numbers.");
}
