/*
 * Shows the missions of one tab in a scrolling list, together with a progress panel for one
 * mission group and a slide-in list of that same group. Open stores the two ids and the close
 * callback, then fills the screen through RefreshMission, which can run again whenever mission
 * data changes. Presses on a row follow or claim its mission once SayIfExpired has let it through,
 * while a locked row only gets a spoken reply. Leaving by the back or close button goes through
 * CanClose, which may refuse.
 */
using static Veltrane.Client.ZVCUtil;
using static Veltrane.Client.ZVCUtilString;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>The bar's errands. They bring ingredients; and for the drinks served so far somebody runs for a reward.</summary>
[ScreenLayout("event_riradaz_bar", "POPUP_EVENT_RIRADAZ_BAR_VUDE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupEventBarMission : SingleScreen<ZVCPopupEventBarMission>
{
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIMissionAchieveSlot m_pfbMissionSlot = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnCompleteAll = null!;
    public ZVCUIComStateButton m_csbtnErrandRawardList = null!;
    public ZVCUIComMissionGroup m_comMissionGroup = null!;

    /// <summary>All rewards for drinks served.</summary>
    public ZVCUIEventBarMissionGroupList m_comMissionGroupList = null!;

    /// <summary>
    /// The row callback in InitUI reads this field by index each time a row is filled, so
    /// RefreshMission can swap the whole list without building the pool again.
    /// </summary>
    List<ZVMMissionTemplet> missionTempletList = [];
    int m_errandRewardMissionTabId;
    int m_cocktailRewardMissionGroupId;
    OnClose? m_dOnClose;

    public delegate void OnClose();

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;
    public override string MenuName => "Vude Mission";

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>
    /// False when there is no user data. It sets the lock of the complete-all button and is asked
    /// again before the request is sent.
    /// </summary>
    bool HasCompletable => User is { } user && user.m_MissionData.CheckCompletableMission(user, m_errandRewardMissionTabId);

    public void Open(int errandRewardMissionTabId, int cocktailRewardMissionGroupId, OnClose onClose)
    {
        (m_errandRewardMissionTabId, m_cocktailRewardMissionGroupId, m_dOnClose) = (
            errandRewardMissionTabId,
            cocktailRewardMissionGroupId,
            onClose
        );
        m_objErrandPanel.Hide();
        Object.Show();
        // Ends a list left open or still sliding, so IsOpened is false and the refresh below skips
        // it.
        m_comMissionGroupList.CloseImmediately();
        RefreshMission();
        // RefreshMission asks the list not to start from the first row, so a new opening has to go
        // to the top itself.
        m_LoopScrollRect.JumpTo(0);
        Greet();
        UIOpened();
    }

    public void RefreshMission()
    {
        // Must be replaced before the list gets its new count, because rows are filled from it by
        // index.
        missionTempletList = Sorted(GetMissionTempletListByType(m_errandRewardMissionTabId));
        m_LoopScrollRect.Show(missionTempletList.Count, fromFirst: false);
        m_csbtnCompleteAll.SetLock(!HasCompletable);
        m_comMissionGroup.SetData(m_cocktailRewardMissionGroupId, OnVudeGoErrand, OnVudeCannotGoErrand);
        // A list that is sliding out already counts as closed and is not redrawn.
        if (m_comMissionGroupList.IsOpened)
        {
            m_comMissionGroupList.Refresh();
        }
    }

    public override void OnBackButton()
    {
        if (CanClose())
        {
            base.OnBackButton();
        }
    }

    public override void Hide()
    {
        StopSequences();
        base.Hide();
    }

    public override void CloseInternal()
    {
        StopSequences();
        // The listener is called before the object is hidden, so it runs while this screen is
        // still active.
        m_dOnClose?.Invoke();
        Object.Hide();
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIMissionAchieveSlot>(
            m_LoopScrollRect,
            m_pfbMissionSlot,
            (row, index) => row.SetData(missionTempletList[index], OnClickMove, OnClickComplete, onLocked: OnClickLocked),
            static row => row.Init()
        );
        SetScrollHotKey(m_LoopScrollRect);
        SetBindFunction(m_csbtnClose, OnBackButton);
        SetBindFunction(m_csbtnCompleteAll, OnClickCompleteAll);
        SetBindFunction(m_csbtnErrandRawardList, OnClickShowErrandRward);
        m_comMissionGroup.Init();
        m_comMissionGroupList.Init();
        m_script.Init();
        m_SpineIllust.m_dOnTouch = OnCharacterTouch;
    }

    /// <summary>Nobody leaves while the errand runs, and the list of rewards closes first.</summary>
    bool CanClose()
    {
        // With the errand panel shown the answer is false, whatever the list does; with the panel
        // hidden and the list closed it is true. Only an open list without the panel gets past
        // this: the first back press then closes the list, and the next one may close the screen,
        // even during the slide, since IsClosed is true by then.
        if (m_objErrandPanel.ActiveSelf || m_comMissionGroupList.IsClosed)
        {
            return !m_objErrandPanel.ActiveSelf;
        }

        m_comMissionGroupList.Close();
        return false;
    }

    void OnClickMove(ZVCUIMissionAchieveSlot row)
    {
        if (row.GetZVMMissionTemplet() is { } mission && !SayIfExpired(mission))
        {
            mission.Follow();
        }
    }

    void OnClickComplete(ZVCUIMissionAchieveSlot row)
    {
        if (row.GetZVMMissionTemplet() is { } mission && !SayIfExpired(mission))
        {
            mission.Claim();
        }
    }

    void OnClickLocked(ZVCUIMissionAchieveSlot row)
    {
        if (row.GetZVMMissionTemplet() is not null)
        {
            ZVCUIVoiceManager.StopVoice();
            m_script.Say(GET_STRING_RIRADAZ_VUDE_IGNORE_MISSION);
            PlayRandomAnimation(m_aniMissionNotCompleted);
        }
    }

    bool SayIfExpired(ZVMMissionTemplet mission)
    {
        var isExpired = IsMissionTabExpired(mission.m_MissionTabId, User);
        if (isExpired)
        {
            // The prompt gets RefreshMission as its callback, so that the rows can be read anew
            // once the tab has expired.
            Prompts.Tell("SI_DP_MISSION_EXPIRED", RefreshMission);
        }

        return isExpired;
    }

    void OnClickCompleteAll()
    {
        // Asked again on the press, because the lock dates from the last RefreshMission and the
        // missions may have changed since.
        if (HasCompletable)
        {
            ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(m_errandRewardMissionTabId);
        }
    }

    void OnClickShowErrandRward()
    {
        // While the list slides out IsOpened is false, so a press at that moment opens it again
        // instead of being lost.
        if (m_comMissionGroupList.IsOpened)
        {
            m_comMissionGroupList.Close();
        }
        else
        {
            m_comMissionGroupList.Open(ZVCUIEventBarMissionGroupList.MissionType.MissionGroupId, m_cocktailRewardMissionGroupId);
        }
    }
}
