/*
 * Interferes with a running battle: it sets practice options, forces a state on side B's main
 * ship, and heals, kills or readies the units of one team. The Practice methods do nothing outside
 * a practice battle, while the others act in whatever battle they are called. Both cooldown resets
 * share ResetCoolTimes and differ in the skill lists that they pick from a unit's templet.
 */
namespace Veltrane.Model;

// The controls of practice battles and of developers. Teams are matched exactly, without their partners.
public partial class ZVMGame
{
    public void PracticeBossStateChange(string stateName)
    {
        // IsPractice has to be tested first: it is false without game data, and the rest of the
        // condition relies on that data being there.
        if (!IsPractice || m_ZVMGameData!.m_ZVMGameTeamDataB.m_MainShip is not { } ship)
        {
            return;
        }

        foreach (var uid in ship.m_listGameUnitUID)
        {
            // The pool is searched too, so a body off the field can be reached. The first body
            // found takes the state and ends the loop.
            if (GetUnit(uid, bChain: true, bPool: true) is not { } body)
            {
                continue;
            }

            body.StateChange(stateName, bForceChange: true, bImmediate: false);
            return;
        }
    }

    public void PracticeHealEnable(bool value)
    {
        if (IsPractice)
        {
            m_ZVMGameRuntimeData.m_bPracticeHeal = value;
        }
    }

    public void PracticeFixedDamageEnable(bool value)
    {
        if (IsPractice)
        {
            m_ZVMGameRuntimeData.m_bPracticeFixedDamage = value;
        }
    }

    public void DEV_HPReset(ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        foreach (var unit in m_listZVMUnit)
        {
            if (unit.GetTeam() == eZVM_TEAM_TYPE)
            {
                unit.m_UnitSyncData.SetHP(unit.GetMaxHP());
            }
        }
    }

    public void DEV_SkillCoolTimeReset(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) =>
        ResetCoolTimes(eZVM_TEAM_TYPE, templet => templet.m_listSkillStateData, templet => templet.m_listAirSkillStateData);

    public void DEV_HyperSkillCoolTimeReset(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) =>
        ResetCoolTimes(eZVM_TEAM_TYPE, templet => templet.m_listHyperSkillStateData, templet => templet.m_listAirHyperSkillStateData);

    /// <summary>Kills the team's units, its main ship excepted.</summary>
    public void AllKill(ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        foreach (var unit in m_listZVMUnit)
        {
            if (unit.GetTeam() != eZVM_TEAM_TYPE || unit.IsBoss())
            {
                continue;
            }

            unit.m_UnitSyncData.SetHP(0);
            unit.SetDying(bForce: true, bUnitChange: false);
        }
    }

    bool IsPractice => m_ZVMGameData is { m_ZVM_GAME_TYPE: ZVM_GAME_TYPE.NGT_PRACTICE };

    void ResetCoolTimes(
        ZVM_TEAM_TYPE team,
        Func<ZVMUnitTemplet, List<ZVMAttackStateData>> landSkills,
        Func<ZVMUnitTemplet, List<ZVMAttackStateData>> airSkills
    )
    {
        foreach (var unit in m_listZVMUnit)
        {
            // A unit without a templet has no skill lists to read, so it is left as it is.
            if (unit.GetTeam() != team || unit.m_UnitTemplet is not { } templet)
            {
                continue;
            }

            foreach (var skill in landSkills(templet))
            {
                unit.StateCoolTimeReset(skill.m_StateName);
            }

            foreach (var skill in airSkills(templet))
            {
                unit.StateCoolTimeReset(skill.m_StateName);
            }

            // Ship skills are listed on the unit and not in the templet lists, so either reset
            // clears them as well for a main ship.
            if (!unit.IsBoss())
            {
                continue;
            }

            foreach (var skill in unit.m_listShipSkillTemplet)
            {
                // A state name of zero or one character is passed over; from two characters on it
                // is used as a state.
                if (skill.m_UnitStateName.Length > 1)
                {
                    unit.StateCoolTimeReset(skill.m_UnitStateName);
                }
            }
        }
    }
}
