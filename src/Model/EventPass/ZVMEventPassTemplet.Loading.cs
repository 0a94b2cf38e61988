/*
 * Reads the pass rows and checks them in stages. LoadFromLUA rejects rows with missing columns,
 * PostJoin checks the interval, and Validate reports the first fault in the dates, amounts and
 * linked ids. Validate looks into the mission groups, the misc items and the other passes, so all
 * of these must be loaded before it.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventPassTemplet
{
    public static void LoadFromLua() => TableFiles.Rows(LoadFromLUA, "LUA_EVENT_PASS_TEMPLET", "EVENT_PASS_TEMPLET");

    public static ZVMEventPassTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMEventPassTemplet { m_ShortCutType = lua.GetEnum("m_ShortCutType", ZVM_SHORTCUT_TYPE.SHORTCUT_NONE) };
        // Judged only after the tag check, but read first, so that both error messages can name
        // the pass id.
        var isComplete = row.ReadColumns(lua);
        // The tag column is demanded only where the data format has it; elsewhere the row loads
        // without one.
        if (
            ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_EVENTPASS)
            && !lua.GetData("m_OpenTag", ref row.m_OpenTag)
        )
        {
            Log.Error($"[EventPassTemplet] ID[{row.EventPassId}] - no OpenTag");
            return null;
        }

        return lua.Expect(isComplete, $"[EventPassTemplet] data is invalid, event pass id: {row.EventPassId}") ? row : null;
    }

    /// <summary>
    /// The interval is looked up during this call, so the intervals must have arrived by then.
    /// </summary>
    public void PostJoin()
    {
        ZVMTempletError.Require(HasInterval, $"[EventPass:{Key}] invalid interval id:{dateStrId}");
        ZVMTempletError.Require(!IntervalTemplet.IsRepeatDate, $"[EventPass:{Key}] 반복 기간설정 사용 불가. id:{dateStrId}");
    }

    public void Validate()
    {
        // A pass closed by its tag is not checked at all. For an open one, a date fault hides any
        // other, as FindFault runs only when the dates are in order.
        if (EnableByTag && (FindDateFault() ?? FindFault()) is { } fault)
        {
            ZVMTempletError.Add(fault);
        }
    }

    /// <summary>
    /// False when dateStrId matches no interval, since IntervalTemplet then falls back to
    /// Unuseable.
    /// </summary>
    bool HasInterval => IntervalTemplet != ZVMIntervalTemplet.Unuseable;

    string Dates => $"eventPassId: {Key}, startDate: {EventPassStartDate:s}, endDate: {EventPassEndDate:s}";

    /// <summary>
    /// The single &amp; keeps reading after a failure, so the row is filled as far as its columns
    /// go. The two products read their own columns, with the prefixes CorePass and CorePassPlus.
    /// </summary>
    bool ReadColumns(ZVMLua lua) =>
        lua.GetData("EventPassID", ref EventPassId)
        & lua.GetData("EventPassTitleStrID", ref EventPassTitleStrId)
        & lua.GetData("EventPassMainRewardType", out EventPassMainRewardType)
        & lua.GetData("EventPassMainReward", ref EventPassMainReward)
        & CorePassProduct.Load(lua)
        & CorePassPlusPrdouct.Load(lua)
        & lua.GetData("PassMaxLevel", ref PassMaxLevel)
        & lua.GetData("PassLevelUpExp", ref PassLevelUpExp)
        & lua.GetData("PassRewardGroupID", ref PassRewardGroupId)
        & lua.GetData("DailyMissionGroupID", ref DailyMissionGroupId)
        & lua.GetData("DailyMissionMaxSlot", ref DailyMissionMaxSlot)
        & lua.GetData("DailyMissionClearCount", ref DailyMissionClearCount)
        & lua.GetData("DailyMissionClearRewardExp", ref DailyMissionClearRewardExp)
        & lua.GetData("WeeklyMissionGroupID", ref WeeklyMissionGroupId)
        & lua.GetData("WeeklyMissionMaxSlot", ref WeeklyMissionMaxSlot)
        & lua.GetData("WeeklyMissionClearCount", ref WeeklyMissionClearCount)
        & lua.GetData("WeeklyMissionClearRewardExp", ref WeeklyMissionClearRewardExp)
        & lua.GetData("PassLevelUpMiscID", ref PassLevelUpMiscId)
        & lua.GetData("PassLevelUpMiscCount", ref PassLevelUpMiscCount)
        & lua.GetData("CorePassDiscountPercent", ref CorePassDiscountPercent)
        & lua.GetData("m_ShortCut", ref m_ShortCut)
        & lua.GetData("m_DateStrID", ref dateStrId);

    // Before the sign-in there are no dates to find fault with.
    string? FindDateFault()
    {
        if (!HasInterval)
        {
            return null;
        }

        // Equal dates are a fault too, as the pass would have no duration.
        if (EventPassStartDate >= EventPassEndDate)
        {
            return $"[EvetPass] 시작 시간이 종료시간 보다 크거나 같습니다. {Dates}";
        }

        // Passes may overlap but not share an exact start or end. If one runs from day 1 to 30,
        // another from day 20 to 50 is accepted, and one from day 10 to 30 is reported. The other
        // pass counts even if its own tag is closed.
        var twin = ZVMTempletContainer<ZVMEventPassTemplet>.Find(other =>
            other != this && (other.EventPassStartDate == EventPassStartDate || other.EventPassEndDate == EventPassEndDate)
        );
        return twin is null ? null : $"[EventPass] 이벤트 패스 시작 혹은 종료 시간이 동일한 내역이 있습니다. {Dates}중복된 {twin.Dates}";
    }

    /// <summary>
    /// Stops at the first fault. Levels are found by dividing by PassLevelUpExp, so it must be
    /// above 0. The mission groups only have to exist here; their rows are checked by
    /// ZVMEventPassMissionGroupTemplet. The price of a level needs a known misc item and a count of
    /// at least 1.
    /// </summary>
    string? FindFault() =>
        PassLevelUpExp <= 0 || PassMaxLevel <= 0 ? $"[EventPassTemplet:{Key}] PassLevelUpExp:{PassLevelUpExp} PassMaxLevel:{PassMaxLevel}"
        : ZVMEventPassMissionGroupTemplet.GetMissionGroupData(EventPassMissionType.Daily, DailyMissionGroupId) is null
            ? $"[EventPass] 일일 미션 그룹 데이터가 존재하지 않습니다. dailyMissionGroupId: {DailyMissionGroupId}"
        : ZVMEventPassMissionGroupTemplet.GetMissionGroupData(EventPassMissionType.Weekly, WeeklyMissionGroupId) is null
            ? $"[EventPass] 주간 미션 그룹 데이터가 존재하지 않습니다. weeklyMissionGroupId: {WeeklyMissionGroupId}"
        : ZVMItemManager.GetItemMiscTempletByID(PassLevelUpMiscId) is null
            ? $"[EventPass] 패스 레벨업 misc id가 유효하지 않습니다. misc id: {PassLevelUpMiscId}"
        : PassLevelUpMiscCount <= 0 ? $"[EventPass] 패스 레벨업 misc count가 유효하지 않습니다. count: {PassLevelUpMiscCount}"
        : null;
}
