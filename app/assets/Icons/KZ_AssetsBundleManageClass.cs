namespace Lanterns.App;

/// <summary>
/// All small icons of a scene. Each call returns an entry at once, and its picture is loaded within some frames, so that a long
/// list doesn't make the game stutter.
/// </summary>
public sealed class KZ_AssetsBundleManageClass : Single<KZ_AssetsBundleManageClass>
{
    /// <summary>How many icons of one kind are loaded in a frame.</summary>
    public const int MAX_COUNT = 5;

    private readonly IconShelf faces = new("CharBox/Box_Mon_{0:D4}", "CharBox/Box_0000");
    private readonly IconShelf quests = new("QuestIcon/QuestIcon_{0}", "QuestIcon/QuestIcon_0");
    private readonly IconShelf items = new("Other/Icon{0:D4}", "Other/Icon0001");
    private readonly IconShelf tickets = new("Other/Ticket{0}", "Other/Ticket1002");

    /// <summary>The open scene's instance, which is made when it is first needed.</summary>
    public static new KZ_AssetsBundleManageClass instance => Single<KZ_AssetsBundleManageClass>.instance ??
        new Node("AssetsBundleManage", Game.Current.World.SceneRoot).Add<KZ_AssetsBundleManageClass>();

    /// <summary>The face of a character. Some share another character's.</summary>
    public AssetsBundleObj LoadIconResolvingAlias(int charId, bool force = false) =>
        faces.Get(KZ_CharacterTable.Instance.ResolveCharIconAlias(charId), force);

    public AssetsBundleObj LoadQuestIcon(int id, bool force = false) => quests.Get(id, force);

    public AssetsBundleObj LoadItemIcon(int id, bool force = false) => items.Get(id, force);

    public AssetsBundleObj LoadTicketIcon(int id, bool force = false) => tickets.Get(id, force);

    /// <summary>Empties the cache, as the next screen shows other icons.</summary>
    public void Clear() => Each(static shelf => shelf.Clear());

    protected override void OnFrame() => Each(static shelf => shelf.Step());

    private void Each(Action<IconShelf> act)
    {
        act(faces);
        act(quests);
        act(items);
        act(tickets);
    }
}
