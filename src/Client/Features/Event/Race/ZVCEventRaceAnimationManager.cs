/*
 * Keeps the rows of the race event table in memory, grouped by event type, and answers questions
 * about one type. LoadFromLua has to run first; until then, and after Drop, Find gives null and
 * the getters their fallbacks. Capacity, limits and time are read from the runner's row, which
 * Runner picks out of the list.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The race events, each with its rows. Whoever shows a race loads them.</summary>
public static class ZVCEventRaceAnimationManager
{
    static Dictionary<RaceEventType, List<ZVCEventRaceAnimationTemplet>> m_dicRaceEventSet = [];

    public static bool DataExist => m_dicRaceEventSet.Count > 0;

    public static bool LoadFromLua()
    {
        // The whole set is replaced, so loading again, as ResetPosition does, piles up no rows.
        m_dicRaceEventSet = ZVMTempletLoader
            .LoadCommonPath(
                "AB_SCRIPT",
                "LUA_EVENT_RACE_ANIMATION_TEMPLET",
                "EVENT_RACE_ANIMATION_TEMPLET",
                ZVCEventRaceAnimationTemplet.LoadFromLua
            )
            .GroupBy(static row => row.Key)
            .ToDictionary(static kind => kind.Key, static kind => kind.ToList());
        return true;
    }

    public static List<ZVCEventRaceAnimationTemplet>? Find(RaceEventType raceEventType) =>
        m_dicRaceEventSet.GetValueOrDefault(raceEventType);

    public static int GetMaxCount(RaceEventType raceEventType) => Runner(raceEventType)?.m_MaxCount ?? 0;

    public static int GetMinIndex(RaceEventType raceEventType) => Runner(raceEventType)?.m_MinIndex ?? 0;

    /// <summary>
    /// Without a runner's row there is no upper bound, unlike the other getters, which then give 0.
    /// </summary>
    public static int GetMaxIndex(RaceEventType raceEventType) => Runner(raceEventType)?.m_MaxIndex ?? int.MaxValue;

    public static int GetCapacity(RaceEventType raceEventType) => Runner(raceEventType)?.m_SlotCapacity ?? 0;

    /// <summary>Seconds that the runner needs for it.</summary>
    public static float GetTotalTime(RaceEventType raceEventType) =>
        Runner(raceEventType) is { } runner
            ? new ZVCAnimationInstance(
                null,
                null,
                ZVCAnimationEventManager.Find(runner.m_AnimationEventSetID),
                Vector3.Zero,
                Vector3.UnitX
            ).GetTotalEventAnimationTime()
            : 0;

    /// <summary>
    /// The first row without a target object; null if the type is unknown or has obstacles only.
    /// </summary>
    static ZVCEventRaceAnimationTemplet? Runner(RaceEventType raceEventType) => Find(raceEventType)?.Find(static row => row.IsRunner);

    [DropsTables]
    static void Drop() => m_dicRaceEventSet = [];
}
