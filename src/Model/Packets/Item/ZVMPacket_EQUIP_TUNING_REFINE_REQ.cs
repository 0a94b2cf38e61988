/*
 * Asks to refine one option of one equipment item.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_REFINE_REQ)]
public sealed partial class ZVMPacket_EQUIP_TUNING_REFINE_REQ : ISerializable
{
    public long equipUID;
    /// <summary>
    /// Starts at -1 rather than 0, so an unset option differs from option 0.
    /// </summary>
    public int equipOptionID = -1;
}
