namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ() => Send(new ZVMPacket_MY_USER_PROFILE_INFO_REQ());

    public static void Send_ZVMPacket_USER_PROFILE_INFO_REQ(long userUID, ZVM_DECK_TYPE requestDeckType) =>
        Send(new ZVMPacket_USER_PROFILE_INFO_REQ { userUID = userUID, deckType = requestDeckType });

    public static void Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE listType) =>
        Send(new ZVMPacket_FRIEND_LIST_REQ { friendListType = listType });

    public static void Send_ZVMPacket_FRIEND_REQUEST_REQ(long friendCode) =>
        Send(new ZVMPacket_FRIEND_REQUEST_REQ { friendCode = friendCode });

    public static void Send_ZVMPacket_FRIEND_CANCEL_REQUEST_REQ(long friendCode) =>
        Send(new ZVMPacket_FRIEND_CANCEL_REQUEST_REQ { friendCode = friendCode });

    public static void Send_ZVMPacket_FRIEND_ACCEPT_REQ(long friendCode, bool isAllow) =>
        Send(new ZVMPacket_FRIEND_ACCEPT_REQ { friendCode = friendCode, isAllow = isAllow });

    public static void Send_ZVMPacket_FRIEND_DELETE_REQ(long friendCode) =>
        Send(new ZVMPacket_FRIEND_DELETE_REQ { friendCode = friendCode });

    public static void Send_ZVMPacket_FRIEND_BLOCK_REQ(long friendCode, bool isCancel) =>
        Send(new ZVMPacket_FRIEND_BLOCK_REQ { friendCode = friendCode, isCancel = isCancel });

    public static void Send_ZVMPacket_FRIEND_SEARCH_REQ(string keyword) =>
        Send(new ZVMPacket_FRIEND_SEARCH_REQ { searchKeyword = keyword });

    public static void Send_ZVMPacket_FRIEND_RECOMMEND_REQ() => Send(new ZVMPacket_FRIEND_RECOMMEND_REQ());

    public static void Send_ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ(long friendCode) =>
        Send(new ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ { friendCode = friendCode });

    public static void Send_ZVMPacket_SET_EMBLEM_REQ(sbyte index, int itemID) =>
        Send(new ZVMPacket_SET_EMBLEM_REQ { index = index, itemId = itemID });

    public static void Send_ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ(int frameID) =>
        Send(new ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ { selfiFrameId = frameID });

    public static void Send_ZVMPacket_EMOTICON_ANI_CHANGE_REQ(int presetIndex, int emoticonID) =>
        Send(new ZVMPacket_EMOTICON_ANI_CHANGE_REQ { presetIndex = presetIndex, emoticonId = emoticonID });

    public static void Send_ZVMPacket_EMOTICON_TEXT_CHANGE_REQ(int presetIndex, int emoticonID) =>
        Send(new ZVMPacket_EMOTICON_TEXT_CHANGE_REQ { presetIndex = presetIndex, emoticonId = emoticonID });

    public static void Send_ZVMPacket_EMOTICON_DATA_REQ(ZVC_OPEN_WAIT_BOX_TYPE eType) => Send(new ZVMPacket_EMOTICON_DATA_REQ(), eType);
}
