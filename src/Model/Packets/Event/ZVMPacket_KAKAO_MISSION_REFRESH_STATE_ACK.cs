/*
 * Answers a Kakao mission refresh; missionData starts as a blank object, so its state reads
 * Initialized until set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_KAKAO_MISSION_REFRESH_STATE_ACK)]
public sealed partial class ZVMPacket_KAKAO_MISSION_REFRESH_STATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public KakaoMissionData missionData = new();
}
