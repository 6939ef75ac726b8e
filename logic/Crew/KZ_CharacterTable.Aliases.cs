namespace Lanterns.Logic;

/// <content>Whose art a character uses. An alias may have an alias of its own.</content>
public sealed partial class KZ_CharacterTable
{
    public int ResolveCharIconAlias(int charID) => Resolve(charID, "Icon", static define => define.iconAlias);

    public int ResolveCharIconAlias(KZ_CharacterDefine? define) => Resolve(define, "Icon", static define => define.iconAlias);

    public int ResolveCharFullPicAlias(int charID) => Resolve(charID, "Full Pic", static define => define.fullPicAlias);

    public int ResolveCharFullPicAlias(KZ_CharacterDefine? define) =>
        Resolve(define, "Full Pic", static define => define.fullPicAlias);

    public int ResolveBattleCharAlias(int charID) =>
        Resolve(charID, "Battle Char", static define => define.battleCharAlias);

    public int ResolveBattleCharAlias(KZ_CharacterDefine? define) =>
        Resolve(define, "Battle Char", static define => define.battleCharAlias);

    public int ResolveActionAlias(int charID) => Resolve(charID, "Action", static define => define.actionAlias);

    public int ResolveActionAlias(KZ_CharacterDefine? define) => Resolve(define, "Action", static define => define.actionAlias);

    public int ResolveCutInAlias(int charID) => Resolve(charID, "Cut In", static define => define.cutInAlias);

    public int ResolveCutInAlias(KZ_CharacterDefine? define) => Resolve(define, "Cut In", static define => define.cutInAlias);

    /// <summary>The file of the figure that fights for it, and stands wherever people are seen small.</summary>
    public string BattleCharFile(int charID) => $"BattleChar/BattleChar{ResolveBattleCharAlias(charID):D4}Prefab";

    public string CharFullFile(int charID) => $"CharFull/Mon_{ResolveCharFullPicAlias(charID):D4}_n";

    private int Resolve(int charID, string kind, Func<KZ_CharacterDefine, int> aliasOf) =>
        Resolve(GetCharDefine(charID), kind, aliasOf) is not 0 and int found ? found : charID;

    private int Resolve(KZ_CharacterDefine? start, string kind, Func<KZ_CharacterDefine, int> aliasOf)
    {
        if (start is not { } define)
        {
            return 0;
        }
        for (int count = 0; aliasOf(define) != define.ID; count++)
        {
            if (count > ALIAS_MAX_RESOLVE_LEVEL)
            {
                KZ_Log.Warning($"ERROR: Too many {kind} Alias for Char ID : {define.ID}");
                return aliasOf(define);
            }
            define = GetCharDefine(aliasOf(define));
        }
        return define.ID != 0 ? define.ID : start.ID;
    }
}
