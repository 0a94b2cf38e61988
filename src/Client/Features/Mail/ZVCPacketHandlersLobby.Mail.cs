namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_POST_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCMailManager.AddMail(sPacket.postDataList, sPacket.postCount);
        }
    }

    public static void OnRecv(ZVMPacket_POST_LIST_NOT sPacket) => ZVCMailManager.AddMail(sPacket.postDataList, sPacket.postCount);

    public static void OnRecv(ZVMPacket_POST_ARRIVE_NOT sPacket) => ZVCMailManager.OnNewMailNotify(sPacket.count);

    /// <summary>Receiving all gives what there is room for, and says so.</summary>
    public static void OnRecv(ZVMPacket_POST_RECEIVE_ACK sPacket)
    {
        if (Check(sPacket.errorCode) || sPacket is { postIndex: 0, errorCode: ZVM_ERROR_CODE.NEC_FAIL_POST_RECV_ITEM_FULL })
        {
            UserData?.GetReward(sPacket.rewardDate);
            ZVCMailManager.OnPostReceive(sPacket);
            ZVCUIResult.Instance?.OpenMailResult(sPacket.rewardDate, null);
        }
    }
}
