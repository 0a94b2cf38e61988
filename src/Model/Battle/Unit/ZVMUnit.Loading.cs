/*
 * Binds a unit to its game, data and templet, and prepares its cooldowns, counters and ship
 * skills. LoadUnit stores the identity first, because the later steps read the game, the team and
 * the templet from the unit. The unit stays in the state NUPS_DIE until RespawnUnit puts it into
 * play.
 */
namespace Veltrane.Model;

// Takes over who the unit is, once for each body of a battle.
public partial class ZVMUnit
{
    /// <summary>Share of its cooldown that a ship's skill starts a battle with.</summary>
    const float ShipSkillStartCool = 0.3f;

    /// <summary>False for a unit without a battle file.</summary>
    public virtual bool LoadUnit(
        ZVMGame cZVMGame,
        ZVMUnitData cZVMUnitData,
        short masterGameUnitUID,
        short gameUnitUID,
        float fTargetNearRange,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        bool bSub,
        bool bAsync
    )
    {
        // Set before all else, since the cooldown and ship skill steps ask the game for its data.
        m_ZVMGame = cZVMGame;
        m_UnitStateNow = null;
        m_UnitStateBefore = null;
        m_StateNameNow = m_StateNameNext = m_StateNameNextChange = "";

        m_UnitDataGame.m_MasterGameUnitUID = masterGameUnitUID;
        m_UnitDataGame.m_GameUnitUID = gameUnitUID;
        m_UnitDataGame.m_fTargetNearRange = fTargetNearRange;
        m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG = m_UnitDataGame.m_ZVM_TEAM_TYPE = eZVM_TEAM_TYPE;
        m_UnitDataGame.m_UnitUID = cZVMUnitData.m_UnitUID;
        m_UnitData = cZVMUnitData;
        Array.Clear(unlockedSkillTypes);
        m_UnitSyncData.m_GameUnitUID = gameUnitUID;

        m_UnitTemplet = ZVMUnitManager.GetUnitTemplet(cZVMUnitData.m_UnitID);
        if (m_UnitTemplet is null)
        {
            // The game, the UIDs and the team have already been taken over at this point;
            // cooldowns, counters and ship skills have not.
            return false;
        }

        m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE = ZVM_UNIT_PLAY_STATE.NUPS_DIE;
        StartCoolTimes(m_UnitTemplet);
        MakeCounters(m_UnitTemplet);
        LoadShipSkills(m_UnitTemplet);
        return true;
    }

    /// <summary>
    /// Hyper skills and normal skills are decided separately, and a list whose first attack has no
    /// start cooldown, or is still locked, is left alone.
    /// </summary>
    void StartCoolTimes(ZVMUnitTemplet templet)
    {
        if (FindStartCool(templet.m_listHyperSkillStateData) is { } hyper)
        {
            StartCoolTimes(templet.m_listHyperSkillStateData, GetHyperStartCool(hyper));
        }

        if (FindStartCool(templet.m_listSkillStateData) is { } skill)
        {
            StartCoolTimes(templet.m_listSkillStateData, skill.m_fStartCool);
        }
    }

    /// <summary>The first attack of a list decides whether the whole list starts on cooldown.</summary>
    ZVMAttackStateData? FindStartCool(List<ZVMAttackStateData> states) =>
        states.Count > 0 && states[0] is { m_fStartCool: > 0 } first && IsStateUnlocked(first) ? first : null;

    /// <summary>
    /// In PVP the attack's own PVP value counts. Elsewhere the game's ratio replaces the attack's
    /// value unless it is -1: with a start cooldown of 0.5, a ratio of 0.2 gives 0.2 and a ratio of
    /// -1 gives 0.5. FindStartCool has already required m_fStartCool above 0, in PVP too.
    /// </summary>
    float GetHyperStartCool(ZVMAttackStateData first)
    {
        if (m_ZVMGame.GetGameData()?.IsPVP() == true)
        {
            return first.m_fStartCoolPVP;
        }

        var ratio = m_ZVMGame.GetHyperBeginRatio(GetTeam());
        return ratio.IsNearlyEqual(-1) ? first.m_fStartCool : ratio;
    }

    /// <summary>
    /// Every state of the list gets the ratio of the first attack, whatever its own start value is.
    /// </summary>
    void StartCoolTimes(List<ZVMAttackStateData> states, float ratio)
    {
        foreach (var state in states)
        {
            SetStateCoolTime(state.m_StateName, bMax: true, ratio);
        }
    }

    /// <summary>
    /// Makes one counter for each entry of the templet's lists, in the same order, so that an index
    /// fits both. The lists are cleared first because a unit can be loaded again.
    /// </summary>
    void MakeCounters(ZVMUnitTemplet templet)
    {
        var frame = m_UnitFrameData;
        Reset(frame.m_listHitFeedBackCount, templet.m_listHitFeedBack.Count);
        Reset(frame.m_listHitCriticalFeedBackCount, templet.m_listHitCriticalFeedBack.Count);
        Reset(frame.m_listHitEvadeFeedBackCount, templet.m_listHitEvadeFeedBack.Count);
        frame.m_listUnitAccumStateData.Clear();
        for (var i = 0; i < templet.m_listAccumStateChangePack.Count; i++)
        {
            frame.m_listUnitAccumStateData.Add(new());
        }

        static void Reset(List<byte> counters, int count)
        {
            counters.Clear();
            for (var i = 0; i < count; i++)
            {
                counters.Add(0);
            }
        }
    }

    void LoadShipSkills(ZVMUnitTemplet templet)
    {
        m_listShipSkillTemplet.Clear();
        m_listShipSkillStateID.Clear();
        if (templet.m_UnitTempletBase is not { } unit)
        {
            return;
        }

        // In a tutorial dungeon ship skills start with a ratio of 0 instead of 0.3, ready for use.
        var ready = m_ZVMGame.GetGameData() is { } game && ZVMMain.IsTutorialDungeon(game.m_DungeonID).Length > 0;
        for (var slot = 0; slot < unit.GetSkillCount(); slot++)
        {
            if (ZVMShipSkillManager.GetShipSkillTempletByIndex(unit, slot) is not { } skill)
            {
                continue;
            }

            // Every skill found is listed, but only active ones with a known state add a state ID
            // below. The two lists can therefore differ in length, and an index into one does not
            // fit the other.
            m_listShipSkillTemplet.Add(skill);
            if (
                skill.m_ZVM_SKILL_TYPE != ZVM_SKILL_TYPE.NST_SHIP_ACTIVE
                || !IsSet(skill.m_UnitStateName)
                || templet.GetUnitState(skill.m_UnitStateName) is not { } state
            )
            {
                continue;
            }

            m_listShipSkillStateID.Add(state.m_StateID);
            SetStateCoolTime(state, bMax: true, ready ? 0 : ShipSkillStartCool);
        }
    }
}
