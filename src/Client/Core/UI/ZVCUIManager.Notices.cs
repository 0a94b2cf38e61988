namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    /// <summary>For parts of screens that want to hear of items without their screen's help.</summary>
    public interface IInventoryChangeObserver
    {
        /// <summary>The listener's number, given when it registers.</summary>
        int Handle { get; set; }

        void OnInventoryChange(ZVMItemMiscData itemData);

        void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded);

        void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem);
    }

    static readonly SortedList<int, IInventoryChangeObserver> m_dicInventoryObserver = [];
    static int m_sHandle;

    public static void RegisterInventoryObserver(IInventoryChangeObserver observer)
    {
        observer.Handle = m_sHandle++;
        m_dicInventoryObserver.Add(observer.Handle, observer);
    }

    public static void UnregisterInventoryObserver(IInventoryChangeObserver observer)
    {
        // A handle is used again when all have left: only its present holder may give it back.
        if (m_dicInventoryObserver.TryGetValue(observer.Handle, out var holder) && ReferenceEquals(holder, observer))
        {
            m_dicInventoryObserver.Remove(observer.Handle);
        }

        if (m_dicInventoryObserver.Count == 0)
        {
            m_sHandle = 0;
        }
    }

    /// <summary>For every new player's record. The old one's listeners go with it.</summary>
    public static void RegisterUICallback(ZVMUserData userData)
    {
        ZVCUIUpsideMenu?.RegisterUserdataCallback(userData);
        userData.m_InventoryData.dOnMiscInventoryUpdate += OnInventoryChange;
        userData.m_InventoryData.dOnEquipUpdate += OnEquipChange;
        userData.m_ArmyData.dOnUnitUpdate += OnUnitUpdate;
        userData.m_ArmyData.dOnOperatorUpdate += OnOperatorUpdate;
        userData.m_ArmyData.dOnDeckUpdate += OnDeckUpdate;
        userData.dOnUserLevelUpdate += OnUserLevelChanged;
        userData.dOnCompanyBuffUpdate += OnCompanyBuffUpdate;
        userData.OfficeData.dOnInteriorInventoryUpdate += OnInteriorInventoryUpdate;
    }

    public static void OnUserLevelChanged(ZVMUserData userData) => TellScreens(ui => ui.OnUserLevelChanged(userData));

    public static void OnInventoryChange(ZVMItemMiscData itemData)
    {
        TellScreens(ui => ui.OnInventoryChange(itemData));
        TellObservers(observer => observer.OnInventoryChange(itemData));
    }

    public static void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded)
    {
        TellScreens(ui => ui.OnInteriorInventoryUpdate(interiorData, bAdded));
        TellObservers(observer => observer.OnInteriorInventoryUpdate(interiorData, bAdded));
    }

    public static void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem)
    {
        TellScreens(ui => ui.OnEquipChange(eType, equipUID, equipItem));
        TellObservers(observer => observer.OnEquipChange(eType, equipUID, equipItem));
    }

    public static void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData) =>
        TellScreens(ui => ui.OnUnitUpdate(eEventType, eUnitType, uid, unitData));

    public static void OnOperatorUpdate(ZVMUserData.eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData) =>
        TellScreens(ui => ui.OnOperatorUpdate(eEventType, uid, operatorData));

    public static void OnDeckUpdate(ZVMDeckIndex deckIndex, ZVMDeckData deckData) =>
        TellScreens(ui => ui.OnDeckUpdate(deckIndex, deckData));

    public static void OnCompanyBuffUpdate(ZVMUserData userData) => TellScreens(ui => ui.OnCompanyBuffUpdate(userData));

    public static void OnPeriodChange()
    {
        TellScreens(static ui => ui.OnPeriodChange());
        ZVCUIUpsideMenu?.SetHamburgerNotify(ZVCAlarmManager.CheckAllNotify(ZVCScenManager.CurrentUserData()));
    }

    public static void OnGuildDataChanged() => TellScreens(static ui => ui.OnGuildDataChanged());

    public static void OnMissionUpdated() => TellScreens(static ui => ui.OnMissionUpdated());

    public static void OnInventoryExpanded(ZVM_INVENTORY_EXPAND_TYPE kind) => TellScreens(ui => ui.OnInventoryExpanded(kind));

    static void TellScreens(Action<ZVCUIBase> notice)
    {
        for (var i = m_stkUI.Count - 1; i >= 0; i--)
        {
            // By index, and asked anew: one that closes itself all the same must not break the walk.
            if (i < m_stkUI.Count)
            {
                Contain(m_stkUI[i], notice);
            }
        }
    }

    static void TellObservers(Action<IInventoryChangeObserver> notice)
    {
        foreach (var observer in m_dicInventoryObserver.Values.ToArray())
        {
            try
            {
                notice(observer);
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, observer.GetType().Name);
            }
        }
    }
}
