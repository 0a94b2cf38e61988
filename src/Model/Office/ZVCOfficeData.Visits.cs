/*
 * Keeps what concerns other players: the visited host's office, the business cards with their
 * daily counts, and the lounge's visitors. SetFriendData starts a visit and ResetFriendUId ends
 * it, and m_currentFriendState being non-null is what marks one. The same field makes the room
 * queries of this class answer for the host. Card limits are worked out from PostState and the
 * server clock on each read.
 */
namespace Veltrane.Model;

// Other players: the one whose office is being visited, guests, and business cards.
public sealed partial class ZVCOfficeData
{
    /// <summary>Seconds between two requests for the cards.</summary>
    public const double REFRESH_INTERVAL = 5;

    /// <summary>
    /// Goes together with CurrentFriendUid; SetFriendData sets both at once, so that OfficeOf does
    /// not pair one player's uid with another's office.
    /// </summary>
    ZVMOfficeState? m_currentFriendState;
    List<ZVMOfficePost> m_lstBizCard = [];
    List<ZVMUserProfileData> m_lstRandomVisitor = [];
    int m_randomVisitorIndex;
    DateTime m_dtNextRefreshTime;

    public long CurrentFriendUid { get; private set; }
    public ZVMOfficePostState PostState { get; set; } = new();

    public bool IsVisiting => m_currentFriendState is not null;
    public int BizcardCount => m_lstBizCard.Count;
    /// <summary>
    /// Once the reset time has passed, the stored count belongs to an earlier day and is taken as
    /// 0, though PostState itself is left unchanged.
    /// </summary>
    public int SendCountLeft => ZVMOfficeConst.NAMECARD_SEND_DAILY_LIMIT - (IsNewDay ? 0 : PostState.sendCount);
    public int RecvCountLeft => ZVMCommonConst.Office.NameCard.DailyLimit - (IsNewDay ? 0 : PostState.recvCount);
    public bool CanReceiveBizcard => RecvCountLeft > 0;
    public bool CanSendBizcardBroadcast => IsNewDay || !PostState.broadcastExecution;
    public bool CanRefreshOfficePost => ServerClock.HasPassed(m_dtNextRefreshTime);

    /// <summary>
    /// The server's UTC time is converted to service time before it is compared with the reset
    /// date.
    /// </summary>
    bool IsNewDay => PostState.nextResetDate < ServiceTime.FromUtcTime(ServerClock.UtcNow);

    public void SetFriendData(long userUId, ZVMOfficeState? officeState) =>
        (CurrentFriendUid, m_currentFriendState) = (userUId, officeState);

    /// <summary>The record is a new one, and the player still where he was.</summary>
    public void StayWithHost(ZVCOfficeData before) => SetFriendData(before.CurrentFriendUid, before.m_currentFriendState);

    public void ResetFriendUId() => SetFriendData(0, null);

    public ZVMCommonProfile? GetFriendProfile() => m_currentFriendState?.commonProfile;

    /// <summary>
    /// Gives null for a player who is not the current host, as well as for an unknown room.
    /// </summary>
    public ZVMOfficeRoom? GetFriendRoom(long userUID, int roomID) => OfficeOf(userUID)?.rooms.Find(room => room.id == roomID);

    public ZVMOfficeUnitData? GetFriendUnit(long userUID, long unitUId) => OfficeOf(userUID)?.units.Find(unit => unit.unitUid == unitUId);

    /// <summary>
    /// 0 stands for no such unit, or no visit.
    /// </summary>
    public int GetFriendUnitId(long unitUId) => GetFriendUnit(CurrentFriendUid, unitUId)?.unitId ?? 0;

    public void UpdatePostState(ZVMOfficePostState postState) => PostState = postState;

    public void UpdatePostList(List<ZVMOfficePost>? lstPost) => m_lstBizCard = lstPost ?? [];

    public ZVMOfficePost? GetBizCard(int index) => m_lstBizCard.ElementAtOrDefault(index);

    /// <summary>
    /// To be called with each request, since this alone moves the time that CanRefreshOfficePost
    /// tests, to five seconds from now.
    /// </summary>
    public void OnPostRequested() => m_dtNextRefreshTime = ServerClock.UtcNow.AddSeconds(REFRESH_INTERVAL);

    /// <summary>
    /// The index returns to 0 with the new list, so the turns begin at its first visitor.
    /// </summary>
    public void UpdateRandomVisitor(List<ZVMUserProfileData>? lstVisitor) =>
        (m_lstRandomVisitor, m_randomVisitorIndex) = (lstVisitor ?? [], 0);

    /// <summary>All who may be met in the lounge today.</summary>
    public IReadOnlyList<ZVMUserProfileData> RandomVisitors => m_lstRandomVisitor;

    /// <summary>The next of the visitors, who take turns.</summary>
    public ZVMUserProfileData? GetRandomVisitor() =>
        m_lstRandomVisitor.Count == 0 ? null : m_lstRandomVisitor[m_randomVisitorIndex++ % m_lstRandomVisitor.Count];

    /// <summary>
    /// With fewer visitors than asked for, the list itself is returned and the turn does not
    /// advance. Otherwise each pick advances it: of five visitors, asking for three gives indexes
    /// 0, 1, 2 and then 3, 4, 0.
    /// </summary>
    public List<ZVMUserProfileData> GetRandomVisitor(int count) =>
        m_lstRandomVisitor.Count < count ? m_lstRandomVisitor : [.. Enumerable.Range(0, count).Select(_ => GetRandomVisitor()!)];

    /// <summary>
    /// Only the current host's office is held, so another uid finds nothing.
    /// </summary>
    ZVMOfficeState? OfficeOf(long userUID) => userUID == CurrentFriendUid ? m_currentFriendState : null;
}
