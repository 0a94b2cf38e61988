/*
 * Holds the race events and tells which race is on, which day of it a moment falls on, and what a
 * win or a loss earns. Load fills the container that Find and GetByTime search. The dates are not
 * in the row: StartDate, EndDate and IndexCount are derived at each read from the event tab with
 * the same id, so the tab table must be loaded too. GetRaceIndex turns a moment into a day number,
 * and RaceIndexValidate holds such a number against the length of the race.
 */
namespace Veltrane.Model;

/// <summary>Two teams race for some days, and each day the player backs one. Team A is shown red, team B blue.</summary>
public sealed partial class ZVMEventRaceTemplet : IZVMTemplet
{
    public int eventId;
    /// <summary>
    /// Text from its own column. Lookups go by eventId, which is the key.
    /// </summary>
    public string eventRaceId = "";
    public int RaceTryItemId;
    /// <summary>
    /// What one try costs, in units of RaceTryItemId. Validate demands more than 0.
    /// </summary>
    public long RaceTryItemValue;
    public string TeamAUnitImageType = "";
    public int TeamAUnitId;
    public string TeamBUnitImageType = "";
    public int TeamBUnitId;
    /// <summary>
    /// GetRacePoint chooses between this score and the next. Validate demands that both are above
    /// 0, so a lost race brings points as well.
    /// </summary>
    public long raceWinTeamScore;
    public long raceLoseTeamScore;
    /// <summary>
    /// Filled by ReadColumns. LoadFromLua rejects a row whose list is empty, so a loaded race has
    /// at least one mission.
    /// </summary>
    public List<int> RaceMissionID = [];
    public ZVM_REWARD_TYPE RaceWinRewardType;
    public int RaceWinRewardItemId;
    public long RaceWinRewardItemValue;
    public ZVM_REWARD_TYPE RaceLoseRewardType;
    public int RaceLoseRewardItemId;
    public long RaceLoseRewardItemValue;
    public ZVM_REWARD_TYPE TeamWinRewardType;
    public int TeamWinRewardItemId;
    public long TeamWinRewardItemValue;
    public ZVM_REWARD_TYPE TeamLoseRewardType;
    public int TeamLoseRewardItemId;
    public long TeamLoseRewardItemValue;
    public string TeamWinMailTitle = "";
    public string TeamWinMailDesc = "";
    public string TeamLoseMailTitle = "";
    public string TeamLoseMailDesc = "";
    public string TeamABubbleHappy = "";
    public string TeamABubbleSad = "";
    public string TeamBBubbleHappy = "";
    public string TeamBBubbleSad = "";

    public static IReadOnlyCollection<ZVMEventRaceTemplet> Values => ZVMTempletContainer<ZVMEventRaceTemplet>.Values;

    public int Key => eventId;

    /// <summary>The dates are the tab's, in service time, and unknown before the sign-in.</summary>
    public DateTime StartDate => EventTab?.EventDateStart ?? default;

    /// <summary>
    /// Without a tab both dates are the default DateTime, which makes IndexCount 0 and leaves no
    /// moment at which the race is on.
    /// </summary>
    public DateTime EndDate => EventTab?.EventDateEnd ?? default;

    /// <summary>The days of the race.</summary>
    public int IndexCount => (EndDate - StartDate).Days;

    /// <summary>
    /// Looked up at each read and not stored, so dates that reach the tab after this table was
    /// loaded are seen here.
    /// </summary>
    ZVMEventTabTemplet? EventTab => ZVMEventTabTemplet.Find(eventId);

    /// <summary>The table is not read at the start, but by whoever shows or holds a race.</summary>
    public static void Load() => TableFiles.Rows(LoadFromLua, "LUA_EVENT_RACE_TEMPLET", "EVENT_RACE_TEMPLET");

    public static ZVMEventRaceTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMEventRaceTemplet();
        // The order matters: the version is checked before the columns are read, and the missions
        // are counted only after ReadColumns has filled the list. If the list cannot be read,
        // ReadColumns is false and the count is not asked for.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) && row.ReadColumns(lua) && row.RaceMissionID.Count > 0 ? row : null;
    }

    public static ZVMEventRaceTemplet? Find(int key) => ZVMTempletContainer<ZVMEventRaceTemplet>.Find(key);

    /// <summary>
    /// The first race in container order that is on at that time, or null.
    /// </summary>
    public static ZVMEventRaceTemplet? GetByTime(DateTime time) => Values.FirstOrDefault(race => race.IsOnRace(time));

    /// <summary>
    /// The start belongs to the race and the end does not, so of two races that meet at 4:00 only
    /// the later one is on at that moment. A missing tab or a tag that is off gives false.
    /// </summary>
    public bool IsOnRace(DateTime current) => EventTab is { EnableByTag: true } && StartDate <= current && current < EndDate;

    /// <summary>The day of the race from 0, or -1 outside it.</summary>
    public int GetRaceIndex(DateTime current) => current < StartDate || current > EndDate ? -1 : (current - StartDate).Days;

    /// <summary>
    /// A race from the 1st to the 8th, both at 4:00, has IndexCount 7 and the days 0 to 6. At the
    /// very moment of EndDate GetRaceIndex gives 7, which this turns down.
    /// </summary>
    public bool RaceIndexValidate(int raceIndex) => raceIndex < IndexCount;

    public long GetRacePoint(bool isWin) => isWin ? raceWinTeamScore : raceLoseTeamScore;

    /// <summary>
    /// The last argument is 0 in both cases, so the whole amount is passed as the second one.
    /// </summary>
    public ZVMItemMiscData GetRaceMiscReward(bool isWin) =>
        isWin ? new(RaceWinRewardItemId, RaceWinRewardItemValue, 0) : new(RaceLoseRewardItemId, RaceLoseRewardItemValue, 0);

    /// <summary>
    /// EventRewards.Free takes an int count, so the long amount from the table must lie in the int
    /// range to come through unchanged.
    /// </summary>
    public ZVMRewardInfo GetTeamWinReward() => EventRewards.Free(ZVM_REWARD_TYPE.RT_MISC, TeamWinRewardItemId, (int)TeamWinRewardItemValue);

    public ZVMRewardInfo GetTeamLoseReward() =>
        EventRewards.Free(ZVM_REWARD_TYPE.RT_MISC, TeamLoseRewardItemId, (int)TeamLoseRewardItemValue);

    /// <summary>
    /// The single &amp; reads each column even after one has failed, and the row counts only if all
    /// were read. The texts are the keys of the table's columns, so the spelling in
    /// m_TameAUnitImageType and m_TameBUnitImageType must stay as long as the table has it.
    /// </summary>
    bool ReadColumns(ZVMLua lua) =>
        lua.GetData("m_EventID", ref eventId)
        & lua.GetData("m_EventRaceID", ref eventRaceId)
        & lua.GetData("m_RaceTryItemID", ref RaceTryItemId)
        & lua.GetData("m_RaceTryItemValue", ref RaceTryItemValue)
        & lua.GetData("m_TameAUnitImageType", ref TeamAUnitImageType)
        & lua.GetData("m_TeamAUnit", ref TeamAUnitId)
        & lua.GetData("m_TameBUnitImageType", ref TeamBUnitImageType)
        & lua.GetData("m_TeamBUnit", ref TeamBUnitId)
        & lua.GetData("m_RaceWinTeamScore", ref raceWinTeamScore)
        & lua.GetData("m_RaceLoseTeamScore", ref raceLoseTeamScore)
        & lua.GetDataList("m_RaceMissionID", out RaceMissionID)
        & lua.GetData("m_RaceWinRewardItemType", out RaceWinRewardType)
        & lua.GetData("m_RaceWinRewardItemID", ref RaceWinRewardItemId)
        & lua.GetData("m_RaceWinRewardItemValue", ref RaceWinRewardItemValue)
        & lua.GetData("m_RaceLoseRewardItemType", out RaceLoseRewardType)
        & lua.GetData("m_RaceLoseRewardItemID", ref RaceLoseRewardItemId)
        & lua.GetData("m_RaceLoseRewardItemValue", ref RaceLoseRewardItemValue)
        & lua.GetData("m_TeamWinRewardItemType", out TeamWinRewardType)
        & lua.GetData("m_TeamWinRewardItemID", ref TeamWinRewardItemId)
        & lua.GetData("m_TeamWinRewardItemValue", ref TeamWinRewardItemValue)
        & lua.GetData("m_TeamLoseRewardItemType", out TeamLoseRewardType)
        & lua.GetData("m_TeamLoseRewardItemID", ref TeamLoseRewardItemId)
        & lua.GetData("m_TeamLoseRewardItemValue", ref TeamLoseRewardItemValue)
        & lua.GetData("m_TeamWinMailTitle", ref TeamWinMailTitle)
        & lua.GetData("m_TeamWinMailDesc", ref TeamWinMailDesc)
        & lua.GetData("m_TeamLoseMailTitle", ref TeamLoseMailTitle)
        & lua.GetData("m_TeamLoseMailDesc", ref TeamLoseMailDesc)
        & lua.GetData("m_TeamABubbleHappy", ref TeamABubbleHappy)
        & lua.GetData("m_TeamABubbleSad", ref TeamABubbleSad)
        & lua.GetData("m_TeamBBubbleHappy", ref TeamBBubbleHappy)
        & lua.GetData("m_TeamBBubbleSad", ref TeamBBubbleSad);
}
