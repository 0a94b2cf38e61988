/*
 * Answers each request for the list of equip presets with a new reply object.
 */
namespace Veltrane.LocalServer;

sealed class EquipPresets : Feature
{
    public EquipPresets(GameServer server)
        : base(server) => Answer<ZVMPacket_EQUIP_PRESET_LIST_REQ>(static (_, _) => new ZVMPacket_EQUIP_PRESET_LIST_ACK());
}
