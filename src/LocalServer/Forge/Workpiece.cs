namespace Veltrane.LocalServer;

/// <summary>A piece of the player's that may be worked on now.</summary>
readonly record struct Workpiece(ZVMEquipItemData Piece, ZVMEquipTemplet Kind)
{
    public static Workpiece Of(Player player, long uid, ContentsType trade)
    {
        FactoryDoor.Pass(player, trade);
        RefusedException.UnlessOk(ZVMItemManager.CanEnchantItem(player.User, uid));
        var piece = player.User.m_InventoryData.EquipItems[uid];
        var kind = ZVMEquipTemplet.Find(piece.m_ItemEquipID);
        RefusedException.Unless(kind is { IsEquipEnable: true }, ZVM_ERROR_CODE.NEC_FAIL_INVALID_EQUIP_ITEM);
        return new(piece, kind);
    }
}
