/*
 * Puts an unlock condition into words for the player. FindUnlockText picks the text by the type of
 * condition, looks up the stage, unit or mission it names, and gives null when nothing fits. The
 * public overload for a single condition turns that null into an error log and the always-locked
 * text, so its callers can show the result as it is. The overload for a list goes through it for
 * the conditions it keeps and joins the lines. Time and progress are read during the call, so a
 * text holds for that moment.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;

namespace Veltrane.Client;

/// <remarks>What a player must do to open something. The simple forms are for labels.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>
    /// Most keys are this prefix plus the name of the enum member, so renaming a member of
    /// STAGE_UNLOCK_REQ_TYPE changes the key that is looked up.
    /// </summary>
    const string UnlockKey = "SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_";
    const string NotLocked = "잠겨있지 않으므로 여기 들어오면 안됨";

    /// <summary>
    /// Looked up at each read, not stored.
    /// </summary>
    static string AlwaysLockedText => GetString($"{UnlockKey}SURT_ALWAYS_LOCKED");

    public static string GetUnlockConditionRequireDesc(in UnlockInfo unlockInfo, bool bSimple = false)
    {
        // An empty text is not null and is returned as it is, for example for a mission tab whose
        // conditions have all been reached.
        if (FindUnlockText(unlockInfo, bSimple) is { } text)
        {
            return text;
        }

        EngineLog.Error($"UnlockCondition string case not found for :{unlockInfo.eReqType}. using default string.");
        return AlwaysLockedText;
    }

    public static string GetUnlockConditionRequireDesc(ZVMStageTemplet? stageTemplet, bool bSimple = false) =>
        stageTemplet is null ? "" : GetUnlockConditionRequireDesc(stageTemplet.m_UnlockInfo, bSimple);

    /// <summary>A line for each; with <paramref name="bLockedOnly"/> what the player has reached is left out.</summary>
    public static string GetUnlockConditionRequireDesc(IEnumerable<UnlockInfo>? lstUnlockInfo, bool bLockedOnly, bool bSimple = false)
    {
        // A null list counts as empty and gives "". A condition without a text still gets a line,
        // with the always-locked text.
        var lines =
            from info in lstUnlockInfo ?? []
            where !bLockedOnly || !IsReached(info)
            select GetUnlockConditionRequireDesc(info, bSimple);
        // TrimEnd drops the line breaks that empty texts leave at the end; an empty text between
        // two others keeps its blank line.
        return string.Join('\n', lines).TrimEnd();
    }

    /// <summary>Null for a condition that has no text, or names what does not exist.</summary>
    static string? FindUnlockText(UnlockInfo info, bool bSimple)
    {
        // The meaning of the value goes with the type: a level or count for some, the id of a
        // unit, stage, mission or room for others.
        var (type, value) = (info.eReqType, info.reqValue);
        // An arm whose when clause fails lets later arms try. So SURT_CLEAR_STAGE with an unknown
        // stage gets its general text, while SURT_CLEAR_DUNGEON with an unknown id runs down to
        // null. The unit arm covers a range and so depends on the order of the enum's members.
        // SURT_UNLOCK_STAGE calls this method again with the stage's own condition, and a mission
        // tab lists just what is still missing.
        return type switch
        {
            SURT_PLAYER_LEVEL or SURT_CITY_COUNT or SURT_GUILD_LEVEL => GetString($"{UnlockKey}{type}_{UnlockForm(bSimple)}", value),
            >= SURT_UNIT_GET and <= SURT_UNIT_DEVOTION when ZVMUnitManager.GetUnitTempletBase(value) is { } unit => GetString(
                $"{UnlockKey}{type}",
                unit.GetUnitName()
            ),
            SURT_CLEAR_WARFARE when ZVMWarfareTemplet.Find(value) is { } map => GetStageUnlockConditionRequireDesc(
                map.StageTemplet,
                bSimple
            ),
            SURT_CLEAR_PHASE when ZVMPhaseTemplet.Find(value) is { } phase => GetStageUnlockConditionRequireDesc(
                phase.StageTemplet,
                bSimple
            ),
            SURT_CLEAR_DUNGEON when ZVMDungeonManager.GetDungeonTempletBase(value) is { } dungeon => ClearDungeonText(dungeon, bSimple),
            SURT_CLEAR_LAST_STAGE when ZVMStageTemplet.Find(value) is { } stage => ClearAllText(stage),
            SURT_CLEAR_STAGE when ZVMStageTemplet.Find(value) is { } stage => ClearStageText(stage, bSimple),
            SURT_CLEAR_STAGE => GetString($"{UnlockKey}SURT_CLEAR_STAGE"),
            SURT_UNLOCK_STAGE when ZVMStageTemplet.Find(value) is { } stage => FindUnlockText(stage.m_UnlockInfo, bSimple),
            SURT_MISSION_CLEAR when ZVMMissionManager.GetMissionTemplet(value) is { } mission => GetString(
                "SI_DP_UNLOCK_CONDITION_SURT_MISSION_CLEAR_DEFAULT",
                mission.GetTitle()
            ),
            SURT_MISSION_TAB_UNLOCKED when ZVMMissionManager.GetMissionTabTemplet(value) is { } tab => GetUnlockConditionRequireDesc(
                tab.m_UnlockInfo,
                bLockedOnly: true,
                bSimple
            ),
            SURT_START_DATETIME when info.reqDateTime == DateTime.MinValue => Unexpected(
                "STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME 사용 시 reqValueStr 에 시간이 들어가야함 (2020-07-01 04:00)"
            ),
            SURT_START_DATETIME => info.reqDateTime > ServiceTime.Recent ? AlwaysLockedText : Unexpected(NotLocked),
            SURT_INTERVAL => ZVCSynchronizedTime.IsEventTime(info.reqValueStr) ? Unexpected(NotLocked) : AlwaysLockedText,
            SURT_CLEAR_WARFARE_START_DATETIME => InTime(IsReached(info with { eReqType = SURT_START_DATETIME }), SURT_CLEAR_WARFARE),
            SURT_CLEAR_DUNGEON_START_DATETIME => InTime(IsReached(info with { eReqType = SURT_START_DATETIME }), SURT_CLEAR_DUNGEON),
            SURT_CLEAR_WARFARE_INTERVAL => InTime(ZVCSynchronizedTime.IsEventTime(info.reqValueStr), SURT_CLEAR_WARFARE),
            SURT_CLEAR_DUNGEON_INTERVAL => InTime(ZVCSynchronizedTime.IsEventTime(info.reqValueStr), SURT_CLEAR_DUNGEON),
            SURT_CLEAR_PHASE_INTERVAL => InTime(ZVCSynchronizedTime.IsEventTime(info.reqValueStr), SURT_CLEAR_PHASE),
            SURT_NEWBIE_USER => NewPlayerText(info),
            SURT_ALWAYS_LOCKED or SURT_ALWAYS_HIDDEN => AlwaysLockedText,
            SURT_CLEAR_DIVE => Unexpected("UnExpected!"),
            SURT_DIVE_HISTORY_CLEARED when ZVMDiveTemplet.Find(value) is { } dive => ZVCStringTable.GetString(
                "SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_SURT_DIVE_HISTORY_CLEARED",
                dive.IndexID
            ),
            SURT_CLEAR_PALACE when ZVMShadowPalaceTemplet.Find(value) is { } palace => GetString(
                $"{UnlockKey}{type}",
                palace.PALACE_NUM_UI
            ),
            SURT_OPEN_ROOM => RoomText(value),
            _ => null,
        };

        // Words a condition that asks for both a time and a clear. Outside its time the player
        // sees the always-locked text; within it, the text of the clear alone, built from the same
        // value. If both are met there is nothing to ask for, and the null becomes an error in
        // GetUnlockConditionRequireDesc.
        string? InTime(bool isTime, STAGE_UNLOCK_REQ_TYPE clear) =>
            !isTime ? AlwaysLockedText
            : IsReached(new(clear, value)) ? null
            : FindUnlockText(new(clear, value), bSimple);
    }

    /// <summary>Either it is too early, or the player is told for how long it is there.</summary>
    static string NewPlayerText(UnlockInfo info) =>
        !ZVMContentUnlockManager.IsStarted(info)
            ? GetString($"{UnlockKey}SURT_NEWBIE_USER_BEFORE", GetRemainTimeString(ZVMContentUnlockManager.GetConditionStartTime(info), 1))
        : ZVCSynchronizedTime.IsFinished(ZVMContentUnlockManager.GetConditionTimeLimit(info)) ? AlwaysLockedText
        : GetString($"{UnlockKey}SURT_NEWBIE_USER_AFTER", info.reqValue);

    /// <summary>
    /// Judges by the current player. The info may be one put together here, as when the start time
    /// of a combined condition is tested by itself.
    /// </summary>
    static bool IsReached(UnlockInfo info) => ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), info);

    /// <summary>
    /// The last part of a key: for SURT_PLAYER_LEVEL the simple form is
    /// SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_SURT_PLAYER_LEVEL_SIMPLE.
    /// </summary>
    static string UnlockForm(bool bSimple) => bSimple ? "SIMPLE" : "DEFAULT";

    /// <summary>
    /// Returns null so that it can stand as an arm of the switch. The reason is logged here, and
    /// GetUnlockConditionRequireDesc then logs the type and falls back to the always-locked text.
    /// </summary>
    static string? Unexpected(string why)
    {
        EngineLog.Error(why);
        return null;
    }

    static string? RoomText(int roomId)
    {
        // Runs before the room is looked up, as in MoveToOffice.
        ZVCOfficeManager.LoadBuilding();
        // Section and room name are joined by a blank and passed as one argument. A room that is
        // unknown or has no section gives null, and with it the always-locked text.
        return ZVMOfficeRoomTemplet.Find(roomId) is { SectionTemplet: { } section } room
            ? GetString("SI_DP_OFFICE_ROOM_UNLOCK_WARNING", $"{GetString(section.SectionName)} {GetString(room.Name)}")
            : null;
    }
}
