using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

// Which piece lies on the anvil.
public sealed partial class ZVCUIForge
{
    /// <summary>What the arrows step through.</summary>
    List<long> m_lstSelectedItem = [];

    HashSet<eFilterOption> m_setFilterOptions = [];
    ZVCUIInventory? m_UIInventory;

    public ZVCUIComStateButton m_cbtn_ZVM_UI_FACTORY_ENCHANT_BUTTON_CHANGE = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_ARROW_LEFT = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_ARROW_RIGHT = null!;

    /// <summary>Stands in place of the piece until there is one.</summary>
    public ZVCUIComStateButton m_btnSelect = null!;

    static bool IsRelicTarget(ZVMEquipItemData equipData) =>
        ZVMEquipTemplet.Find(equipData.m_ItemEquipID) is { m_bRelic: true }
        && equipData.potentialOption is not { OpenedSocketCount: ZVMEquipTemplet.SocketCount };

    void InitChoosing()
    {
        ZVCUtil.SetBindFunction(m_btnSelect, ChangeTargetEquip);
        ZVCUtil.SetBindFunction(m_cbtn_ZVM_UI_FACTORY_ENCHANT_BUTTON_CHANGE, OnChangeTargetEquip);
        ZVCUtil.SetBindFunction(m_ZVM_UI_FACTORY_ARROW_LEFT, () => ChangeItem(bNext: false));
        ZVCUtil.SetBindFunction(m_ZVM_UI_FACTORY_ARROW_RIGHT, () => ChangeItem(bNext: true));
    }

    void ShowChoosers()
    {
        // Some may have been used up as material.
        m_lstSelectedItem.RemoveAll(static uid => Holdings.Equip(uid) is null);
        var hasOthers = m_lstSelectedItem.Count > 1 && m_lstSelectedItem.Contains(m_LeftEquipUID);
        m_ZVM_UI_FACTORY_ARROW_LEFT.Object.SetActive(hasOthers);
        m_ZVM_UI_FACTORY_ARROW_RIGHT.Object.SetActive(hasOthers);
        m_btnSelect.Object.SetActive(m_LeftEquipUID == 0);
    }

    void UpdateSelectedItemListToUnitEquip()
    {
        if (Holdings.Unit(Holdings.Equip(m_LeftEquipUID)?.m_OwnerUnitUID ?? 0) is { } wearer)
        {
            var places = Enumerable.Range(
                (int)ITEM_EQUIP_POSITION.IEP_WEAPON,
                ITEM_EQUIP_POSITION.IEP_MAX - ITEM_EQUIP_POSITION.IEP_WEAPON
            );
            m_lstSelectedItem = [.. places.Select(place => wearer.GetEquipUid((ITEM_EQUIP_POSITION)place))];
        }
    }

    void ChangeItem(bool bNext)
    {
        if (m_lstSelectedItem.IndexOf(m_LeftEquipUID) is >= 0 and var place)
        {
            var target = m_lstSelectedItem[(place + (bNext ? 1 : m_lstSelectedItem.Count - 1)) % m_lstSelectedItem.Count];
            Leave(() => PutOnAnvil(target));
        }
    }

    void PutOnAnvil(long equipUID)
    {
        SetLeftEquip(equipUID, bForce: true);
        PlaySpineAni();
    }

    void OnChangeTargetEquip() => Leave(ChangeTargetEquip);

    void OnGetItemListAfterSelected(List<ZVMEquipItemData> lstItemData) =>
        m_lstSelectedItem = lstItemData.ConvertAll(static piece => piece.m_ItemUid);

    void ChangeTargetEquip()
    {
        var isEnchant = m_ZVC_FORGE_TAB == ZVC_FORGE_TAB.NFT_ENCHANT;
        var options = new ZVCUIInventory.EquipSelectListOptions(ZVC_INVENTORY_OPEN_TYPE.NIOT_EQUIP_SELECT, false)
        {
            lstSortOption = FORGE_TARGET_SORT_LIST,
            m_dOnSelectedEquipSlot = OnSelectedEquipSlotForTarget,
            m_dOnGetItemListAfterSelected = OnGetItemListAfterSelected,
            setExcludeFilterOption = [eFilterOption.Equip_Enchant],
            setFilterOption = m_setFilterOptions,
            m_ButtonMenuType = ZVCPopupItemEquipBox.EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_OK,
            strEmptyMessage = m_ZVC_FORGE_TAB switch
            {
                ZVC_FORGE_TAB.NFT_TUNING => ZVCStringTable.GetString("SI_DP_NO_EXIST_TUNING_EQUIP"),
                ZVC_FORGE_TAB.NFT_HIDDEN_OPTION => ZVCStringTable.GetString("SI_DP_NO_EXIST_HIDDEN_OPTION_EQUIP"),
                _ => ZVCStringTable.GetString("SI_DP_NO_EXIST_ENCHANT_EQUIP"),
            },
        };
        ref var list = ref options.m_EquipListOptions;
        (list.bLockMaxItem, list.bHideMaxLvItem, list.bHideLockItem) = (isEnchant, isEnchant, false);
        list.bHideNotPossibleSetOptionItem = ShownTuning is { ShowsSets: true };
        list.AdditionalExcludeFilterFunc = m_ZVC_FORGE_TAB == ZVC_FORGE_TAB.NFT_HIDDEN_OPTION ? IsRelicTarget : null;
        m_UIInventory = ZVCUIInventory.OpenNewInstance();
        m_UIInventory?.Open(options, UpsideMenuShowResourceList);
    }

    void OnSelectedEquipSlotForTarget(ZVCUISlotEquip slot, ZVMEquipItemData? equipData)
    {
        if (equipData is null || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        if (ZVMItemManager.CanEnchantItem(user, equipData) is not ZVM_ERROR_CODE.NEC_OK and var away)
        {
            ZVCPopupOKCancel.OpenOKBox(away);
            return;
        }

        m_setFilterOptions = m_UIInventory?.GetZVCUIInventoryOption().setFilterOption ?? [];
        m_UIInventory?.Close();
        PutOnAnvil(equipData.m_ItemUid);
    }
}
