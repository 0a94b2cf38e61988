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
}
