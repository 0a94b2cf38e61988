namespace Veltrane.Client;

/// <summary>What this client knows of the player's guild.</summary>
public static partial class ZVCGuildManager
{
    public const int MaxGuildNoticeLength = GuildTemplet.MaxNoticeLength;
    public const int MaxGuildGreetingLength = GuildTemplet.MaxGreetingLength;
    public const int MaxUserGreetingLength = GuildTemplet.MaxMemberGreetingLength;

    public static PrivateGuildData MyData { get; private set; } = new();

    /// <summary>None until the server has sent it, which is some time after <see cref="MyData"/> names the guild.</summary>
    public static ZVMGuildData? MyGuildData { get; private set; }

    public static DateTime LastNoticeChangedTimeUTC { get; private set; }

    public static IReadOnlyCollection<ZVMGuildBadgeFrameTemplet> m_lstFrameTemplet => ZVMTempletContainer<ZVMGuildBadgeFrameTemplet>.Values;

    public static IReadOnlyCollection<ZVMGuildBadgeMarkTemplet> m_lstMarkTemplet => ZVMTempletContainer<ZVMGuildBadgeMarkTemplet>.Values;

    public static IReadOnlyCollection<ZVMGuildBadgeColorTemplet> m_lstBadgeColorTemplet =>
        ZVMTempletContainer<ZVMGuildBadgeColorTemplet>.Values;

    /// <summary>The members of the player's guild without the player.</summary>
    public static List<ZVMGuildMemberData> MyGuildMemberDataList =>
        MyGuildData?.members.FindAll(static member => member.commonProfile.userUid != MyUserUid) ?? [];

    /// <summary>The player's own entry among the members.</summary>
    public static ZVMGuildMemberData? Me => FindMember(MyUserUid);

    static long MyUserUid => ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0;

    [DropsPlayer]
    public static void Initialize()
    {
        (m_lstSearchData, m_lstRequestedData, m_lstInvitedData) = ([], [], []);
        (MyData, MyGuildData, LastNoticeChangedTimeUTC) = (new(), null, default);
    }

    public static bool HasGuild() =>
        MyData.guildUid > 0 && MyGuildData is not null && ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD);

    public static ZVMGuildMemberData? FindMember(long userUid) =>
        MyGuildData?.members.Find(member => member.commonProfile.userUid == userUid);

    public static bool IsGuildMember(long friendCode) =>
        HasGuild() && MyGuildData!.members.Exists(member => member.commonProfile.friendCode == friendCode);

    public static bool IsGuildMemberByUID(long userUid) => HasGuild() && FindMember(userUid) is not null;

    public static bool IsFirstDay() => Me is { } me && !DailyReset.IsOutOfDate(ServiceTime.Recent, me.createdAt);

    /// <summary>Nobody donates on the day of joining.</summary>
    public static int GetRemainDonationCount()
    {
        var isToday = MyData.lastDailyResetDate >= DailyReset.CalcLastReset(ServiceTime.Recent);
        return IsFirstDay() ? 0 : ZVMCommonConst.Guild.DailyDonationCount - (isToday ? MyData.donationCount : 0);
    }

    public static ZVMGuildSimpleData GetMyGuildSimpleData() =>
        MyGuildData is { guildUid: > 0 } guild
            ? new()
            {
                guildUid = guild.guildUid,
                guildName = guild.name,
                badgeId = guild.badgeId,
            }
            : new();

    public static int GetMaxGuildMemberCount(int guildLevel) => GuildExpTemplet.Find(guildLevel)?.MaxMemberCount ?? 0;

    public static bool CheckNameLength(string? name, int minByte, int maxByte) =>
        !string.IsNullOrEmpty(name) && ZVM_USER_COMMON.GetNickNameLength(name) is var length && minByte <= length && length <= maxByte;

    public static ZVMGuildBadgeFrameTemplet? GetFrameTempletByIndex(int idx) => m_lstFrameTemplet.ElementAtOrDefault(idx);

    public static ZVMGuildBadgeMarkTemplet? GetMarkTempletByIndex(int idx) => m_lstMarkTemplet.ElementAtOrDefault(idx);

    public static ZVMGuildBadgeColorTemplet? GetBadgeColorTempletByIndex(int idx) => m_lstBadgeColorTemplet.ElementAtOrDefault(idx);

    public static void SetMyData(PrivateGuildData? data)
    {
        MyData = data ?? new();
        SetGuildJoinDisableTime(MyData.guildJoinDisableTime);
    }

    public static void SetMyDataFromMyGuildData(ZVMGuildData data) => MyData.guildUid = data.guildUid;

    /// <summary>The player's own record keeps it, too.</summary>
    public static void SetGuildJoinDisableTime(DateTime serviceTime)
    {
        MyData.guildJoinDisableTime = serviceTime;
        ZVCScenManager.CurrentUserData()?.m_GuildJoinDisableTime = serviceTime;
    }

    public static void SetLastNoticeChangedTimeUTC(DateTime time) => LastNoticeChangedTimeUTC = time;

    public static void SetMyGuildData(ZVMGuildData? data)
    {
        MyGuildData = data;
        if (data is { guildUid: > 0 } && MyData.guildUid == 0)
        {
            SetMyDataFromMyGuildData(data);
        }

        // First: a chat that closes now takes along what lies above it.
        ZVCUIManager.OnGuildDataChanged();
        if (
            MyData.guildUid == 0
            && ZVCScenManager.GetScenManager() is { } scenes
            && scenes.GetNowScenID() is ZVM_SCEN_ID.NSI_GUILD_LOBBY or ZVM_SCEN_ID.NSI_GUILD_COOP
        )
        {
            Prompts.Tell(
                "SI_PF_CONFORTIUM_FAIL_GUILD_NOT_BELONG_AT_PRESENT_POPUP_TEXT",
                () => scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_GUILD_INTRO, true)
            );
        }
    }

    /// <summary>For a member, an applicant or somebody who is invited.</summary>
    public static void ChangeGuildMemberData(ZVMCommonProfile commonProfile, DateTime lastOnlineTime)
    {
        if (FindMember(commonProfile.userUid) is { } member)
        {
            (member.commonProfile, member.lastOnlineTime) = (commonProfile, lastOnlineTime);
        }
        else if (MyGuildData is not { } guild || !(Change(guild.joinWaitingList) | Change(guild.inviteList)))
        {
            return;
        }

        ZVCUIManager.OnGuildDataChanged();

        bool Change(List<FriendListData> people)
        {
            var person = people.Find(person => person.commonProfile.userUid == commonProfile.userUid);
            person?.commonProfile = commonProfile;
            person?.lastLoginDate = lastOnlineTime;
            return person is not null;
        }
    }
}
