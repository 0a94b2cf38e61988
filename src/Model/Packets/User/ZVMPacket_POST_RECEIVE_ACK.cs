namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_RECEIVE_ACK)]
public sealed partial class ZVMPacket_POST_RECEIVE_ACK : ISerializable
{
    public long postIndex;

    /// <summary>Holds what did arrive even where the inventory was too full for all mail.</summary>
    public ZVMRewardData? rewardDate;

    public int postCount;
    public ZVM_ERROR_CODE errorCode;
}
