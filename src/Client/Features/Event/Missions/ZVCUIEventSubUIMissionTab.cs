namespace Veltrane.Client;

/// <summary>One of several tabs of an event's missions.</summary>
public sealed class ZVCUIEventSubUIMissionTab : Component
{
    public ZVCUIComToggle m_tglButton = null!;
    public SceneObject? m_objOn;
    public SceneObject? m_objOnLock;
    public SceneObject? m_objOff;
    public SceneObject? m_objOffLock;
    public SceneObject? m_objReddot;
    public SceneObject? m_objOffComplete;

    ZVMMissionTabTemplet tab = null!;
    Action<int, bool>? dOnSelectTab;

    public bool Locked { get; private set; }

    public bool Completed { get; private set; }

    public void SetData(ZVMMissionTabTemplet tabTemplet, ZVCUIComToggleGroup group, Action<int, bool> onSelectTab)
    {
        (tab, dOnSelectTab) = (tabTemplet, onSelectTab);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglButton, OnSelected);
        m_tglButton.SetToggleGroup(group);
        m_tglButton.SetTitleText(tab.GetDesc());
        CheckTabState();
        UpdateReddot();
    }

    void CheckTabState()
    {
        Locked = Completed = false;
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        Completed = ZVMMissionManager.GetMissionTempletListByType(tab.m_tabID).TrueForAll(user.m_MissionData.IsMissionCompleted);
        Locked = !ZVMMissionManager.CheckMissionTabUnlocked(tab.m_tabID, user);
        ZVCUtil.SetGameobjectActive(m_objOn, !Locked);
        ZVCUtil.SetGameobjectActive(m_objOff, !Locked);
        ZVCUtil.SetGameobjectActive(m_objOnLock, Locked);
        ZVCUtil.SetGameobjectActive(m_objOffLock, Locked);
        ZVCUtil.SetGameobjectActive(m_objOffComplete, Completed);
        m_tglButton.SetLock(Locked && !tab.m_VisibleWhenLocked);
        // A click on a closed tab says what would open it.
        m_tglButton.m_bGetCallbackWhileLocked = true;
    }

    void UpdateReddot() =>
        ZVCUtil.SetGameobjectActive(
            m_objReddot,
            !Locked
                && !Completed
                && ZVCScenManager.CurrentUserData() is { } user
                && user.m_MissionData.CheckCompletableMission(user, tab.m_tabID)
        );

    void OnSelected(bool bSet)
    {
        if (Locked && ZVCScenManager.CurrentUserData() is { } user)
        {
            if (ZVMMissionManager.GetMissionTabUnlockCondition(tab.m_tabID, user) is { Length: > 0 } condition)
            {
                ZVCPopupMessageManager.AddPopupMessage(condition);
            }

            if (!tab.m_VisibleWhenLocked)
            {
                return;
            }
        }

        dOnSelectTab?.Invoke(tab.m_tabID, bSet);
    }
}
