/*
 * Looks up the item a unit wears in one position by its uid, then the item's template, and draws
 * the frame, icon, lock and set mark from what it found.
 */
namespace Veltrane.Client;

/// <summary>What a unit wears in one position, framed in the colour of its grade.</summary>
public sealed class DeckViewEquipIcon : Component
{
    public Image m_imgFrame = null!;
    public Image m_imgItem = null!;
    public SceneObject m_objLocked = null!;
    public SceneObject m_objSetMark = null!;

    public void SetData(ZVMUnitData unit, ITEM_EQUIP_POSITION position)
    {
        var uid = unit.GetEquipUid(position);
        var item = uid == 0 ? null : ZVCScenManager.CurrentUserData()?.m_InventoryData.GetItemEquip(uid);
        var kind = item is null ? null : ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID);
        // A uid of 0 is simply an empty position; a uid without an item or template is logged and
        // then drawn with the plain frame.
        if (uid != 0 && kind is null)
        {
            Log.Error(item is null ? $"equipped equip not exist. uid {uid}" : $"equiptemplet not exist. id {item.m_ItemEquipID}");
        }

        m_imgFrame.Color = kind is null ? Palette.Line : ZVCUtil.GetColorForItemGrade(kind.m_ZVM_ITEM_GRADE);
        ZVCUtil.SetImageSprite(m_imgItem, kind is null ? null : ZVCResourceUtility.GetOrLoadEquipIcon(kind), bDisableIfSpriteNull: true);
        // Only an empty second accessory position can show the lock.
        m_objLocked.SetActive(item is null && position == ITEM_EQUIP_POSITION.IEP_ACC2 && !unit.IsUnlockAccessory2());
        m_objSetMark.SetActive(item is not null && ZVMItemManager.IsActiveSetOptionItem(item));
    }
}
