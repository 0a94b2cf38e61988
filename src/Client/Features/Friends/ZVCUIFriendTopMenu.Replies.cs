using static Veltrane.Client.ZVCUIFriendSlot.FRIEND_SLOT_TYPE;

namespace Veltrane.Client;

// What the server tells about the people of the list that is shown.
public sealed partial class ZVCUIFriendTopMenu
{
    /// <summary>A reply for a list that the player has left since is dropped.</summary>
    public void ShowList(ZVCUIFriendSlot.FRIEND_SLOT_TYPE list, List<FriendListData> people)
    {
        var belongsTo = list == FST_FRIEND_SEARCH_RECOMMEND ? FST_FRIEND_SEARCH : list;
        if (IsShowing(belongsTo))
        {
            m_ZVCUIFriendSlotMgr.Set(list, people);
            SetCountUI();
        }
    }

    public void Add(ZVCUIFriendSlot.FRIEND_SLOT_TYPE list, FriendListData person)
    {
        if (IsShowing(list))
        {
            m_ZVCUIFriendSlotMgr.Add(person);
            SetCountUI();
        }
    }

    public void Remove(ZVCUIFriendSlot.FRIEND_SLOT_TYPE list, long friendCode)
    {
        if (IsShowing(list))
        {
            Remove(friendCode);
        }
    }

    /// <summary>Removes the player from whatever list is shown.</summary>
    public void Remove(long friendCode)
    {
        if (m_ZVCUIFriendSlotMgr.Remove(friendCode))
        {
            SetCountUI();
        }
    }

    bool IsShowing(ZVCUIFriendSlot.FRIEND_SLOT_TYPE list) => Object.IsActive && m_shown == list;
}
