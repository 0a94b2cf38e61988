/*
 * Pairs a mentee's friend data, possibly null, with mentoring state and mission count.
 */
namespace ClientPacket.Community;

public sealed partial class MenteeInfo : ISerializable
{
    public MentoringState state;
    public FriendListData? data;
    public long missionCount;
}
