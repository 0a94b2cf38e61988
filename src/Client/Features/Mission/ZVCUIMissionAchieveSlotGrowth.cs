/*
 * Fills one row of a mission chain and shows the parts that fit the mission's state. Init binds
 * the buttons once; SetData may then run again and again as the row is reused for other missions.
 * The handlers receive the row itself and ask it for its mission at the time of the click.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>One step of a chain of missions.</summary>
public sealed class ZVCUIMissionAchieveSlotGrowth : MissionRow
{
    public SceneObject? m_objComplete;
    public SceneObject? m_objLock;
    public Image? m_imgMissionThumbnail;
    public Label? m_lbMissionNum;
    public Label? m_lbMissionTitle;
    public Label? m_lbMissionDesc;
    public Label? m_lbProgress;
    public Slider? m_sliderProgress;
    public SceneObject? m_objMissionTip;
    public Label? m_lbMissionTip;
    public ZVCUIComStateButton? m_btnProgress;
    public ZVCUIComStateButton? m_btnComplete;
    public ZVCUIComStateButton? m_btnDisable;
    public SceneObject? m_objOutline;

    public delegate void OnClickMASlot(ZVCUIMissionAchieveSlotGrowth slot);

    public void Init(OnClickMASlot onMove, OnClickMASlot onComplete)
    {
        Init();
        SetBindFunction(m_btnProgress, () => onMove(this));
        SetBindFunction(m_btnComplete, () => onComplete(this));
        SetBindFunction(m_btnDisable, static () => Prompts.Say("SI_DP_MISSION_UNAVAILABLE"));
    }

    public void SetData(ZVMMissionTemplet? mission)
    {
        // Leaves the row as it was.
        if (mission is null)
        {
            return;
        }

        // Comes before m_MissionUIData and Progress are read; otherwise they could still belong to
        // the mission this row showed before.
        Take(mission);
        var state = m_MissionUIData;
        // The place within the tab's list, counted from 1: the third mission gives 3, and one not
        // found gives 0.
        var number = ZVMMissionManager.GetMissionTempletListByType(mission.m_MissionTabId).IndexOf(mission) + 1;
        SetImageSprite(m_imgMissionThumbnail, GetMissionThumbnailSprite(mission.m_MissionTabId), bDisableIfSpriteNull: true);
        SetLabelText(m_lbMissionNum, ZVCStringTable.GetString("SI_DP_MISSION_ONE_PARAM", number));
        SetLabelText(m_lbMissionTitle, mission.GetTitle());
        SetLabelText(m_lbMissionDesc, mission.GetDesc());
        SetLabelText(m_lbMissionTip, mission.m_MissionTip.Length > 0 ? mission.GetTip() : "");
        // Capped at the goal, so 12 of 10 reads 10 / 10.
        SetLabelText(m_lbProgress, $"{Math.Min(mission.m_Times, state.progressCount):N0} / {mission.m_Times:N0}");
        m_sliderProgress?.Value = Progress;

        SetGameobjectActive(m_objMissionTip, state.IsMissionOngoing && mission.m_MissionTip.Length > 0);
        SetGameobjectActive(m_objOutline, state.IsMissionOngoing);
        // Needs a shortcut to follow as well as the state ONGOING; without one there is nowhere to
        // lead the player.
        SetGameobjectActive(m_btnProgress, state.state == ZVMMissionManager.MissionState.ONGOING && mission.m_ShortCutType != default);
        SetGameobjectActive(m_objComplete, state.IsMissionCompleted);
        SetGameobjectActive(m_btnComplete, state.IsMissionCanClear);
        SetGameobjectActive(m_objLock, state.IsLocked);
        SetGameobjectActive(m_btnDisable, state.IsLocked);
        Object.SetActive(true);
    }
}
