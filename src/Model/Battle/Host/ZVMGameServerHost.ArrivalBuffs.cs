/*
 * Gives a unit its starting buffs, which come from its own data, the dungeon's spawn entry, the
 * battle conditions, both operators, the raid list and the ban list. AddStaticBuff runs these
 * sources in turn and is called by RespawnUnit once the body stands on the field. Conditions and
 * operator skills go through AddBuffByBattleCondition, which filters the target and picks the list
 * for its team. Apart from the unit's own AddStaticBuffUnit, the sources end in AddOwnBuff, which
 * names the unit itself as the giver.
 */
namespace Veltrane.Model;

// Buffs that a unit has from the moment it arrives.
public abstract partial class ZVMGameServerHost
{
    protected void AddStaticBuff(ZVMUnit cZVMUnit)
    {
        var game = m_ZVMGameData!;
        cZVMUnit.AddStaticBuffUnit();
        if (cZVMUnit.m_UnitData?.DungeonRespawnUnitTemplet is { } spawn)
        {
            foreach (var buff in spawn.m_listStaticBuffData)
            {
                // Each entry has its own condition, tested once at arrival; an entry that fails it
                // here is not kept for a later try.
                if (cZVMUnit.CheckEventCondition(buff.m_Condition))
                {
                    AddOwnBuff(cZVMUnit, buff.m_BuffStrID, buff.m_BuffStatLevel, buff.m_BuffTimeLevel);
                }
            }
        }

        AddBuffsOfBattle(game, cZVMUnit);
        // Both operators are asked for each unit, whichever side it is on, because a skill may
        // have one list for friends and another for foes.
        AddStaticBuffByOperator(cZVMUnit, game.m_ZVMGameTeamDataA);
        AddStaticBuffByOperator(cZVMUnit, game.m_ZVMGameTeamDataB);
        // The two raid types are tested together before the team check, so team B gets nothing
        // from this list in either of them.
        if (GetDungeonType() is ZVM_DUNGEON_TYPE.NDT_RAID or ZVM_DUNGEON_TYPE.NDT_SOLO_RAID && cZVMUnit.IsATeam())
        {
            foreach (var buffStrID in game.m_lstTeamABuffStrIDListForRaid)
            {
                AddOwnBuff(cZVMUnit, buffStrID, 1, 1);
            }
        }

        AddStaticBuffByBanUnit(cZVMUnit);
    }

    protected void AddBuffByBattleCondition(
        ZVMBattleConditionTemplet? cZVMBattleConditionTemplet,
        ZVMUnit cZVMUnit,
        int buffLevel,
        ZVM_TEAM_TYPE usingTeamType
    )
    {
        // A null condition fails the target check, which is why the second operand may use it
        // without a null test. A null list means there is nothing for this pair of teams.
        if (
            !IsCorrectStaticBuffTarget(cZVMBattleConditionTemplet, cZVMUnit)
            || cZVMBattleConditionTemplet!.GetBuffStrIDList(cZVMUnit.GetTeam(), usingTeamType) is not { } buffs
        )
        {
            return;
        }

        // Only the low byte of the level is kept: 0 to 255 pass unchanged, while 256 would become
        // 0. The same value serves as stat level and time level.
        var level = unchecked((byte)buffLevel);
        foreach (var buffStrID in buffs)
        {
            AddOwnBuff(cZVMUnit, buffStrID, level, level);
        }
    }

    protected bool IsCorrectStaticBuffTarget(ZVMBattleConditionTemplet? cZVMBattleConditionTemplet, ZVMUnit cZVMUnit) =>
        cZVMUnit.m_UnitTemplet?.m_UnitTempletBase is { } unit && cZVMBattleConditionTemplet?.Reaches(unit) == true;

    /// <summary>The condition of the operator's second skill; it decides itself what friend and foe get.</summary>
    protected void AddStaticBuffByOperator(ZVMUnit cZVMUnitTarget, ZVMGameTeamData cZVMGameTeamData)
    {
        if (cZVMGameTeamData.m_Operator?.subSkill is { } skill)
        {
            AddBuffByBattleCondition(skill.GetBattleCondTemplet(), cZVMUnitTarget, skill.level, cZVMGameTeamData.m_eZVM_TEAM_TYPE);
        }
    }

    protected void AddStaticBuffByBanUnit(ZVMUnit cZVMUnitTarget)
    {
        var game = m_ZVMGameData!;
        if (cZVMUnitTarget.m_UnitData is not { } unit || !game.IsPVP() || !game.IsBanUnit(unit.m_UnitID))
        {
            return;
        }

        // In these three types team A is exempt and only the other side's banned units are
        // affected. The type against an NPC, tested next, exempts both sides.
        var onlyDefenders =
            game.m_ZVM_GAME_TYPE is ZVM_GAME_TYPE.NGT_ASYNC_PVP or ZVM_GAME_TYPE.NGT_PVP_STRATEGY or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_REVENGE;
        if (game.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC || (onlyDefenders && cZVMUnitTarget.IsATeam()))
        {
            return;
        }

        // The ban level sets the strength of the buffs only; their time level stays at 1.
        var level = unchecked((byte)game.GetBanUnitLevel(unit.m_UnitID));
        foreach (var buffStrID in game.m_BanUnitBuffStrIDs)
        {
            AddOwnBuff(cZVMUnitTarget, buffStrID, level, 1);
        }
    }

    static void AddOwnBuff(ZVMUnit unit, string buffStrID, byte statLevel, byte timeLevel) =>
        unit.AddBuffByStrID(
            buffStrID,
            statLevel,
            timeLevel,
            unit.m_UnitDataGame.m_GameUnitUID,
            bUseMasterStat: false,
            bRangeSon: false,
            bStateEndRemove: false,
            overlapCount: 1
        );

    /// <summary>Gives the unit the battle's conditions. Between players they serve each side alike, always at level 1.</summary>
    void AddBuffsOfBattle(ZVMGameData game, ZVMUnit unit)
    {
        // A strategy battle against an NPC counts here as one without a second player, though
        // IsPVP may be true for it.
        var each = game.IsPVP() && game.m_ZVM_GAME_TYPE != ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC;
        foreach (var (conditionID, level) in game.m_BattleConditionIDs)
        {
            if (ZVMBattleConditionManager.GetTempletByID(conditionID) is { } condition)
            {
                // Passing the unit's own team as the user makes each side look like the
                // condition's owner. Otherwise team A is the owner and the stored level counts, so
                // a condition at level 3 gives level 3 buffs.
                AddBuffByBattleCondition(condition, unit, each ? 1 : level, each ? unit.GetTeam() : ZVM_TEAM_TYPE.NTT_A1);
            }
        }
    }
}
