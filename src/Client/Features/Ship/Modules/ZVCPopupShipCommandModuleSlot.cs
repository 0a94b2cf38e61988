/*
 * Shows the module at one index of a ship and hands each socket its part of the data. The owner
 * calls SetData again after each change. Without Init only the info button is bound, which suits a
 * list that is just for display. One module effect is shown at a time, and deactivation hides
 * them.
 */
namespace Veltrane.Client;

/// <summary>One command module with its sockets. Without buttons it only shows them.</summary>
public sealed class ZVCPopupShipCommandModuleSlot : Component
{
    ZVMUnitData ship = new();
    int m_moduleIndex;

    public Label m_lbNumber = null!;
    public List<ZVCPopupShipCommandModuleSlotSocket> m_lstSocket = [];
    public SceneObject m_objLock = null!;
    public SceneObject? m_objDisable;
    public SceneObject? m_objSelected;
    public ZVCUIComStateButton m_btnInfo = null!;
    public ZVCUIComStateButton? m_btnOpen;
    public ZVCUIComStateButton? m_btnSetting;
    public Animator? m_Ani;
    public SceneObject? m_objOpenFx;
    public SceneObject? m_objRerollFx;
    public SceneObject? m_objConfirmFx;

    public void Init(Action<int> onOpen, Action<int> onSetting)
    {
        // The index is read at the click, so SetData can give the slot another module without a
        // new Init.
        ZVCUtil.SetBindFunction(m_btnOpen, () => onOpen(m_moduleIndex));
        ZVCUtil.SetBindFunction(m_btnSetting, () => onSetting(m_moduleIndex));
    }

    /// <param name="selectedIndex">The module that is being worked on; -1 for none.</param>
    public void SetData(ZVMUnitData shipData, int moduleIndex, int selectedIndex)
    {
        (ship, m_moduleIndex) = (shipData, moduleIndex);
        var (module, isSelected) = (ship.ShipCommandModule.ElementAtOrDefault(moduleIndex), selectedIndex == moduleIndex);
        var pending = ZVCScenManager.CurrentUserData()?.m_ShipCmdModuleCandidate;
        // A draw belongs here only if both ship and module match: one for module 1 leaves module 0
        // of the same ship with null. Without a candidate both left values are null and match
        // nothing.
        var drawn = (pending?.shipUid, pending?.moduleId) == (ship.m_UnitUID, moduleIndex) ? pending?.slotCandidate : null;
        m_lbNumber.Text = $"{moduleIndex + 1}";
        m_objLock.SetActive(module is null);
        m_objSelected?.SetActive(isSelected);
        // A selectedIndex of 1 marks slots 0 and 2 as disabled; -1 marks none.
        m_objDisable?.SetActive(selectedIndex >= 0 && !isSelected);
        // Also shown for a module the ship does not have yet, but then locked.
        m_btnOpen?.Object.SetActive(module is not { IsOpened: true });
        m_btnOpen?.SetLock(module is null);
        m_btnSetting?.Object.SetActive(module is { IsOpened: true } && !isSelected);
        foreach (var (index, socket) in m_lstSocket.Index())
        {
            socket.Object.SetActive(module is not null);
            socket.SetData(ship, moduleIndex, index, drawn?.slots.ElementAtOrDefault(index), isSelected);
        }
    }

    /// <param name="isKept">The options are the ship's now; else they have only been drawn.</param>
    public void ShowFx(bool isKept)
    {
        HideFx();
        (isKept ? m_objConfirmFx : m_objRerollFx)?.Show();
        if (!isKept)
        {
            m_lstSocket.ForEach(static socket => socket.ShowRerollFx());
        }
    }

    public void ShowOpenFx()
    {
        HideFx();
        m_objOpenFx?.Show();
    }

    protected override void OnCreated() =>
        ZVCUtil.SetBindFunction(m_btnInfo, () => ZVCPopupShipModuleOption.Instance?.Open(ship, m_moduleIndex));

    /// <summary>
    /// An effect left active here would show again when the slot is next activated.
    /// </summary>
    protected override void OnDeactivated() => HideFx();

    void HideFx()
    {
        m_objOpenFx?.Hide();
        m_objRerollFx?.Hide();
        m_objConfirmFx?.Hide();
    }
}
