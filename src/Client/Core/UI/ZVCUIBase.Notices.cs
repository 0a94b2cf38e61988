namespace Veltrane.Client;

/// <remarks>All screens on the stack hear these, the topmost first and the hidden ones too. Nothing may be opened or closed meanwhile.</remarks>
public abstract partial class ZVCUIBase
{
    public virtual void OnUserLevelChanged(ZVMUserData userData) { }

    /// <summary>For screens to which it matters what has changed. All others <see cref="RefreshPrices"/>.</summary>
    public virtual void OnInventoryChange(ZVMItemMiscData itemData) => RefreshPrices();

    /// <summary>What the player owns has changed, or what things cost.</summary>
    public virtual void RefreshPrices() { }

    public virtual void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded) { }

    public virtual void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem) { }

    public virtual void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData) { }

    public virtual void OnOperatorUpdate(ZVMUserData.eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData) { }

    public virtual void OnDeckUpdate(ZVMDeckIndex deckIndex, ZVMDeckData deckData) { }

    /// <summary>Prices depend on buffs. One whose marks do so too overrides this.</summary>
    public virtual void OnCompanyBuffUpdate(ZVMUserData userData) => RefreshPrices();

    /// <summary>
    /// Called when a day or a period has begun or ended, or a craft or a city's mission is finished. Prices and marks depend on that as they
    /// do on buffs. One on which things come or go with the calendar overrides this.
    /// </summary>
    public virtual void OnPeriodChange()
    {
        if (ZVCScenManager.CurrentUserData() is { } userData)
        {
            OnCompanyBuffUpdate(userData);
        }
    }

    /// <summary>
    /// Called when the window's size has changed: lists may need wider or more cells. Those that are not shown see to it when they are, and
    /// not before their owner has given them something to show.
    /// </summary>
    public virtual void OnScreenResolutionChanged()
    {
        foreach (var list in Object.GetComponentsBelow<LoopingList>())
        {
            list.Repopulate();
        }
    }

    public virtual void OnGuildDataChanged() { }

    public virtual void OnMissionUpdated() { }

    /// <summary>Called when there is room for more of that kind.</summary>
    public virtual void OnInventoryExpanded(ZVM_INVENTORY_EXPAND_TYPE kind) { }

    /// <summary>True: the key was for this screen, and no button shall hear it.</summary>
    public virtual bool OnHotkey(HotkeyEventType hotkey) => false;

    public virtual void OnHotkeyHold(HotkeyEventType hotkey) { }
}
