/*
 * Draws the points gauge of the repeat tabs. SetUIByTab calls ShowPoints when the tab is daily or
 * weekly; that sets title, score, slider and boxes, and ends with the reset time. From then on
 * OnFrame renews only the time text, about once a second, while m_objResetTime is active. Title,
 * background and countdown follow Period, which is read from the current tab.
 */
namespace Veltrane.Client;

// The daily and the weekly tab: a gauge of points with its boxes, and the time until all begins anew.
public sealed partial class ZVCUIMissionAchievement
{
    public SceneObject m_ZVM_UI_MISSION_LIST_REPEAT_POINT = null!;
    public Label m_MISSION_REPEAT_TYPE_TITLE = null!;
    public Label m_MISSION_REPEAT_SCORE = null!;
    public Image m_MISSION_REPEAT_BG = null!;
    public Slider m_ZVM_UI_MISSION_REPEAT_POINT_SLIDER = null!;
    public List<ZVCUIMissionAchieveRepeatBox> m_lstRepeatBox = [];
    public SceneObject m_objResetTime = null!;
    public Label m_MISSION_REPEAT_TIME_TEXT = null!;

    readonly FrameTimer everySecond = new();

    /// <summary>
    /// Whatever is not weekly counts as a day, even when there is no current tab, so the value
    /// means something only on a tab with points.
    /// </summary>
    ZVMTime.TimePeriod Period =>
        CurrentTab?.m_MissionType == ZVM_MISSION_TYPE.REPEAT_WEEKLY ? ZVMTime.TimePeriod.Week : ZVMTime.TimePeriod.Day;

    protected override void OnFrame()
    {
        if (m_objResetTime.IsActive && everySecond.IsDue())
        {
            ShowResetTime();
        }
    }

    /// <summary>A reached box claims the first that is still closed; any other tells what it holds.</summary>
    static void OnClickDailyBox(ZVMMissionTemplet box)
    {
        if (ZVCUIMissionAchieveRepeatBox.StateOf(box) == ZVCUIMissionAchieveRepeatBox.REPEAT_BOX_STATE.INTRO)
        {
            ZVMMissionManager.GetMissionTemplet(ZVMMissionManager.GetMissionData(box)!.mission_id)?.Claim();
        }
        else if (box.m_MissionReward.Count > 0)
        {
            ZVCUISlotListViewer.GetNewInstance()?.OpenMissionRewardList([.. box.m_MissionReward]);
        }
    }

    void ShowPoints(ZVMMissionTabTemplet tab)
    {
        var isWeekly = Period == ZVMTime.TimePeriod.Week;
        var boxes = MissionLists.GetRepeatMissionTempletByTab(tab);
        var points = ZVMMissionManager.GetRepeatMissionDataTimes(tab.m_MissionType);
        var item = ZVMItemManager.GetItemMiscTempletByID(isWeekly ? ZVMMain.IMI_WEEKLY_REPEAT_POINT : ZVMMain.IMI_DAILY_REPEAT_POINT);
        // The last box sets the full scale, so the boxes must come in rising order. With boxes at
        // 20, 60 and 100 and a score of 50 the slider stands at 0.5 and the first box at 0.2. The
        // floor of 1 keeps the divisions valid when there are no boxes.
        var most = (float)Math.Max(boxes.LastOrDefault()?.m_Times ?? 1, 1);
        m_MISSION_REPEAT_TYPE_TITLE.Text = item?.GetItemName() ?? "";
        m_MISSION_REPEAT_BG.Sprite = MissionSprites.Get($"AB_UI_ZVM_UI_MISSION_REPEAT_TOP_BG_{(isWeekly ? "WEEKLY" : "DAILY")}");
        m_MISSION_REPEAT_SCORE.Text = $"{points}";
        m_ZVM_UI_MISSION_REPEAT_POINT_SLIDER.Value = points / most;
        foreach (var (index, widget) in m_lstRepeatBox.Index())
        {
            // Widgets beyond the number of boxes are hidden, and boxes beyond the number of
            // widgets are not drawn.
            widget.Object.SetActive(index < boxes.Count);
            if (boxes.ElementAtOrDefault(index) is { } box)
            {
                widget.SetData(box, OnClickDailyBox);
                widget.Object.AnchorMin = widget.Object.AnchorMax = new(box.m_Times / most, 0.5f);
            }
        }

        ShowResetTime();
    }

    void ShowResetTime() =>
        m_MISSION_REPEAT_TIME_TEXT.Text = ZVCUtilString.GetResetTimeString(ZVCSynchronizedTime.GetServerUTCTime(), Period, 3);
}
