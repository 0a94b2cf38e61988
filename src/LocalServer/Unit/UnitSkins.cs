/*
 * Puts a skin on a unit or trophy: Wear finds it by uid, lets CanEquipSkin judge the player, unit
 * and skin together, and writes the skin only when that succeeds.
 */
namespace Veltrane.LocalServer;

sealed class UnitSkins : Feature
{
    public UnitSkins(GameServer server)
        : base(server) => Change<ZVMPacket_SET_UNIT_SKIN_REQ>(Wear);

    static ZVMPacket_SET_UNIT_SKIN_ACK Wear(Player player, ZVMPacket_SET_UNIT_SKIN_REQ request)
    {
        var unit = player.User.m_ArmyData.GetUnitOrTrophyFromUID(request.unitUID);
        RefusedException.UnlessOk(ZVMSkinManager.CanEquipSkin(player.User, unit, request.skinID));
        unit!.m_SkinID = request.skinID;
        return new() { unitUID = request.unitUID, skinID = request.skinID };
    }
}
