/*
 * Fills a set of rows with icons and held amounts, and renews the amounts on inventory changes.
 * OnCreated sets icons and tooltips; OnActivated registers the panel as an observer and reads all
 * counts, and OnDeactivated unregisters it. Each notification leads to RefreshCount for its own
 * type, which rereads the amounts through CountOf.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Shows what the player holds of a few things, and keeps that current while it is seen.</summary>
public sealed class ZVCUIComResourcePanel : Component, ZVCUIManager.IInventoryChangeObserver
{
    public enum ResourceType
    {
        MISC,
        INTERIOR,
        EQUIP,
    }

    public sealed class ResourceInfo
    {
        public ResourceType resourceType;
        public int itemId;
        public Image? iconImageUI;
        public Label? countTextUI;
        public ZVCUIComStateButton? csbtnButton;
    }

    public List<ResourceInfo> resourceInfo = [];
    public bool showToolTip;

    [NotInLayout]
    public int Handle { get; set; }

    /// <summary>
    /// The changed item is not looked at: all rows of the type are reread, which is why the three
    /// handlers ignore their arguments.
    /// </summary>
    public void OnInventoryChange(ZVMItemMiscData itemData) => RefreshCount(ResourceType.MISC);

    public void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded) => RefreshCount(ResourceType.INTERIOR);

    public void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem) =>
        RefreshCount(ResourceType.EQUIP);

    protected override void OnCreated()
    {
        foreach (var info in resourceInfo)
        {
            // Interior rows take the misc path for icon and tooltip; only CountOf treats them
            // apart.
            var isEquip = info.resourceType == ResourceType.EQUIP;
            var icon = isEquip
                ? ZVCResourceUtility.GetOrLoadEquipIcon(ZVMEquipTemplet.Find(info.itemId))
                : ZVCResourceUtility.GetOrLoadMiscItemIcon(ZVMItemMiscTemplet.Find(info.itemId));
            ZVCUtil.SetImageSprite(info.iconImageUI, icon);
            // Done even when showToolTip is off, so no earlier pointer-down handler is left on the
            // button.
            info.csbtnButton?.PointerDown.RemoveAll();
            if (showToolTip)
            {
                var subject = isEquip ? SlotData.MakeEquipData(info.itemId, 1) : SlotData.MakeMiscItemData(info.itemId, CountOf(info));
                info.csbtnButton?.PointerDown.Add(press => ZVCUITooltip.Instance?.Open(subject, press.Position));
            }
        }
    }

    protected override void OnActivated()
    {
        ZVCUIManager.RegisterInventoryObserver(this);
        // Changes made while the panel was unregistered did not reach it, so all types are reread
        // now.
        Array.ForEach(Enum.GetValues<ResourceType>(), RefreshCount);
    }

    protected override void OnDeactivated() => ZVCUIManager.UnregisterInventoryObserver(this);

    /// <summary>
    /// Without user data, interior and equipment rows count as 0.
    /// </summary>
    static long CountOf(ResourceInfo info) =>
        info.resourceType switch
        {
            ResourceType.INTERIOR => ZVCScenManager.CurrentUserData()?.OfficeData.GetInteriorCount(info.itemId) ?? 0,
            ResourceType.EQUIP => ZVCScenManager.CurrentUserData()?.m_InventoryData.GetSameKindEquipCount(info.itemId) ?? 0,
            _ => Holdings.Count(info.itemId),
        };

    /// <summary>
    /// With two MISC rows and one EQUIP row, a change of equipment rereads only the last.
    /// </summary>
    void RefreshCount(ResourceType type)
    {
        foreach (var info in resourceInfo.Where(info => info.resourceType == type))
        {
            ZVCUtil.SetLabelText(info.countTextUI, $"{CountOf(info):N0}");
        }
    }
}
