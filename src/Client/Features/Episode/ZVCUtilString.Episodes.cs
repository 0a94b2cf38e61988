using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.EPISODE_CATEGORY;

namespace Veltrane.Client;

/// <remarks>What episodes and stages are called.</remarks>
public static partial class ZVCUtilString
{
    public static string GetEpisodeCategory(EPISODE_CATEGORY category) =>
        category switch
        {
            EC_SUPPLY => GetEpisodeCategoryEx1(category),
            >= EC_MAINSTREAM and < EC_COUNT => GetString($"SI_DP_EPISODE_CATEGORY_{category}"),
            _ => GetString("SI_DP_EPISODE_CATEGORY_EC_DEFAULT"),
        };

    /// <summary>The category's name in the menu of operations.</summary>
    public static string GetEpisodeCategoryEx1(EPISODE_CATEGORY category) =>
        GetString(
            category switch
            {
                EC_MAINSTREAM => "SI_OPERATION_MENU_TEXT_MAINSTREAM",
                EC_DAILY => "SI_OPERATION_MENU_TEXT_DAILYMISSION",
                EC_VELTRANECASE => "SI_OPERATION_MENU_TEXT_VELTRANECASE",
                EC_SIDESTORY => "SI_OPERATION_MENU_TEXT_ANOTHERSTORY3",
                EC_FIELD => "SI_OPERATION_MENU_TEXT_FREECONTRACT",
                EC_EVENT => "SI_OPERATION_MENU_TEXT_EVENT",
                EC_SUPPLY => "SI_OPERATION_MENU_TEXT_SUPPLYMISSION",
                EC_CHALLENGE => "SI_OPERATION_MENU_TEXT_CHALLENGE",
                _ => "SI_DP_EPISODE_CATEGORY_EC_DEFAULT",
            }
        );

    public static string GetEpisodeName(EPISODE_CATEGORY category, string episodeName, string episodeTitle) =>
        category == EC_DAILY
            ? GetString("SI_DP_EPISODE_NAME_EC_DAILY", episodeName, "").TrimEnd()
            : GetString("SI_DP_EPISODE_NAME_DEFAULT", episodeTitle, category == EC_CHALLENGE ? "" : episodeName).TrimEnd();

    /// <summary>The main story counts from 0: the id 1 is kept for a prologue.</summary>
    public static string GetEpisodeTitle(ZVMEpisodeTemplet? episode, ZVMStageTemplet? stageTemplet) =>
        episode is null || stageTemplet is null ? ""
        : episode.m_EPCategory == EC_MAINSTREAM ? GetString("SI_DP_EPISODE_TITLE", stageTemplet.EpisodeId - 1)
        : episode.GetEpisodeTitle();

    public static string GetEpisodeNumber(ZVMEpisodeTemplet? episode, ZVMStageTemplet? stageTemplet) =>
        episode is null || stageTemplet is null ? ""
        : episode.m_EPCategory == EC_DAILY ? GetDailyDungeonLVDesc(stageTemplet.m_StageUINum)
        : stageTemplet.Number;

    public static string GetDailyDungeonLVDesc(int stageIndex) => GetString("SI_DP_DAILY_DUNGEON_LV_DESC", stageIndex);

    /// <summary>For a stage that is closed today: that it is, and on which day it opens.</summary>
    public static string GetClosedTodayDesc(ZVMStageTemplet stage)
    {
        var today = DailyReset.CalcLastReset(ServiceTime.Now);
        var next = Enumerable.Range(1, 7).Select(days => today.AddDays(days).DayOfWeek).First(stage.EnterableDays.Contains);
        return GetString("SI_STAGE_OPENS_ON", GetString("SI_DP_DAILY_CHECK_DAY"), GetDayString(next));
    }
}
