namespace Veltrane.Client;

/// <summary>The players whose reviews this player does not want to read. The list is asked for once after each sign-in.</summary>
public static class ZVCUnitReviewManager
{
    static HashSet<long> m_lstBannedUserUid = [];

    public static bool m_bReceivedUnitReviewBanList { get; set; }

    [DropsPlayer]
    static void DropBanList() => (m_bReceivedUnitReviewBanList, m_lstBannedUserUid) = (false, []);

    public static void SetBanList(List<long> banishList) => m_lstBannedUserUid = [.. banishList];

    public static void AddBanList(long userUid) => m_lstBannedUserUid.Add(userUid);

    public static void RemoveBanList(long userUid) => m_lstBannedUserUid.Remove(userUid);

    public static bool IsBannedUser(long userUid) => m_lstBannedUserUid.Contains(userUid);
}
