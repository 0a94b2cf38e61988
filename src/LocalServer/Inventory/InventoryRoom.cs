namespace Veltrane.LocalServer;

/// <summary>Sells room for more equipment, units, ships, operators and trophies.</summary>
sealed class InventoryRoom : Feature
{
    public InventoryRoom(GameServer server)
        : base(server) => Change<ZVMPacket_INVENTORY_EXPAND_REQ>(Expand);

    static ZVMPacket_INVENTORY_EXPAND_ACK Expand(Player player, ZVMPacket_INVENTORY_EXPAND_REQ request)
    {
        var kind = request.inventoryExpandType;
        ZVMInventoryManager.GetInventoryExpandData(kind, out var step, out var most);
        var room = ZVMInventoryManager.GetCurrentInventoryCount(kind, player.User) + ((long)step * request.count);
        RefusedException.Unless(step > 0 && request.count > 0 && room <= most, ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        var left = player.Pay(ZVMInventoryManager.INVENTORY_EXPAND_ITEM_ID, ZVMInventoryManager.GetExpandPrice(kind) * request.count);
        ZVMInventoryManager.UpdateInventoryCount(kind, (int)room, player.User);
        return new()
        {
            inventoryExpandType = kind,
            expandedCount = (int)room,
            costItemDataList = [left],
        };
    }
}
