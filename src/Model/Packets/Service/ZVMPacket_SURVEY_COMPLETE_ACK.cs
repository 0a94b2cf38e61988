/*
 * Answers a survey completion with a result code only, so the survey id is not repeated.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_SURVEY_COMPLETE_ACK)]
public sealed partial class ZVMPacket_SURVEY_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
