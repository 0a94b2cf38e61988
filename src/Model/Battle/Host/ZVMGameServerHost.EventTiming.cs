/*
 * Decides whether a dungeon event or a dungeon's own unit is due. DungeonEventTimer joins the wave
 * clock, boss HP, tags, warfare map and time gap with &&, so the first condition that fails ends
 * the check. A boss or tag condition left at zero or empty counts as met. CheckRespawnable comes
 * through here too, with a unit's last respawn and last death as the two last times.
 */
namespace Veltrane.Model;

public abstract partial class ZVMGameServerHost
{
    /// <summary>Whether an event, or a unit of the dungeon, may come now. The last times are -1 before the first time.</summary>
    protected bool DungeonEventTimer(
        ZVMDungeonEventTiming cZVMDungeonEventTiming,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        float fLastEventTime,
        float fLastEventEndTime
    )
    {
        // After a wave has ended, the time counts from its end: with m_GameTime 95 and
        // m_PrevWaveEndTime 80, EventTimeCheck sees 15. The gap check uses m_GameTime itself, so
        // gaps run on across waves.
        var (timing, runtime) = (cZVMDungeonEventTiming, m_ZVMGameRuntimeData);
        // Every wave has a clock of its own.
        var time = runtime.m_PrevWaveEndTime > 0 ? runtime.m_GameTime - runtime.m_PrevWaveEndTime : runtime.GetGamePlayTime();
        return timing.EventTimeCheck(time)
            && IsBossHPRight(timing, eZVM_TEAM_TYPE)
            && AreTagsRight(timing)
            && IsWarfareMapRight(timing)
            && HasGapPassed(timing, fLastEventTime, fLastEventEndTime);
    }

    /// <summary>
    /// With this default answer, a live tag of two or more characters blocks its event in PVE, and
    /// a die tag never does. Overrides supply the real state.
    /// </summary>
    protected virtual bool CheckWarfareDungeonExist(string dungeonTag) => false;

    bool IsBossHPRight(ZVMDungeonEventTiming timing, ZVM_TEAM_TYPE team)
    {
        if (timing.m_fEventBossHPLess <= 0 && timing.m_fEventBossHPUpper <= 0)
        {
            return true;
        }

        // Both bounds are strict and both must hold when set: with Less 0.5 and Upper 0.2, a rate
        // of 0.3 passes, while 0.5 and 0.2 fail.
        var rate = GetLiveShipHPRate(team);
        if (
            (timing.m_fEventBossHPLess > 0 && rate >= timing.m_fEventBossHPLess)
            || (timing.m_fEventBossHPUpper > 0 && rate <= timing.m_fEventBossHPUpper)
        )
        {
            return false;
        }
        // One-time events can ignore a boss that had already lost that much HP before the battle.
        return timing
                is not {
                    // Only a timing that matches all three goes on to the boss; others pass. With
                    // Less 0.5, a boss whose m_fInitHP is not above GetMaxHP(0.5) then blocks the
                    // event.
                    m_fEventBossHPLess: > 0,
                    m_fEventIgnoreBossInitHPLess: true,
                    m_ZVM_DUNGEON_EVENT_TYPE: ZVM_DUNGEON_EVENT_TYPE.NDET_ONE_TIME
                }
            || GetLiveBossUnit(team) is not { } boss
            || boss.m_UnitFrameData.m_fInitHP > boss.GetMaxHP(timing.m_fEventBossHPLess);
    }

    /// <summary>
    /// The first three are thresholds that a count below 1 switches off. The live deck tag works
    /// the other way round: a single death under it blocks the event.
    /// </summary>
    bool AreTagsRight(ZVMDungeonEventTiming timing) =>
        (timing.m_EventDieUnitTagCount < 1 || GetDieUnitRespawnTag(timing.m_EventDieUnitTag) >= timing.m_EventDieUnitTagCount)
        && (timing.m_EventDieDeckTagCount < 1 || GetDieDeckRespawnTag(timing.m_EventDieDeckTag) >= timing.m_EventDieDeckTagCount)
        && (timing.m_EventTagCount < 1 || GetEventTag(timing.m_EventTag) >= timing.m_EventTagCount)
        && (timing.m_EventLiveDeckTag.Length == 0 || GetDieDeckRespawnTag(timing.m_EventLiveDeckTag) == 0);

    /// <summary>
    /// Tags of one character or none count as unset.
    /// </summary>
    bool IsWarfareMapRight(ZVMDungeonEventTiming timing) =>
        !IsPVE()
        || (
            (timing.m_EventDieWarfareDungeonTag.Length <= 1 || !CheckWarfareDungeonExist(timing.m_EventDieWarfareDungeonTag))
            && (timing.m_EventLiveWarfareDungeonTag.Length <= 1 || CheckWarfareDungeonExist(timing.m_EventLiveWarfareDungeonTag))
        );

    bool HasGapPassed(ZVMDungeonEventTiming timing, float lastStart, float lastEnd)
    {
        var now = m_ZVMGameRuntimeData.m_GameTime;
        // With a gap of 10 and a last start at 30, NDET_TIME is due again at 40;
        // NDET_DIE_AFTER_TIME measures from the last end instead. A last start of 0 still counts
        // as not begun for these two, but uses up a one-time event.
        return timing.m_ZVM_DUNGEON_EVENT_TYPE switch
        {
            ZVM_DUNGEON_EVENT_TYPE.NDET_TIME => lastStart <= 0 || now - lastStart >= timing.m_fEventTimeGap,
            ZVM_DUNGEON_EVENT_TYPE.NDET_DIE_AFTER_TIME => lastStart <= 0 || now - lastEnd >= timing.m_fEventTimeGap,
            ZVM_DUNGEON_EVENT_TYPE.NDET_ONE_TIME => lastStart < 0,
            _ => true,
        };
    }
}
