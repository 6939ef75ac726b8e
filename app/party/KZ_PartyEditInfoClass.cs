namespace Lanterns.App;

/// <summary>The card about the character in the selected cell.</summary>
public sealed class KZ_PartyEditInfoClass : Component
{
    private const float StarStep = 36;

    private static readonly Color NotLeading = new(0.45f, 0.4f, 0.45f);

    [Child("Member")] private readonly Node member = null!;
    [Child("Member/CharIconButton")] private readonly KZ_CharacterBoxButtonClass CharIconButton = null!;
    [Child("Member/TextCost")] private readonly Text textCost = null!;
    [Child("Member/Type")] private readonly Sprite type = null!;
    [Child("Member/Race")] private readonly Sprite race = null!;
    [Child("Member/TextName")] private readonly Text textName = null!;
    [Child("Member/Star")] private readonly Node stars = null!;
    [Child("Member/Star/Star_{0}")] private readonly Node[] Star = null!;
    [Child("Member/Strength")] private readonly StrengthLines strength = null!;
    [Child("Member/SlotSkill/SkillName")] private readonly Text SkillName = null!;
    [Child("Member/SlotSkill/SkillDes")] private readonly Text SkillDes = null!;
    [Child("Member/SlotSkill/NoSkill")] private readonly Node NoSkill = null!;
    [Child("Member/SlotSkill/ActiveOn")] private readonly Node ActiveOn = null!;
    [Child("Member/SlotSkill/ActiveOff")] private readonly Node ActiveOff = null!;
    [Child("Member/SlotSkill")] private readonly ClipPlayer turns = null!;
    [Child("Member/ButtonLeader/ButtonGraphic/Text/Leader")] private readonly Sprite LeaderMark = null!;
    [Child("ButtonChange")] private readonly Node CharChangeButton = null!;
    [Child("IconFriend")] private readonly Node IconFd = null!;
    [Child("IconEmpty")] private readonly Node empty = null!;

    public void LoadCardInfo(KZ_PartyData party, int curSlot)
    {
        KZ_CharData? character = KZ_GlobalData.Instance.FindCharByUID(party.charUID[curSlot]);
        bool isFriends = character == null && curSlot == party.friendSlot;
        member.Active = character != null;
        IconFd.Active = isFriends;
        CharChangeButton.Active = !isFriends;
        empty.Active = character == null && !isFriends;
        if (character != null)
        {
            Fill(character, KZ_CharacterTable.Instance.GetCharDefine(character.ID));
            int area = character.terrainSkillID;
            ValiTerrainSkill(curSlot, area > 0 ? new(area, character.terrainSkillLevel) : null);
            LeaderMark.Color = curSlot == party.charLeader ? Color.White : NotLeading;
        }
    }

    private void Fill(KZ_CharData character, KZ_CharacterDefine design)
    {
        CharIconButton.SetInfo(character, Node, null);
        CharIconButton.ShowLevel();
        textCost.Write($"{design.cost}");
        type.Picture = Game.Layouts.PictureOf($"Icon_Type{(int)design.type1}");
        race.Picture = Races.SignOf(design.race);
        textName.Id = ST.CHAR_NAME + design.ID;
        for (int i = 0; i < Star.Length; i++)
        {
            Star[i].Active = i < design.rare;
        }
        stars.X = -StarStep / 2 * (Math.Clamp(design.rare, 1, Star.Length) - 1);
        strength.Fill(character);
    }

    private void ValiTerrainSkill(int curSlot, AreaSkill? skill)
    {
        (SkillName.Words, SkillDes.Words) = (skill?.Name ?? "", skill?.Description ?? "");
        NoSkill.Active = skill == null;
        ActiveOn.Active = skill?.WorksAt(curSlot) == true;
        ActiveOff.Active = skill?.WorksAt(curSlot) == false;
        turns.Play("Turns");
    }
}
