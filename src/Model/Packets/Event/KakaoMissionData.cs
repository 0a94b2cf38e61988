/*
 * Pairs an event with its Kakao mission state, which is Initialized unless set.
 */
namespace ClientPacket.Event;

public sealed partial class KakaoMissionData : ISerializable
{
    public int eventId;
    public KakaoMissionState state;
}
