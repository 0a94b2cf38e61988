using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

// The step of the guide that the player is on.
public sealed partial class ZVCPopupHamburgerMenu
{
    public SceneObject? m_objTrackMission;
    public Image? m_imgMissionBG;
    public Image? m_imgMissionIcon;
    public Label? m_lbMissionType;
    public Label? m_lbMissionNum;
    public Label? m_lbMissionTitle;
    public Label? m_lbMissionDesc;
    public Label? m_lbProgress;
    public Slider? m_sliderProgress;
    public List<ZVCUISlot> m_lstRewardSlot = [];
    public ZVCUIComStateButton? m_btnQuickMove;
    public ZVCUIComStateButton? m_btnComplete;

    public static void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket) =>
        ZVCUIResult.Instance?.OpenComplexResult(
            sPacket.rewardDate,
            ZVCGameEventManager.IsWaiting() ? ZVCGameEventManager.WaitFinished : null
        );

    /// <summary>A mission that closes a chain stands for all of that chain, and comes after its last.</summary>
    static (int Number, long Progress, long Target) Standing(ZVMMissionTemplet mission)
    {
        if (mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.GROWTH_COMPLETE)
        {
            var steps = GetMissionTempletListByType(GetMissionTemplet(mission.m_MissionRequire)?.m_MissionTabId ?? 0).Count;
            return (steps + 1, steps, steps);
        }

        var number = GetMissionTempletListByType(mission.m_MissionTabId).IndexOf(mission) + 1;
        return (number, Math.Min(GetMissionStateData(mission).progressCount, mission.m_Times), mission.m_Times);
    }

    void InitMission()
    {
        m_lstRewardSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_btnQuickMove, OnBtnQuickMove);
        ZVCUtil.SetBindFunction(m_btnComplete, OnBtnQuickMove);
    }

    void SetMissionTab()
    {
        if (GetTrackingMissionTemplet() is null)
        {
            SetDefaultTrackingMissionToGrowthMission();
        }

        var isTaught =
            ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU)
            && ZVCTutorialManager.TutorialCompleted(TutorialStep.Achieventment);
        var mission = isTaught ? GetTrackingMissionTemplet() : null;
        SetGameobjectActive(m_objTrackMission, mission is not null);
        if (mission is null)
        {
            return;
        }

        var (number, progress, target) = Standing(mission);
        SetImageSprite(m_imgMissionBG, ZVCUtil.GetMissionThumbnailSprite(mission), bDisableIfSpriteNull: true);
        SetImageSprite(m_imgMissionIcon, ZVCUtil.GetGrowthMissionHamburgerIconSprite(mission), bDisableIfSpriteNull: true);
        SetLabelText(m_lbMissionType, mission.GetGrowthTypeName());
        SetLabelText(m_lbMissionNum, ZVCStringTable.GetString("SI_DP_POPUP_HAMBER_MENU_MISSION_TITLE_DESC_01", number));
        SetLabelText(m_lbMissionTitle, mission.GetTitle());
        SetLabelText(m_lbMissionDesc, mission.GetDesc());
        SetLabelText(m_lbProgress, $"{progress} / {target}");
        m_sliderProgress?.Value = (float)progress / Math.Max(target, 1);
        MissionRow.ShowRewards(m_lstRewardSlot, mission);
        SetGameobjectActive(m_btnQuickMove, progress < target && mission.m_ShortCutType != ZVM_SHORTCUT_TYPE.SHORTCUT_NONE);
        SetGameobjectActive(m_btnComplete, progress >= target);
    }

    void OnBtnQuickMove() => ZVCPopupHamburgerMenuSimpleButton.Leave(BtnQuickMove);

    void BtnQuickMove()
    {
        if (GetTrackingMissionTemplet() is not { } mission)
        {
            return;
        }

        if (GetMissionStateData(mission).IsMissionCanClear)
        {
            ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_REQ(mission.m_MissionTabId, mission.m_GroupId, mission.m_MissionID);
        }
        else
        {
            GoTo(mission.m_ShortCutType, mission.m_ShortCut);
        }
    }
}
