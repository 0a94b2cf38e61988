/*
 * Lists the growth steps of one unit and lets the player claim all waiting rewards at once. Open
 * stores the unit and its steps, and Refresh then reads each step's state and resizes the list.
 * The row callback set up in InitUI reads these fields each time a row is filled.
 */
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>A unit's growth goals, with their rewards to claim.</summary>
[ScreenLayout("ab_ui_zvm_ui_collection", "ZVM_UI_POPUP_COLLECTION_ACHIEVEMENT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupCollectionAchievement : Popup<ZVCUIPopupCollectionAchievement>
{
    CellPool<ZVCUICollectionAchievementSlot>? rows;
    int m_iUnitId;
    IReadOnlyList<ZVMUnitMissionStepTemplet> m_MissionStepTempletList = [];
    /// <summary>
    /// Runs parallel to m_MissionStepTempletList: the same index means the same step. Refresh
    /// rebuilds it whole, so whoever replaces the steps must call Refresh before rows are drawn.
    /// </summary>
    List<MissionStateData> m_missionStateDataList = [];

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUICollectionAchievementSlot m_pfbSlot = null!;
    public SceneObject m_objEmpty = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnCompleteAll = null!;
    public PointerTriggers m_etBG = null!;

    /// <summary>An open popup turns to the unit.</summary>
    public void Open(int unitId)
    {
        (m_iUnitId, m_MissionStepTempletList) = (unitId, ZVCUnitMissionManager.GetUnitMissionStepTempletList(unitId));
        Object.Show();
        Refresh();
        // A popup that is already open only changes its content; UIOpened is not run a second
        // time.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void Refresh()
    {
        m_missionStateDataList = [.. m_MissionStepTempletList.Select(step => ZVCUnitMissionManager.GetMissionState(m_iUnitId, step))];
        // One claimable step is enough to unlock the button; with no steps at all it stays locked.
        m_csbtnCompleteAll.SetLock(!m_missionStateDataList.Exists(static one => one.state == MissionState.CAN_COMPLETE));
        m_objEmpty.SetActive(m_missionStateDataList.Count == 0);
        m_LoopScrollRect.TotalCount = m_missionStateDataList.Count;
        m_LoopScrollRect.JumpTo(0);
    }

    protected override void InitUI()
    {
        rows = new(
            m_LoopScrollRect,
            m_pfbSlot,
            (row, index) => row.SetData(m_iUnitId, m_MissionStepTempletList[index], m_missionStateDataList[index]),
            static row => row.Init()
        );
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnCompleteAll, () => ZVCPacketSender.Send_ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ(m_iUnitId));
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }
}
