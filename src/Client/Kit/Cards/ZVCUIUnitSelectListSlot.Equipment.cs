/*
 * Draws four pips with the grades of a unit's equipment, and beside them the marks of active set
 * options. SetEquipListData goes through the positions, and SetWeaponImage finds each picture from
 * the item's uid by way of the player's inventory and the item's templet. PipOf is the one place
 * that ties a position to its picture and set mark. MarkEquipmentUsedElsewhere paints over
 * finished pips, so it has to run after the filling.
 */
using static Veltrane.Model.ITEM_EQUIP_POSITION;

namespace Veltrane.Client;

/// <remarks>Four pips tell the grades of what the unit wears.</remarks>
public partial class ZVCUIUnitSelectListSlot
{
    static readonly ITEM_EQUIP_POSITION[] Positions = [IEP_WEAPON, IEP_DEFENCE, IEP_ACC, IEP_ACC2];

    public SceneObject? m_objEquip;
    public Sprite? m_spEquipEmpty;
    public Sprite? m_spEquipN;
    public Sprite? m_spEquipR;
    public Sprite? m_spEquipSR;
    public Sprite? m_spEquipSSR;
    public Sprite? m_spEquipLock;
    public Image? m_imgEquipWeapon;
    public Image? m_imgEquipArmor;
    public Image? m_imgEquipAcc;
    public Image? m_imgEquipAcc2;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_1_SET;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_2_SET;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_3_SET;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_4_SET;

    public void SetEnableEquipListData(bool bEnable) => m_objEquip?.SetActive(bEnable);

    /// <summary>
    /// Null is allowed and turns the pips back to empty, which is how SetMode clears them.
    /// </summary>
    public void SetEquipListData(ZVMUnitData? unitData)
    {
        foreach (var position in Positions)
        {
            SetWeaponImage(unitData, position);
        }
    }

    public Image? GetEquipIconImage(ITEM_EQUIP_POSITION position) => PipOf(position).Icon;

    public Sprite? GetItemSprite(ZVM_ITEM_GRADE grade) =>
        grade switch
        {
            ZVM_ITEM_GRADE.NIG_R => m_spEquipR,
            ZVM_ITEM_GRADE.NIG_SR => m_spEquipSR,
            ZVM_ITEM_GRADE.NIG_SSR => m_spEquipSSR,
            _ => m_spEquipN,
        };

    void SetWeaponImage(ZVMUnitData? unitData, ITEM_EQUIP_POSITION position)
    {
        var (icon, setMark) = PipOf(position);
        // 0 stands both for an empty position and for no unit at all.
        var uid = unitData?.GetEquipUid(position) ?? 0;
        setMark?.SetActive(uid != 0 && ZVMItemManager.IsActiveSetOptionItem(uid));
        // A worn item comes first. The lock is only for the second accessory of a unit that has
        // yet to unlock it; comparing with false keeps a null unit from matching, so that case
        // shows the empty picture.
        icon?.Sprite =
            uid != 0 ? GetWornSprite(uid)
            : position == IEP_ACC2 && unitData?.IsUnlockAccessory2() == false ? m_spEquipLock
            : m_spEquipEmpty;
    }

    /// <summary>
    /// The uid leads to the item in the inventory, and the item's id to the templet that has the
    /// grade. If either step finds nothing, or there is no current user, the pip is logged and
    /// drawn as empty.
    /// </summary>
    Sprite? GetWornSprite(long uid)
    {
        var item = ZVCScenManager.CurrentUserData()?.m_InventoryData.GetItemEquip(uid);
        if (item is not null && ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID) is { } templet)
        {
            return GetItemSprite(templet.m_ZVM_ITEM_GRADE);
        }

        Log.Error(item is null ? $"equipped equip not exist. uid {uid}" : $"equiptemplet not exist. id {item.m_ItemEquipID}");
        return m_spEquipEmpty;
    }

    void MarkEquipmentUsedElsewhere(ZVMUnitData unitData)
    {
        foreach (var position in Positions)
        {
            // Empty positions are passed over. Without Fierce the comparison with true fails, and
            // the pips stay as SetWeaponImage drew them.
            if (unitData.GetEquipUid(position) is > 0 and var uid && Fierce?.IsAlreadyUsedEquip(uid) == true)
            {
                GetEquipIconImage(position)?.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                    "ab_ui_unit_slot_card_sprite",
                    "ZVM_UI_UNIT_SELECT_LIST_EQUIP_FIERCE_BATTLE"
                );
            }
        }
    }

    (Image? Icon, SceneObject? SetMark) PipOf(ITEM_EQUIP_POSITION position) =>
        position switch
        {
            IEP_WEAPON => (m_imgEquipWeapon, m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_1_SET),
            IEP_DEFENCE => (m_imgEquipArmor, m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_2_SET),
            IEP_ACC => (m_imgEquipAcc, m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_3_SET),
            IEP_ACC2 => (m_imgEquipAcc2, m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EQUIP_4_SET),
            _ => (null, null),
        };
}
