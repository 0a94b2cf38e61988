/*
 * Works out what a ban costs an operator and a ship. SetOperatorBanSkillLevel lowers the
 * operators' skill levels in place, so it must run once for each set of data: a second run would
 * subtract the loss again. TryGetShipHPRate changes nothing and hands back a share of HP.
 */
namespace Veltrane.Model;

// What bans take from ships and operators.
public abstract partial class ZVMGameServerHost
{
    protected void SetOperatorBanSkillLevel()
    {
        var game = m_ZVMGameData!;
        if (!game.IsPVP())
        {
            return;
        }

        Lower(game.m_ZVMGameTeamDataA.m_Operator);
        Lower(game.m_ZVMGameTeamDataB.m_Operator);

        void Lower(ZVMOperator? commander)
        {
            if (commander is null || !game.IsBanOperator(commander.id))
            {
                return;
            }

            var loss = game.GetBanOperatorLevel(commander.id) * ZVMUnitStatManager.m_OperatorSkillLevelPerBanLevel;
            foreach (var skill in (ReadOnlySpan<ZVMOperatorSkill?>)[commander.mainSkill, commander.subSkill])
            {
                if (skill is not null)
                {
                    // The minimum is applied before the cast, so a large loss cannot wrap round in
                    // the byte. With a loss of 2 and a minimum of 1, level 8 becomes 6 and level 2
                    // becomes 1.
                    skill.level = (byte)Math.Max(skill.level - loss, ZVMUnitStatManager.m_MinOperatorSkillLevelPerBanLevel);
                }
            }
        }
    }

    /// <summary>The share of its HP with which a team's ship starts. False, after an error line, for an unknown ship.</summary>
    bool TryGetShipHPRate(ZVMGameTeamData team, ZVM_TEAM_TYPE teamType, out float rate)
    {
        rate = 1;
        // A team without a ship is valid and keeps the full rate of 1.
        if (team.m_MainShip is not { } ship)
        {
            return true;
        }

        if (ZVMUnitManager.GetUnitTempletBase(ship) is not { } templet)
        {
            Log.Error($"Invalid Ship Templet Data ShipId:{ship.m_UnitID}");
            return false;
        }

        if (ApplyUpBanByGameType(m_ZVMGameData, teamType) && m_ZVMGameData!.IsBanShip(templet.m_ShipGroupID))
        {
            var loss = m_ZVMGameData.GetBanShipLevel(templet.m_ShipGroupID) * ZVMUnitStatManager.m_fPercentPerBanLevel;
            // The loss is capped before it is subtracted. At 0.1 per level and a cap of 0.5, ban
            // level 3 gives 0.7 and level 9 gives 0.5.
            rate = 1 - Math.Min(loss, ZVMUnitStatManager.m_fMaxPercentPerBanLevel);
        }

        return true;
    }
}
