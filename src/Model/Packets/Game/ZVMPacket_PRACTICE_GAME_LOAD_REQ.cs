/*
 * Asks to load a practice game with whole unit data, not a uid; null unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_PRACTICE_GAME_LOAD_REQ)]
public sealed partial class ZVMPacket_PRACTICE_GAME_LOAD_REQ : ISerializable
{
    public ZVMUnitData? practiceUnitData;
}
