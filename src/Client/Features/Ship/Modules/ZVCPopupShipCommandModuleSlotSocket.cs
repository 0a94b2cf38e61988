/*
 * Draws one socket from the ship record and lets the player change its lock. A click leads to a
 * confirmation, then Lock raises m_bLockChanged and sends the request, and the next SetData shows
 * the result. SetData looks the option up by module and socket index each time; a missing module
 * or socket gives null, which is written as an empty socket.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>A socket's option; in the module that is being worked on also its lock, and the option that has been drawn for it.</summary>
public sealed class ZVCPopupShipCommandModuleSlotSocket : Component
{
    ZVMUnitData ship = new();
    ZVMShipCmdSlot? m_curSlotData;
    int m_moduleIndex;
    int m_socketIndex;

    /// <summary>The player has asked for the lock to change, and the reply is to be shown with its motion.</summary>
    bool m_bLockChanged;

    public Label m_lbSocketNum = null!;
    public Label m_lbOptionCurrent = null!;
    public SceneObject m_objCurrentMax = null!;
    public SceneObject m_objLocked = null!;
    public SceneObject? m_objAfter;
    public Label? m_lbOptionAfter;
    public SceneObject? m_objAfterMax;
    public ZVCUIComStateButton? m_btnLock;
    public SceneObject? m_objFocusLine;
    public Animator? m_Ani;

    public static string TextOf(ZVMShipCmdSlot option) => ZVCUtilString.GetSlotOptionString(option, "[{0}] {1}");

    public void SetData(ZVMUnitData shipData, int moduleIndex, int socketIndex, ZVMShipCmdSlot? drawn, bool isSelected)
    {
        // Taken before m_curSlotData is replaced, so the old lock can be compared with the new
        // one.
        var wasLocked = m_curSlotData is { isLock: true };
        (ship, m_moduleIndex, m_socketIndex) = (shipData, moduleIndex, socketIndex);
        m_curSlotData = ship.ShipCommandModule.ElementAtOrDefault(moduleIndex)?.slots.ElementAtOrDefault(socketIndex);
        var (group, isLocked) = (
            ZVMShipManager.GetModuleTemplet(ship, moduleIndex)?.GroupOf(socketIndex) ?? 0,
            m_curSlotData is { isLock: true }
        );
        m_lbSocketNum.Text = $"{socketIndex + 1}";
        Write(m_lbOptionCurrent, m_objCurrentMax, m_curSlotData, GetString("SI_SHIP_SOCKET_EMPTY"));
        Write(m_lbOptionAfter, m_objAfterMax, drawn, "-");
        m_objAfter?.SetActive(isSelected && !isLocked);
        // In the selected module the lock button shows this state instead.
        m_objLocked.SetActive(isLocked && !isSelected);
        m_btnLock?.Object.SetActive(isSelected);
        m_btnLock?.Select(isLocked, bForce: true, bImmediate: true);
        m_objFocusLine?.SetActive(isSelected && !isLocked);
        if (m_bLockChanged && isLocked != wasLocked)
        {
            m_Ani?.Play(isLocked ? "UNLOCK_TO_LOCK" : "LOCK_TO_UNLOCK");
        }

        // Cleared on each call, changed lock or not, so one request gives at most one motion. A
        // lock that changes without a request from here is shown without it.
        m_bLockChanged = false;

        // Uses group from the enclosing method, so that has to be set first. A null label or mark
        // is skipped, which lets a socket without the drawn-option controls share this code.
        void Write(Label? label, SceneObject? maxMark, ZVMShipCmdSlot? option, string nothing)
        {
            var isMax = ZVMShipManager.IsMaxStat(group, option);
            label?.Text = option is null ? nothing : TextOf(option);
            label?.Color =
                option is null ? Palette.Muted
                : isMax ? Palette.Gold
                : Palette.Text;
            maxMark?.SetActive(isMax);
        }
    }

    public void ShowRerollFx()
    {
        if (m_curSlotData is { isLock: false })
        {
            m_Ani?.Play("REROLL");
        }
    }

    protected override void OnCreated() => ZVCUtil.SetBindFunction(m_btnLock, OnClickLock);

    void OnClickLock()
    {
        var title = $"{GetString("SI_PF_SHIP_COMMAND_MODULE")} {m_moduleIndex + 1}";
        // Locks cannot be changed while any draw is pending for the user, even one on another ship
        // or module; it has to be taken or dropped first.
        if (ZVCPopupShipCommandModule.IsCandidatePending)
        {
            Prompts.Tell("NEC_FAIL_SHIP_COMMAND_MODULE_LOCK_NO_CONFIRM");
        }
        else if (m_curSlotData is { isLock: true })
        {
            var question = GetString("SI_DP_SHIP_COMMANDMODULE_SLOT_UNLOCK", m_socketIndex + 1);
            ZVCPopupOKCancel.OpenOKCancelBox(
                title,
                $"{question}\n{GetString("SI_PF_SHIP_COMMAND_MODULE_SLOT_LOCK_COST_NOT_RECOVERED")}",
                () => Lock(false)
            );
        }
        else if (ZVMShipManager.GetModuleTemplet(ship, m_moduleIndex)?.ModuleLockItems.ElementAtOrDefault(m_socketIndex) is { } price)
        {
            // Each socket has its own price: socket index 1 uses the second lock item. If the
            // templet lists none for the index, the click does nothing.
            var question = GetString("SI_DP_SHIP_COMMANDMODULE_SLOT_LOCK", m_socketIndex + 1);
            ZVCPopupResourceConfirmBox.Instance?.Open(title, question, price.ItemId, (int)price.Count, () => Lock(true));
        }
    }

    void Lock(bool locked)
    {
        // The lock on screen stays as it is until SetData brings the changed record; the flag only
        // asks for the motion then.
        m_bLockChanged = true;
        ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_LOCK_REQ(ship.m_UnitUID, m_moduleIndex, m_socketIndex, locked);
    }
}
