/*
 * Answers a preset registration with the preset itself, which is never null initially.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_REGISTER_ACK)]
public sealed partial class ZVMPacket_OFFICE_PRESET_REGISTER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOfficePreset preset = new();
}
