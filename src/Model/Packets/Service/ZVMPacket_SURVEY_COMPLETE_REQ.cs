/*
 * Reports that the player completed the survey with this id.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_SURVEY_COMPLETE_REQ)]
public sealed partial class ZVMPacket_SURVEY_COMPLETE_REQ : ISerializable
{
    public long surveyId;
}
