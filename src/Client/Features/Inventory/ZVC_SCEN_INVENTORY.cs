/*
 * Ties the inventory screen to its scene: prepares it and its pictures while loading, opens it at
 * the start and closes it at the end. A tab reserved beforehand is handed to that opening.
 */
namespace Veltrane.Client;

public sealed class ZVC_SCEN_INVENTORY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_INVENTORY)
{
    ZVCUIInventory.ZVC_INVENTORY_TAB m_reservedOpenType = ZVCUIInventory.ZVC_INVENTORY_TAB.NIT_NONE;

    /// <summary>For the next opening only.</summary>
    public void SetReservedOpenTyp(ZVCUIInventory.ZVC_INVENTORY_TAB tab) => m_reservedOpenType = tab;

    public static void OnRemoveEquipItemAck() => ZVCUIInventory.OpenedInstance?.OnRemoveMode(false);

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        _ = ZVCUIInventory.Instance;
        ZVCUIInventory.Load();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIInventory.Instance?.Open(new(ZVC_INVENTORY_OPEN_TYPE.NIOT_NORMAL), openTab: m_reservedOpenType);
        // Cleared once used, so a later start without a reservation passes NIT_NONE and the
        // inventory picks the tab itself.
        m_reservedOpenType = ZVCUIInventory.ZVC_INVENTORY_TAB.NIT_NONE;
        ZVCCamera.EnableBloom(false);
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        // The factory, where it was opened from here, lies above and closes with it.
        ZVCUIInventory.CheckInstanceAndClose();
    }
}
