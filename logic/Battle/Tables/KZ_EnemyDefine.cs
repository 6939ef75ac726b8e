/*
 * Reads an enemy's JSON object into its values, drops and actions for one level. A drop or a list
 * of actions can stand in the object itself or be a number that refers to a shared record. Numbers
 * of hit and spark drops are looked up at once in KZ_HitDropTable, so that table has to be loaded
 * before. Numbers of death drops and actions are just stored here, and KZ_EnemyTable.Link resolves
 * them later.
 */
namespace Lanterns.Logic;

/// <summary>The values of a character as an enemy of a certain level.</summary>
public sealed class KZ_EnemyDefine
{
    private static readonly JsonFields<KZ_EnemyDefine> Fields = new()
    {
        { "level", static (enemy, value) => enemy.level = value.Int },
        { "scale", static (enemy, value) => enemy.scale = value.Float },
        { "hp", static (enemy, value) => enemy.hp = value.Int },
        { "atk", static (enemy, value) => enemy.atk = value.Int },
        { "def", static (enemy, value) => enemy.def = value.Int },
        { "hel", static (enemy, value) => enemy.hel = value.Int },
        { "overKill", static (enemy, value) => enemy.overKill = value.Int },
        { "overkillDrop", static (enemy, value) => enemy.overKillDrop = value.Int },
        { "elite", static (enemy, value) => enemy.elite = value.Int },
        { "hitDrop", static (enemy, value) => enemy.ReadHitDrop(value) },
        { "sparkDrop", static (enemy, value) => enemy.ReadSparkDrop(value) },
        { "deadDrop", static (enemy, value) => enemy.ReadDeadDrop(value) },
        { "action", static (enemy, value) => enemy.ReadAction(value) },
    };

    public int ID;
    public int level;
    public float scale = 1;
    public int hp;
    public int atk;
    public int def;
    public int hel;

    /// <summary>How much damage beyond its death counts as an overkill.</summary>
    public int overKill;
    public int overKillDrop;
    public int elite;

    /// <summary>The IDs of drops and actions that several enemies share. 0 if it has its own.</summary>
    public int hitDropType;
    public int sparkDropType;
    public int deadDropType;
    public int actionType;

    public KZ_HitDropDefine? hitDrop;
    public KZ_SparkDropDefine? sparkDrop;
    public KZ_DeadDropDefine? deadDrop;

    /// <summary>The actions that it can choose.</summary>
    public List<KZ_ActionRate>? actionArray;

    /// <summary>The options for how often it acts in a turn.</summary>
    public List<KZ_ActionCount>? actionCountArray;

    public static KZ_EnemyDefine ParseJSONObject(int charID, Json json) => Fields.Read(json, new() { ID = charID });

    private void ReadHitDrop(Json value)
    {
        hitDropType = value.Int;
        // A number that the table doesn't know gives its shared empty drop, so hitDrop isn't null
        // after this in either case.
        hitDrop = value.IsNumber
            ? KZ_HitDropTable.Instance.GetHitDropDefine(hitDropType)
            : KZ_HitDropDefine.ParseJSONObject(value);
    }

    private void ReadSparkDrop(Json value)
    {
        sparkDropType = value.Int;
        sparkDrop = value.IsNumber
            ? KZ_HitDropTable.Instance.GetSparkDropDefine(sparkDropType)
            : KZ_SparkDropDefine.ParseJSONObject(value);
    }

    private void ReadDeadDrop(Json value)
    {
        deadDropType = value.Int;
        // For a number it stays null, because KZ_EnemyTable keeps the death drops per character
        // and may not have read this one yet. Its Link fills it in if the number is above 0.
        deadDrop = value.IsNumber ? null : KZ_DeadDropDefine.ParseJSONObject(value);
    }

    private void ReadAction(Json value)
    {
        actionType = value.Int;
        // A number leaves the list as it is, which is null for a new enemy, until Link looks up
        // actionType. An array is parsed here and doesn't touch actionCountArray.
        actionArray = value.IsArray ? KZ_ActionRate.ParseJSONArray(value) : actionArray;
    }
}
