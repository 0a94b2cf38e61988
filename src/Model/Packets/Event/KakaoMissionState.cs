/*
 * Lists the states of a Kakao mission; values follow the order of members, so reordering them
 * changes the numbers.
 */
namespace ClientPacket.Event;

public enum KakaoMissionState
{
    Initialized,
    Registered,
    Sent,
    Confirmed,
    Failed,
    Flopped,
    NotEnoughBudget,
    OutOfDate,
}
