/*
 * Shows the limit break panel for a unit and swaps its button for the way to rearmament once the
 * unit can be rearmed. SetData makes that choice and fills the list of rearmament targets, whose
 * callback stores the chosen unit ID. The rearmament button then passes that ID, with the UID of
 * the unit shown, to the rearmament screen.
 */
namespace Veltrane.Client;

/// <summary>The lab's limit break as a tab of the unit's file. Past the last one it leads on to rearmament.</summary>
public sealed class ZVCUIUnitInfoLimitBreak : Component
{
    long targetUID;
    /// <summary>
    /// Written only by the selection list's callback and read when the player moves on to
    /// rearmament.
    /// </summary>
    int m_iRearmTargetUnitID;

    public ZVCUILabLimitBreak m_Panel = null!;
    public SceneObject m_objRearmUI = null!;
    public ZVCUIRearmamentSubUISelectList m_RearmSubUI = null!;
    public ZVCUIComStateButton m_csbtnRearmament = null!;

    public void Init()
    {
        m_Panel.Init(ZVCPacketSender.Send_Packet_ZVMPacket_LIMIT_BREAK_UNIT_REQ);
        m_RearmSubUI.Init(unitID => m_iRearmTargetUnitID = unitID);
        ZVCUtil.SetBindFunction(m_csbtnRearmament, OnClickMoveToRearmment);
    }

    public void SetData(ZVMUnitData unitData)
    {
        targetUID = unitData.m_UnitUID;
        m_Panel.SetData(unitData);
        var canRearm = ZVCRearmamentUtil.IsCanUseContent() && ZVCRearmamentUtil.IsCanRearmamentUnit(unitData);
        m_objRearmUI.SetActive(canRearm);
        // The two ways exclude each other: the limit break button goes exactly when the rearmament
        // part appears.
        m_Panel.m_csbtnLimitBreak.Object.SetActive(!canRearm);
        if (canRearm)
        {
            m_csbtnRearmament.SetLock(!ZVCContentManager.IsContentsUnlocked(ContentsType.REARM));
            m_RearmSubUI.SetData(unitData.m_UnitID, 0);
        }
    }

    public void OnInventoryChange() => m_Panel.OnInventoryChange();

    public void Clear() => m_Panel.Cleanup();

    void OnClickMoveToRearmment()
    {
        // Checked again at the click, where a locked feature gets its message instead of the
        // screen.
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.REARM))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.REARM);
            return;
        }

        // The target and the unit are handed over before the screen opens.
        ZVCUIRearmament.Instance?.SetReserveRearmData(m_iRearmTargetUnitID, targetUID);
        ZVCUIRearmament.Instance?.Open(ZVCUIRearmament.REARM_TYPE.RT_PROCESS);
    }
}
