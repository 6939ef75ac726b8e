namespace Lanterns.App;

/// <summary>Shows what was found: first items, then new characters, whose lanterns open one after another.</summary>
public sealed class ResultFinds : Component
{
    private const float Apart = 0.06f, Look = 0.9f, LeaveSeconds = 0.4f;

    [Child("TitleBG")] private readonly UIFadeInOut title = null!;
    [Child("TitleBG/TitleItem")] private readonly Node titleItem = null!;
    [Child("TitleBG/Title")] private readonly Node titleChar = null!;
    [Child("Thing{0}")] private readonly Node[] things = null!;
    [Child("Person{0}")] private readonly Node[] places = null!;

    /// <summary>The cells of the new characters, as many as fit.</summary>
    public IReadOnlyList<KZ_CharacterBoxButtonClass> People { get; private set; } = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="leave">the items leave afterwards, to make room for the characters</param>
    public IEnumerator ShowItems(IReadOnlyList<KZ_ItemData> found, bool leave, Hurry hurry)
    {
        if (found.Count == 0)
        {
            yield break;
        }
        ShowTitle(titleItem);
        Node[] shown = [.. things.Take(found.Count)];
        foreach ((Node place, KZ_ItemData thing) in shown.Zip(found))
        {
            Fill(place, thing);
        }
        ComeIn(shown);
        yield return hurry.Through(Look);
        if (leave)
        {
            for (int i = 0; i < shown.Length; i++)
            {
                // Whoever is in a hurry sends them off before they have quite arrived.
                Game.Tweens.Stop(shown[i]);
                Game.Tweens.Move(shown[i], shown[i].Position with { X = -ScreenCmd.Outside(1100) }, SecondsOf(i));
            }
            yield return LeaveSeconds;
        }
    }

    public IEnumerator ShowPeople(IReadOnlyList<KZ_EggDrop> found, Hurry hurry)
    {
        if (found.Count == 0)
        {
            yield break;
        }
        ShowTitle(titleChar);
        Data.AddHimts(KZ_Define.UI_HIMTS_CHAR);
        foreach (KZ_EggDrop one in found)
        {
            Data.AddCharGain(one.eggID);
        }
        Node[] shown = [.. places.Take(found.Count)];
        People = [.. shown.Select(static place => place.Find<KZ_CharacterBoxButtonClass>("Cell")!)];
        foreach ((Node place, KZ_EggDrop one) in shown.Zip(found))
        {
            int rare = Math.Clamp(KZ_CharacterTable.Instance.GetCharDefine(one.eggID).rare, 1, 5);
            place.Find("Cell")!.Active = false;
            place.Find<Sprite>("ClayDoll/Lantern")!.Picture = Game.Layouts.PictureOf($"lantern-{rare}");
        }
        ComeIn(shown);
        Data.CharSorting(Data.charSortType, true);
        yield return hurry.Through(Look);
        yield return Open(shown, found);
    }

    private static float SecondsOf(int place) => 0.5f + 0.1f * (place % 5);

    private static void Fill(Node place, KZ_ItemData thing)
    {
        ThingCell cell = place.Find<ThingCell>("Cell")!;
        cell.ShowItem(thing.itemID, thing.count > 1 ? thing.count : 0);
        cell.Get<Button>()!.Enabled = false;
        Text name = place.Find<Text>("Name")!;
        // English names are too long for their place.
        name.Node.Active = KZ_ProjectSetting.Instance.localization != KZ_Localization.English;
        name.Words = KZ_ItemDataDefine.Instance.Find(thing.itemID) == null ? "item no exist" : ST.s(ST.ITEM_NAME + thing.itemID);
    }

    private void ShowTitle(Node words)
    {
        (titleItem.Active, titleChar.Active) = (words == titleItem, words == titleChar);
        title.Node.Active = true;
        title.MoveEffect(-ScreenCmd.Outside(800), -270, delay: false);
    }

    private void ComeIn(Node[] shown)
    {
        for (int i = 0; i < shown.Length; i++)
        {
            Vector3 place = shown[i].Position;
            shown[i].Position = place + new Vector3(ScreenCmd.Outside(600) + 100 * (i % 5), 0, 0);
            shown[i].Active = true;
            Game.Tweens.Move(shown[i], place, SecondsOf(i));
        }
    }

    /// <summary>Light fills each lantern. When it fades, the character is visible.</summary>
    private IEnumerator Open(Node[] shown, IReadOnlyList<KZ_EggDrop> found)
    {
        UIEffectColor[] lights = [.. shown.Select(static place => place.Find<UIEffectColor>("OverLay")!)];
        foreach (UIEffectColor light in lights)
        {
            light.FadeIn(0.5f);
            yield return Apart;
        }
        yield return new Func<bool>(lights[0].IsEnd);
        for (int i = 0; i < lights.Length; i++)
        {
            shown[i].Find("ClayDoll")!.Active = false;
            People[i].Node.Active = true;
            People[i].SetInfo(found[i].UID, found[i].eggID, Node);
            lights[i].FadeOut(0.6f);
            Chime.Play("se_open_box");
            yield return Apart;
        }
    }
}
