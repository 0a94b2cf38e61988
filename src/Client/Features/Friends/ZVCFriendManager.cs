namespace Veltrane.Client;

/// <summary>The people whom the player knows; still only the lists as they come at the join.</summary>
public static class ZVCFriendManager
{
    public static List<FriendListData> m_friendList { get; private set; } = [];

    /// <summary>They ask to become friends.</summary>
    public static List<FriendListData> m_receivdREQList { get; private set; } = [];

    public static void Initialize() => (m_friendList, m_receivdREQList) = ([], []);

    public static void SetList(ZVM_FRIEND_LIST_TYPE type, List<FriendListData> list)
    {
        if (type == ZVM_FRIEND_LIST_TYPE.FRIEND)
        {
            m_friendList = list;
        }
        else if (type == ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST)
        {
            m_receivdREQList = list;
        }
    }
}
