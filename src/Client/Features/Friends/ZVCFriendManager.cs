namespace Veltrane.Client;

/// <summary>Whom the player knows, who asks to be known, and who is blocked; all by friend code.</summary>
public static class ZVCFriendManager
{
    static readonly Codes friends = new(ZVM_FRIEND_LIST_TYPE.FRIEND);
    static readonly Codes requests = new(ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST);
    static readonly Codes blocked = new(ZVM_FRIEND_LIST_TYPE.BLOCKER);
    static readonly Codes[] all = [friends, requests, blocked];

    public static IReadOnlyList<long> FriendList => friends.List;

    public static IReadOnlyList<long> ReceivedREQList => requests.List;

    public static IReadOnlyList<long> BlockList => blocked.List;

    /// <summary>A friend whose request was just accepted has a code, but no record until the next whole list.</summary>
    public static List<FriendListData> FriendListData { get; private set; } = [];

    public static bool IsDirty => all.Any(static codes => codes.IsChanged);

    [DropsPlayer]
    public static void Initialize()
    {
        FriendListData = [];
        Array.ForEach(all, static codes => codes.Set([]));
    }

    public static bool IsFriend(long friendCode) => friends.List.Contains(friendCode);

    public static bool IsBlockedUser(long friendCode) => blocked.List.Contains(friendCode);

    public static int GetFriendCount() => FriendListData.Count;

    /// <summary>Whether a request has a chance: not to anybody in these lists, and to nobody once there are enough friends.</summary>
    public static bool MayAsk(long friendCode) =>
        !all.Any(codes => codes.List.Contains(friendCode)) && GetFriendCount() < ZVMMain.MAX_FRIEND_ADD_COUNT;

    public static void SetFriendList(List<FriendListData> list)
    {
        FriendListData = list;
        friends.Set(list);
    }

    public static void AddFriend(FriendListData friend)
    {
        DeleteFriend(friend.commonProfile.friendCode);
        FriendListData.Add(friend);
        friends.Add(friend.commonProfile.friendCode);
    }

    /// <summary>Lists and conversations hold this very record: a new name or face then stands in them, too.</summary>
    public static void Renew(ZVMCommonProfile profile) =>
        FriendListData.Find(friend => friend.commonProfile.friendCode == profile.friendCode)?.commonProfile.DeepCopyFrom(profile);

    public static void AddFriend(long friendCode) => friends.Add(friendCode);

    public static void DeleteFriend(long friendCode)
    {
        FriendListData.RemoveAll(friend => friend.commonProfile.friendCode == friendCode);
        friends.Remove(friendCode);
    }

    public static void SetReceivedREQList(List<FriendListData> list)
    {
        requests.Set(list);
        MarkRequests();
        MarkOnScreen();
    }

    public static void AddReceivedREQ(long friendCode)
    {
        requests.Add(friendCode);
        MarkRequests();
    }

    public static void RemoveReceivedREQ(long friendCode)
    {
        requests.Remove(friendCode);
        MarkRequests();
        MarkOnScreen();
    }

    public static void SetBlockList(List<FriendListData> list) => blocked.Set(list);

    public static void AddBlockUser(long friendCode) => blocked.Add(friendCode);

    public static void RemoveBlockUser(long friendCode) => blocked.Remove(friendCode);

    /// <summary>Asks anew for the lists that have changed since they came. False when nothing is asked for.</summary>
    public static bool RefreshFriendData()
    {
        if (!IsDirty || ZVCContentManager.CheckContentStatus(ContentsType.FRIENDS, out _) != ZVCContentManager.eContentStatus.Open)
        {
            return false;
        }

        foreach (var codes in all.Where(static codes => codes.IsChanged))
        {
            ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(codes.Type);
        }

        return true;
    }

    static void MarkRequests() => ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.SetFriendNewIcon(requests.List.Count > 0);

    /// <summary>Not when somebody has just asked: the mark would lead away from what the player is reading there.</summary>
    static void MarkOnScreen() => ZVCUIFriend.OpenedInstance?.SetAddReceivedNew(requests.List.Count > 0);

    sealed class Codes(ZVM_FRIEND_LIST_TYPE type)
    {
        public ZVM_FRIEND_LIST_TYPE Type => type;

        public List<long> List { get; private set; } = [];

        public bool IsChanged { get; private set; }

        public void Set(List<FriendListData> people) =>
            (List, IsChanged) = ([.. people.Select(static person => person.commonProfile.friendCode).Distinct()], false);

        public void Add(long code)
        {
            if (!List.Contains(code))
            {
                List.Add(code);
                IsChanged = true;
            }
        }

        public void Remove(long code) => IsChanged |= List.Remove(code);
    }
}
