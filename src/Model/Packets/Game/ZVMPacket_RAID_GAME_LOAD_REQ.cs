/*
 * Asks to load a raid by uid with one deck, a list of buffs and an assist flag; the buff list
 * starts empty.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_RAID_GAME_LOAD_REQ)]
public sealed partial class ZVMPacket_RAID_GAME_LOAD_REQ : ISerializable
{
    public byte selectDeckIndex;
    public long raidUID;
    public List<int> buffList = [];
    public bool isTryAssist;
}
