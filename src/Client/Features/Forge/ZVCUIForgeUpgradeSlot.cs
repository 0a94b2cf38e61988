/*
 * Draws a recipe as the piece it yields, marks the state it is given, and sends a click on the
 * button or on the piece to the same callback.
 */
namespace Veltrane.Client;

/// <summary>A recipe in the list: what comes of it, and whether the player has a piece that is ready.</summary>
public sealed class ZVCUIForgeUpgradeSlot : Component
{
    public ZVCUIComStateButton m_btn = null!;
    public ZVCUISlotEquip m_slotEquip = null!;
    public Label m_lbEquipName = null!;
    public Label m_lbEquipType = null!;
    public SceneObject m_objUpgradable = null!;
    public SceneObject m_objNeedEnhance = null!;
    public SceneObject m_objNotHave = null!;
    public SceneObject m_objSelected = null!;

    public void SetData(ZVMItemEquipUpgradeTemplet upgradeTemplet, ZVC_EQUIP_UPGRADE_STATE state, Action onClick)
    {
        // The recipe must have a result kind; there is no fallback for a missing one.
        var result = upgradeTemplet.UpgradeEquipTemplet!;
        m_lbEquipName.Text = result.GetItemName();
        m_lbEquipType.Text = ZVCUtilString.GetEquipPositionStringByUnitStyle(result, skipPrivateUnit: true);
        m_slotEquip.SetData(ZVCEquipSortSystem.MakeTempEquipData(result.Key), (_, _) => onClick());
        m_objUpgradable.SetActive(state == ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE);
        // Too little enhancement and too little precision share one mark.
        m_objNeedEnhance.SetActive(state is ZVC_EQUIP_UPGRADE_STATE.NEED_ENHANCE or ZVC_EQUIP_UPGRADE_STATE.NEED_PRECISION);
        m_objNotHave.SetActive(state == ZVC_EQUIP_UPGRADE_STATE.NOT_HAVE);
        // The list hands a cell different recipes over time, so the click is bound together with
        // the recipe it belongs to.
        ZVCUtil.SetBindFunction(m_btn, onClick);
        Object.Show();
    }

    public void SetSelected(bool bValue) => m_objSelected.SetActive(bValue);
}
