/*
 * Carries the answers and notices about friends to the top menu, which holds the list on display.
 * Apart from the reply to blocking, a handler names the list that its packet concerns, and the top
 * menu drops the call while another list is shown or the menu is hidden. So no handler has to look
 * at the open tab, and a dropped change is made good when the list is asked for again on being
 * chosen.
 */
using static Veltrane.Client.ZVCUIFriendSlot.FRIEND_SLOT_TYPE;

namespace Veltrane.Client;

// What the scene passes on, each to the list that it concerns.
public sealed partial class ZVCUIFriend
{
    public void OnRecv(ZVMPacket_FRIEND_LIST_ACK sPacket)
    {
        // Any other value, FRIEND included, counts as the friends list.
        var list = sPacket.friendListType switch
        {
            ZVM_FRIEND_LIST_TYPE.BLOCKER => FST_BLOCK_LIST,
            ZVM_FRIEND_LIST_TYPE.SEND_REQUEST => FST_SENT_REQ,
            ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST => FST_RECEIVE_REQ,
            _ => FST_FRIEND_LIST,
        };
        m_ZVCUIFriendTopMenu.ShowList(list, sPacket.list);
    }

    public void OnRecv(ZVMPacket_FRIEND_SEARCH_ACK sPacket) => m_ZVCUIFriendTopMenu.ShowList(FST_FRIEND_SEARCH, sPacket.list);

    public void OnRecv(ZVMPacket_FRIEND_RECOMMEND_ACK sPacket) => m_ZVCUIFriendTopMenu.ShowList(FST_FRIEND_SEARCH_RECOMMEND, sPacket.list);

    public void OnRecv(ZVMPacket_FRIEND_REQUEST_ACK sPacket) => m_ZVCUIFriendTopMenu.Remove(FST_FRIEND_SEARCH, sPacket.friendCode);

    public void OnRecv(ZVMPacket_FRIEND_REQUEST_NOT sPacket) => m_ZVCUIFriendTopMenu.Add(FST_RECEIVE_REQ, sPacket.friendProfileData);

    public void OnRecv(ZVMPacket_FRIEND_CANCEL_REQUEST_ACK sPacket) => m_ZVCUIFriendTopMenu.Remove(FST_SENT_REQ, sPacket.friendCode);

    public void OnRecv(ZVMPacket_FRIEND_CANCEL_REQUEST_NOT sPacket) => m_ZVCUIFriendTopMenu.Remove(FST_RECEIVE_REQ, sPacket.friendCode);

    /// <summary>
    /// Also answers a refusal, since the row's cancel button sends the same request with isAllow
    /// false. Either way the request is settled and its row goes.
    /// </summary>
    public void OnRecv(ZVMPacket_FRIEND_ACCEPT_ACK sPacket) => m_ZVCUIFriendTopMenu.Remove(FST_RECEIVE_REQ, sPacket.friendCode);

    public void OnRecv(ZVMPacket_FRIEND_ACCEPT_NOT sPacket)
    {
        // The request is settled by a refusal too, so it leaves the sent ones before isAllow is
        // looked at. Only one list is shown at a time, so at most one of the two calls changes
        // anything.
        m_ZVCUIFriendTopMenu.Remove(FST_SENT_REQ, sPacket.friendProfileData.commonProfile.friendCode);
        if (sPacket.isAllow)
        {
            m_ZVCUIFriendTopMenu.Add(FST_FRIEND_LIST, sPacket.friendProfileData);
        }
    }

    public void OnRecv(ZVMPacket_FRIEND_DELETE_ACK sPacket) => m_ZVCUIFriendTopMenu.Remove(FST_FRIEND_LIST, sPacket.friendCode);

    public void OnRecv(ZVMPacket_FRIEND_DELETE_NOT sPacket) => m_ZVCUIFriendTopMenu.Remove(FST_FRIEND_LIST, sPacket.friendCode);

    /// <summary>Whoever is blocked, or no longer is, leaves the list that he is seen in.</summary>
    public void OnRecv(ZVMPacket_FRIEND_BLOCK_ACK sPacket) => m_ZVCUIFriendTopMenu.Remove(sPacket.friendCode);
}
