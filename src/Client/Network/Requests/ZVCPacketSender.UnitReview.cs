/*
 * Builds one request packet per call from the unit ID, plus the tag type when a vote is cast or
 * withdrawn, and passes it to the class's shared Send; no reply is returned here.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ(int unitID) =>
        Send(new ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ { unitID = unitID });

    public static void Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ(int unitID, short tagType) =>
        Send(new ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ { unitID = unitID, tagType = tagType });

    public static void Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ(int unitID, short tagType) =>
        Send(new ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ { unitID = unitID, tagType = tagType });
}
