/*
 * Enhances the target operator with the source one; transSkill asks for the skill to be passed on
 * too.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_ENHANCE_REQ)]
public sealed partial class ZVMPacket_OPERATOR_ENHANCE_REQ : ISerializable
{
    public long targetUnitUid;
    public long sourceUnitUid;
    public bool transSkill;
}
