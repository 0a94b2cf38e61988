/*
 * Answers a battle's rule questions from its own data: which stat rate applies, which team a
 * player leads, which units are boosted, which ships and operators are banned, and how long a
 * command cools down. The stat rate is looked up on first use and then kept. The cool-down
 * combines the PvP check, the team's operator and the ban level.
 */
namespace Veltrane.Model;

// What the stats of units and the cool-downs of commands ask about their battle.
public sealed partial class ZVMGameData
{
    [NotWired]
    ZVMGameStatRate? m_GameStatRateCache;

    /// <summary>
    /// Kept apart from the cache because null is also a valid result: without it, a missing templet
    /// would be searched for and logged again at each read.
    /// </summary>
    [NotWired]
    bool gameStatRateSought;

    /// <summary>Null when the battle names none.</summary>
    public ZVMGameStatRate? GameStatRate
    {
        get
        {
            // An empty id does not set the flag, so an id filled in later is still looked up.
            if (gameStatRateSought || string.IsNullOrEmpty(m_ZVMGameStatRateID))
            {
                return m_GameStatRateCache;
            }

            gameStatRateSought = true;
            m_GameStatRateCache = ZVMGameStatRateTemplet.Find(m_ZVMGameStatRateID)?.m_StatRate;
            if (m_GameStatRateCache is null)
            {
                Log.Error($"GameStatRateTemplet {m_ZVMGameStatRateID} not found!");
            }

            return m_GameStatRateCache;
        }
    }

    public bool IsPVP() => ZVMGame.IsPVP(m_ZVM_GAME_TYPE);

    /// <summary>The team that the player leads.</summary>
    public ZVM_TEAM_TYPE GetTeamType(long uid)
    {
        // Team A is asked first, so it wins if both teams carry the same uid.
        if (m_ZVMGameTeamDataA.m_user_uid == uid)
        {
            return m_ZVMGameTeamDataA.m_eZVM_TEAM_TYPE;
        }

        if (m_ZVMGameTeamDataB.m_user_uid == uid)
        {
            return m_ZVMGameTeamDataB.m_eZVM_TEAM_TYPE;
        }

        Log.Error($"Can't find Team of uid {uid}");
        return ZVM_TEAM_TYPE.NTT_INVALID;
    }

    public bool IsUpUnit(int unitID) => m_dicZVMUpData.ContainsKey(unitID);

    public int GetUpUnitLevel(int unitID) => m_dicZVMUpData.GetValueOrDefault(unitID)?.upLevel ?? 0;

    /// <summary>
    /// Id 0 never counts as banned, whatever the dictionary holds.
    /// </summary>
    public bool IsBanShip(int shipGroupId) => shipGroupId != 0 && m_dicZVMBanShipData.ContainsKey(shipGroupId);

    public int GetBanShipLevel(int shipGroupId) =>
        shipGroupId == 0 ? 0 : m_dicZVMBanShipData.GetValueOrDefault(shipGroupId)?.m_BanLevel ?? 0;

    public bool IsBanOperator(int operatorId) => operatorId != 0 && m_dicZVMBanOperatorData.ContainsKey(operatorId);

    public int GetBanOperatorLevel(int operatorId) =>
        operatorId == 0 ? 0 : m_dicZVMBanOperatorData.GetValueOrDefault(operatorId)?.m_BanLevel ?? 0;

    /// <summary>The seconds until a team may use the command again.</summary>
    public float GetCommandCoolTime(ZVMTacticalCommandTemplet command, ZVM_TEAM_TYPE teamType)
    {
        var time = command.m_fCoolTime;
        if (!IsPVP() || GetTeamData(teamType)?.m_Operator is not { } commander || !IsBanOperator(commander.id))
        {
            return time;
        }

        var level = GetBanOperatorLevel(commander.id);
        // Adds a flat part and a share of the base time, each capped on its own. With a base of
        // 10, level 2, and rates of 1 and 0.05 per level below their caps, the result is 10 + 2 +
        // 10 * 0.1 = 13.
        return time
            + Math.Min(
                level * ZVMUnitStatManager.m_OperatorTacticalCommandPerBanLevel,
                ZVMUnitStatManager.m_MaxOperatorTacticalCommandPerBanLevel
            )
            + time * Math.Min(level * ZVMUnitStatManager.m_fPercentPerBanLevel, ZVMUnitStatManager.m_fMaxPercentPerBanLevel);
    }
}
