namespace Veltrane.Client;

// Lists that are asked for at every join. Until their features take them, the check at least closes the wait box.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_FRIEND_LIST_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        ZVCFriendManager.SetList(sPacket.friendListType, sPacket.list);
        if (sPacket.friendListType == ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST)
        {
            ScenManager.Get_SCEN_HOME()?.SetFriendNewIcon(sPacket.list.Count > 0);
        }

        ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
    }

    public static void OnRecv(ZVMPacket_GUILD_DATA_UPDATED_NOT sPacket) => ZVCGuildManager.SetMyGuildData(sPacket.guildData);

    public static void OnRecv(ZVMPacket_GREETING_MESSAGE_ACK sPacket) => Check(sPacket.errorCode);
}
