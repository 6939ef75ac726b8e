namespace Lanterns.App;

/// <content>The choice among three companions. Each card shows them young; the chosen one appears grown up.</content>
public sealed partial class KZ_NewGameMainClass
{
    private static readonly (int Card, int Chosen)[] Starters = [(1, 3), (5, 7), (9, 11)];

    [Child("CharChoose/BackButton")] private readonly Node BackButton = null!;
    [Child("CharChoose/Char{0}Button")] private readonly UIFadeInOut[] ButtonUIFadeInOut = null!;
    [Child("CharConfirm/Name")] private readonly Text TextMeshName = null!;
    [Child("CharConfirm/Dec")] private readonly Text TextMeshDes = null!;
    [Child("CharConfirm/Element")] private readonly Sprite SpriteElement = null!;

    private Node? CharFull;

    /// <summary>The choice as the server knows it: 1 to 3.</summary>
    private int SelectChar;

    public void CharButtonClick(int card)
    {
        SelectChar = card + 1;
        LoadCharInfo(Starters[card].Chosen);
    }

    public void CancelButtonClick()
    {
        Hide(CharConfirmLayer);
        CharFull?.Destroy();
        CharFull = null;
        ShowCards();
    }

    protected override void OnFrame() =>
        BackButton.Active = !ButtonUIFadeInOut.Any(static card => card.IsMoveState());

    private void LoadCards()
    {
        KZ_CharacterTable table = KZ_CharacterTable.Instance;
        for (int i = 0; i < Starters.Length; i++)
        {
            (int card, int chosen) = Starters[i];
            Node button = ButtonUIFadeInOut[i].Node;
            button.Find<Text>("ButtonGraphic/Name")!.Id = ST.CHAR_NAME + card;
            button.Find<Text>("ButtonGraphic/Des")!.Id = ST.CHAR_DESC + card;
            button.Find<TextureQuad>("ButtonGraphic/Icon")!.Texture = FullPicture(card);
            button.Find<TextureQuad>("ButtonGraphic/CutIn")!.Texture =
                Game.Assets.Texture($"CutInNew/Cut-in_Monster{table.ResolveCutInAlias(chosen):D4}");
        }
    }

    private void ShowCards()
    {
        CharChooseLayer.Active = true;
        BackButton.Active = false;
        for (int i = 0; i < Starters.Length; i++)
        {
            ButtonUIFadeInOut[i].MoveEffect(1100 + 500 * i, 0, SlideSpeed, false);
        }
    }

    private void LoadCharInfo(int charID)
    {
        KZ_CharacterDefine define = KZ_CharacterTable.Instance.GetCharDefine(charID);
        Hide(CharChooseLayer);
        CharConfirmLayer.Active = true;
        TextMeshName.Id = ST.CHAR_NAME + charID;
        TextMeshDes.Id = ST.CHAR_DESC + charID;
        SpriteElement.Picture = Game.Assets.Sprites(Layouts.Icons)?[KZ_Define.ElementSpriteName[(int)define.element1]];
        CharFull = Game.Layouts.Make($"Prefabs/NewChar{SelectChar - 1}Prefab", CharConfirmLayer)!;
        foreach (string part in new[] { "CharFull", "CharFullShd" })
        {
            CharFull.FindDeep(part)!.Get<TextureQuad>()!.Texture = FullPicture(charID);
        }
        CharFull.FindDeep("CharFull")!.Get<UIEffectColor>()!.FadeIn(0.3f);
        TextureQuad shadow = CharFull.FindDeep("CharFullShd")!.Get<TextureQuad>()!;
        Color dark = shadow.Color;
        shadow.Color = dark with { A = 0 };
        Game.Tweens.Color(shadow, dark, 0.3f);
    }

    private Texture? FullPicture(int charID) =>
        Game.Assets.Texture(KZ_CharacterTable.Instance.CharFullFile(charID));
}
