namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_FRIEND_LIST_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        switch (sPacket.friendListType)
        {
            case ZVM_FRIEND_LIST_TYPE.FRIEND:
                ZVCFriendManager.SetFriendList(sPacket.list);
                break;
            case ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST:
                ZVCFriendManager.SetReceivedREQList(sPacket.list);
                break;
            case ZVM_FRIEND_LIST_TYPE.BLOCKER:
                ZVCFriendManager.SetBlockList(sPacket.list);
                break;
        }

        ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
    }
}
