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

        RefreshFriends();
    }

    public static void OnRecv(ZVMPacket_FRIEND_REQUEST_NOT sPacket)
    {
        ZVCFriendManager.AddReceivedREQ(sPacket.friendProfileData.commonProfile.friendCode);
        RefreshFriends();
    }

    public static void OnRecv(ZVMPacket_FRIEND_CANCEL_REQUEST_NOT sPacket)
    {
        ZVCFriendManager.RemoveReceivedREQ(sPacket.friendCode);
        RefreshFriends();
    }

    public static void OnRecv(ZVMPacket_FRIEND_ACCEPT_NOT sPacket)
    {
        if (sPacket.isAllow)
        {
            ZVCFriendManager.AddFriend(sPacket.friendProfileData);
            ZVCChatManager.AddFriend(sPacket.friendProfileData.commonProfile);
        }

        RefreshFriends();
    }

    public static void OnRecv(ZVMPacket_FRIEND_DELETE_NOT sPacket)
    {
        ZVCFriendManager.DeleteFriend(sPacket.friendCode);
        ZVCChatManager.RemoveFriendByFriendCode(sPacket.friendCode);
        RefreshFriends();
    }

    // TODO(ZVC_SCEN_FRIEND): it takes each of these messages while it is open
    static void RefreshFriends() => ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
}
