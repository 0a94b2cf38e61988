namespace Veltrane.Client;

/// <summary>What the trim's screens, the world map and the home screen ask about entries, levels and scores.</summary>
public static partial class ZVCUITrimUtility
{
    const string openTag = "DIMENSION_TRIM";

    public static bool OpenTagEnabled => ZVMOpenTagManager.IsOpened(openTag);

    public static int GetClearedTrimLevel(ZVMUserData? userData, int trimId) => userData?.TrimData.GetClearedTrimLevel(trimId) ?? 0;

    /// <summary>The first level that the player has not won yet, or the top one.</summary>
    public static int GetNextLevel(ZVMTrimTemplet? trim) =>
        trim is null ? 0 : Math.Min(trim.MaxTrimLevel, GetClearedTrimLevel(ZVCScenManager.CurrentUserData(), trim.TrimId) + 1);

    public static string NameOf(ZVMTrimTemplet? trim) => TextOf(trim?.TirmGroupName);

    public static string DescriptionOf(ZVMTrimTemplet? trim) => TextOf(trim?.TirmGroupDesc);

    public static Sprite? MapOf(ZVMTrimTemplet? trim) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_TRIM_MAP_IMG", trim?.TrimGroupBGPrefab ?? "", tryParseAssetName: true);

    public static int GetTrimLevelScore(int trimId, int trimLevel) =>
        ZVCScenManager.CurrentUserData()?.TrimData.GetTrimClearData(trimId, trimLevel)?.score ?? 0;

    public static int GetRecommendedPower(int trimLevel) => ZVMTrimPointTemplet.Find(trimLevel)?.RecommendCombatPoint ?? 0;

    /// <summary>The setting that holds the squad for one stage.</summary>
    public static string GetTrimDeckKey(int trimId, int trimDungeonId) => $"TRIM_{trimId}_{trimDungeonId}";

    /// <summary>The entries that are left this week. The number can be negative.</summary>
    public static int GetRemainEnterCount(ZVMTrimIntervalTemplet? trimInterval) =>
        (trimInterval?.WeeklyEnterLimit ?? 0) - (ZVCScenManager.CurrentUserData()?.TrimData.TrimIntervalData.trimTryCount ?? 0);

    public static bool IsEnterCountRemaining(ZVMTrimIntervalTemplet? trimInterval) => GetRemainEnterCount(trimInterval) > 0;

    public static int GetRestoreLimitCount(ZVMTrimIntervalTemplet? trimInterval) => trimInterval?.RestoreLimitCount ?? 0;

    public static int GetRemainRestoreCount(ZVMTrimIntervalTemplet? trimInterval, ZVMUserData? userData) =>
        GetRestoreLimitCount(trimInterval) - (userData?.TrimData.TrimIntervalData.trimRestoreCount ?? 0);

    public static bool IsRestoreEnterCountEnable(ZVMTrimIntervalTemplet? trimInterval, ZVMUserData? userData) =>
        GetRemainRestoreCount(trimInterval, userData) > 0;

    public static int GetRestoreItemReqId(ZVMTrimIntervalTemplet? trimInterval) => trimInterval?.RestoreLimitReqItemId ?? 0;

    /// <summary>Each restore has its own price.</summary>
    public static int GetRestoreItemReqCount(ZVMTrimIntervalTemplet? trimInterval, ZVMUserData? userData) =>
        userData is null
            ? 0
            : trimInterval?.RestoreLimitReqItemCount.ElementAtOrDefault(userData.TrimData.TrimIntervalData.trimRestoreCount) ?? 0;

    /// <summary>When the period ends with which the trims' scene has opened, in UTC.</summary>
    public static DateTime GetRemainDateMsg() =>
        ZVMTrimIntervalTemplet.Find(ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_TRIM()?.TrimIntervalId ?? 0) is { } interval
            ? ZVCSynchronizedTime.ToUtcTime(interval.IntervalTemplet.EndDate)
            : default;

    public static string GetEnterLimitMsg()
    {
        var interval = ZVMTrimIntervalTemplet.Find(ZVCSynchronizedTime.ServiceTime);
        var left = Math.Max(GetRemainEnterCount(interval), 0);
        var text = ZVCStringTable.GetString("SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_WEEK_02", left, interval?.WeeklyEnterLimit ?? 0);
        return $"<color={(left < 1 ? "harm" : "text")}>{text}</color>";
    }

    static string TextOf(string? key) => string.IsNullOrEmpty(key) ? " - " : ZVCStringTable.GetString(key);
}
