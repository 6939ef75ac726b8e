namespace Lanterns.Logic;

/// <summary>Raises one of the ship's skills by one or more levels.</summary>
public sealed class KZ_ClientAirshipSkillLevelUp() : AirshipLevelUpClient("airship_skill_levelup")
{
    public int SkillID { get; private set; }

    /// <param name="targetLevelIndex">an index in the level table; starts at 0</param>
    public void Execute(int skillID, int targetLevelIndex)
    {
        SkillID = skillID;
        SendRequest(body => body.Add("skillID", skillID).Add("targetLevelIndex", targetLevelIndex));
    }

    protected override void Grow(int exp) => Data.airshipData.shipSkillExp[SkillID] = exp;
}
