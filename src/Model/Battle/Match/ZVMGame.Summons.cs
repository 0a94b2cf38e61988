/*
 * Builds the bodies for summons and unit changes ahead of time and records their ids with the unit
 * that will bring them in. PrepareSummons goes through a unit's death events and states and hands
 * each summon to CreatePoolUnitDynamicRespawn and each change to PrepareChange. Both append to the
 * team's m_listDynamicRespawnUnitData, which CreateDynaminRespawnPoolUnit walks until no entry is
 * left. The bringers map links each new body to its bringer, and walks back along these links are
 * what stop endless chains.
 */
namespace Veltrane.Model;

// Prepares the units that others summon or change into, so that none is made during the battle.
public partial class ZVMGame
{
    /// <summary>By the id of a unit, the one that summons it or changes into it.</summary>
    readonly Dictionary<short, ZVMUnit> bringers = [];

    /// <summary>Prepares all units that can be summoned, including those that the summoned ones can summon.</summary>
    public void CreateDynaminRespawnPoolUnit(bool bAsync)
    {
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        CreateDynaminRespawnPoolUnit(game.m_ZVMGameTeamDataA, ZVM_TEAM_TYPE.NTT_A1, bAsync);
        CreateDynaminRespawnPoolUnit(game.m_ZVMGameTeamDataB, ZVM_TEAM_TYPE.NTT_B1, bAsync);
    }

    public void CreateDynaminRespawnPoolUnit(ZVMGameTeamData cZVMGameTeamData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, bool bAsync)
    {
        var isClient = m_ZVM_GAME_CLASS_TYPE == ZVM_GAME_CLASS_TYPE.NGCT_GAME_CLIENT;
        // The list grows while it is walked.
        for (var i = 0; i < cZVMGameTeamData.m_listDynamicRespawnUnitData.Count; i++)
        {
            var summon = cZVMGameTeamData.m_listDynamicRespawnUnitData[i];
            // The client and the other kinds of match keep separate flags, so preparing a summon
            // for one does not skip it for the other. The ref makes the later write land in the
            // summon's data.
            ref var loaded = ref isClient ? ref summon.m_bLoadedClient : ref summon.m_bLoadedServer;
            if (loaded)
            {
                continue;
            }

            CreatePoolUnit(cZVMGameTeamData, summon.m_ZVMUnitData, summon.m_MasterGameUnitUID, eZVM_TEAM_TYPE, bAsync);
            loaded = true;
        }
    }

    /// <summary>Gives the bodies of one summon their ids.</summary>
    public bool CreatePoolUnitDynamicRespawn(
        ZVMGameTeamData cZVMGameTeamData,
        ZVMUnit cUnit,
        ZVMUnitData cZVMUnitData,
        ZVMEventRespawn cZVMEventRespawn,
        ZVM_SKILL_TYPE eZVM_SKILL_TYPE
    )
    {
        var templet = cUnit.m_UnitTemplet;
        if (templet?.m_UnitTempletBase is not { } kind)
        {
            Log.Error(
                $"{(templet is null ? "UnitTemplet" : "UnitBaseTemplet")} is null. UserUid:{cZVMUnitData.m_UserUID}, UnitId:{cZVMUnitData.m_UnitID}, UnitUid:{cZVMUnitData.m_UnitUID}"
            );
            return false;
        }

        var unitID = ZVMUnitManager.GetUnitID(cZVMEventRespawn.m_UnitStrID);
        // This has to come before any body is made, since it is what ends circular summoning.
        if (WasSummonedBefore(cUnit, unitID))
        {
            return false;
        }

        var summon = MakeSummon(cUnit, unitID);
        var unit = summon.m_ZVMUnitData;
        unit.m_UnitLevel = cZVMEventRespawn.m_bUseMasterLevel ? cZVMUnitData.m_UnitLevel : 1;
        unit.m_LimitBreakLevel = 0;
        unit.m_bSummonUnit = true;
        if (cZVMEventRespawn.m_bUseMasterData)
        {
            unit.FillDataFromRespawnOrigin(cZVMUnitData);
        }

        // A bringer that is not a ship can add levels by its skill: level 100 with 2 per skill
        // level and a skill at level 5 gives 110.
        if (
            kind.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP
            && cZVMEventRespawn.m_bUsePerSkillLevel > 0
            && cZVMUnitData.GetUnitSkillTempletByType(eZVM_SKILL_TYPE) is { } skill
        )
        {
            unit.m_UnitLevel += cZVMEventRespawn.m_bUsePerSkillLevel * skill.m_Level;
        }

        // The skin is chosen after the master's data is filled in, so this choice stands.
        unit.m_SkinID = GetSummonSkin(cZVMEventRespawn.m_dicSummonSkin, cZVMUnitData.m_SkinID);

        // All bodies of one summon share the same unit data, and each has an id of its own in the
        // bringer's pool.
        for (var count = 0; count < cZVMEventRespawn.m_MaxCount; count++)
        {
            cUnit.AddDynamicRespawnPool(cZVMEventRespawn, AddBody(cUnit, unit));
        }

        cZVMGameTeamData.m_listDynamicRespawnUnitData.Add(summon);
        return true;
    }

    /// <summary>By the skin of the one that brings it in, and else that for no skin.</summary>
    static int GetSummonSkin(Dictionary<int, int>? skins, int masterSkin) =>
        skins is null ? 0
        : skins.TryGetValue(masterSkin, out var skin) ? skin
        : skins.GetValueOrDefault(0);

    /// <summary>
    /// A summon of a summoned unit is credited to that unit's own master: if the bringer reports
    /// master 5, the new entry gets 5 too. A master id of 0 means none, and then the bringer itself
    /// is the master.
    /// </summary>
    static ZVMDynamicRespawnUnitData MakeSummon(ZVMUnit bringer, int unitID) =>
        new()
        {
            m_MasterGameUnitUID =
                bringer.GetMasterUnitGameUID() != 0 ? bringer.GetMasterUnitGameUID() : bringer.m_UnitDataGame.m_GameUnitUID,
            m_ZVMUnitData = { m_UnitID = unitID },
        };

    /// <summary>
    /// The unit must have a templet. Death events belong to no skill, so they pass NST_INVALID,
    /// while states pass their own skill type for the level bonus.
    /// </summary>
    void PrepareSummons(ZVMGameTeamData team, ZVMUnit unit, ZVMUnitData data)
    {
        foreach (var death in unit.m_UnitTemplet!.m_listBuffUnitDieEvent)
        {
            foreach (var respawn in death.m_listZVMEventRespawn)
            {
                CreatePoolUnitDynamicRespawn(team, unit, data, respawn, ZVM_SKILL_TYPE.NST_INVALID);
            }
        }

        foreach (var state in unit.m_UnitTemplet.m_dicZVMUnitStateID.Values)
        {
            foreach (var respawn in state.m_listZVMEventRespawn)
            {
                CreatePoolUnitDynamicRespawn(team, unit, data, respawn, state.m_ZVM_SKILL_TYPE);
            }

            // Several states may lead to the same change, and one prepared body serves them all.
            if (state.m_ZVMEventUnitChange is { } change && !unit.HasUnitChangeRespawnPool(change.m_UnitStrID))
            {
                PrepareChange(team, unit, data, change);
            }
        }
    }

    void PrepareChange(ZVMGameTeamData team, ZVMUnit unit, ZVMUnitData data, ZVMEventUnitChange change)
    {
        unit.m_UnitDataGame.m_bChangeUnit = true;
        var unitID = ZVMUnitManager.GetUnitID(change.m_UnitStrID);
        if (FindEarlierForm(unit, unitID) is { } earlier)
        {
            unit.AddUnitChangeRespawnPool(change.m_UnitStrID, earlier.m_UnitDataGame.m_GameUnitUID);
            return;
        }

        var successor = MakeSummon(unit, unitID);
        successor.m_ZVMUnitData.m_SkinID = GetSummonSkin(change.m_dicSummonSkin, data.m_SkinID);
        successor.m_ZVMUnitData.FillDataFromRespawnOrigin(data);
        var uid = AddBody(unit, successor.m_ZVMUnitData);
        // FindEarlierForm reads this list to tell a change from a summon, so a successor that is
        // not entered here could not lead back to its earlier form.
        data.m_listGameUnitUIDChange.Add(uid);
        unit.AddUnitChangeRespawnPool(change.m_UnitStrID, uid);
        team.m_listDynamicRespawnUnitData.Add(successor);
    }

    short AddBody(ZVMUnit bringer, ZVMUnitData unit)
    {
        var uid = AddBody(unit, ZVMUnitManager.GetUnitTemplet(unit.m_UnitID));
        // Add throws on a key that is already there, so a body can have one bringer only.
        bringers.Add(uid, bringer);
        return uid;
    }

    /// <summary>
    /// Units that change back and forth would need new bodies without end. The body that the unit had before is free
    /// while it has another, so it takes that one.
    /// </summary>
    ZVMUnit? FindEarlierForm(ZVMUnit unit, int unitID)
    {
        // If unit 10 changes into 20 and 20 back into 10, the walk from 20's body reaches 10's
        // body, finds the change listed there and returns it. A link that is a summon ends the
        // walk, because the bringer is then still a separate unit.
        for (var form = unit; bringers.TryGetValue(form.m_UnitDataGame.m_GameUnitUID, out var earlier); form = earlier)
        {
            if (earlier.m_UnitData?.m_listGameUnitUIDChange.Contains(form.m_UnitDataGame.m_GameUnitUID) != true)
            {
                return null;
            }

            if (earlier.m_UnitData.m_UnitID == unitID)
            {
                return earlier;
            }
        }

        return null;
    }

    /// <summary>Summoned units summon, but not their own kind again: that would never end.</summary>
    bool WasSummonedBefore(ZVMUnit unit, int unitID)
    {
        // The first unit of the chain has no bringer and is not compared. If 1 summons 2 and 2
        // summons 1, that second 1 is still made, but its summon of 2 is refused because a 2 is
        // found on the way back.
        for (var one = unit; bringers.TryGetValue(one.m_UnitDataGame.m_GameUnitUID, out var bringer); one = bringer)
        {
            if (one.m_UnitData?.m_UnitID == unitID)
            {
                return true;
            }
        }

        return false;
    }
}
