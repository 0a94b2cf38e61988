namespace Veltrane.LocalServer;

/// <summary>Sells room for more equipment, units, ships, operators and trophies.</summary>
sealed class InventoryRoom : Feature
{
    public InventoryRoom(GameServer server)
        : base(server) => Change<ZVMPacket_INVENTORY_EXPAND_REQ>(Expand);

    /// <returns>What there is room for now.</returns>
    public static int Enlarge(Player player, ZVM_INVENTORY_EXPAND_TYPE kind, long places)
    {
        ZVMInventoryManager.GetInventoryExpandData(kind, out _, out var most);
        var room = ZVMInventoryManager.GetCurrentInventoryCount(kind, player.User) + places;
        RefusedException.Unless(places > 0 && room <= most, ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        ZVMInventoryManager.UpdateInventoryCount(kind, (int)room, player.User);
        return (int)room;
    }

    static ZVMPacket_INVENTORY_EXPAND_ACK Expand(Player player, ZVMPacket_INVENTORY_EXPAND_REQ request)
    {
        var kind = request.inventoryExpandType;
        ZVMInventoryManager.GetInventoryExpandData(kind, out var step, out _);
        var room = Enlarge(player, kind, (long)step * request.count);
        var left = player.Pay(ZVMInventoryManager.INVENTORY_EXPAND_ITEM_ID, ZVMInventoryManager.GetExpandPrice(kind) * request.count);
        return new()
        {
            inventoryExpandType = kind,
            expandedCount = room,
            costItemDataList = [left],
        };
    }
}
