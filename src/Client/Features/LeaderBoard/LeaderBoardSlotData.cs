/*
 * Turns the records of the different rankings, and the player's own data, into one kind of row
 * that a list can draw. The MakeSlotData overloads each pick the field that serves as score; most
 * go through Row, which formats it by board type. The MakeSlotDataList overloads number whole
 * lists through Ranked, so a record's position decides its rank. MakeMySlotData builds the
 * player's row from a score that is already text.
 */
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

/// <summary>A row of any ranking: who, at which place, and the score as it is shown.</summary>
public sealed class LeaderBoardSlotData
{
    public LeaderBoardType boardType { get; init; } = BT_NONE;

    /// <summary>For a guild: its level and the name of its master.</summary>
    public ZVMCommonProfile? Profile { get; init; }

    public ZVMGuildSimpleData? GuildData { get; init; }

    /// <summary>
    /// Text ready for display, so rows have to be put in order before they are made.
    /// </summary>
    public string score { get; set; } = "";

    public int rank { get; set; }

    /// <summary>The rank is in per cent of all who take part.</summary>
    public bool IsPercent { get; set; }

    /// <summary>For a raid: the number of tries.</summary>
    public int memberCount { get; private set; }

    public bool bIsGuild { get; private set; }

    /// <summary>
    /// Filled for raids only, like the maximum below; other rows keep 0.
    /// </summary>
    public int raidTryCount { get; private init; }

    public int raidTryMaxCount { get; private init; }

    /// <summary>
    /// This and the properties below stand in for a missing profile: numbers are 0, the name is
    /// empty and the level is 1.
    /// </summary>
    public long userUid => Profile?.userUid ?? 0;

    public long friendCode => Profile?.friendCode ?? 0;

    public string nickname => Profile?.nickname ?? "";

    public int level => Profile?.level ?? 1;

    public int mainUnitId => Profile?.mainUnitId ?? 0;

    public int mainUnitSkinId => Profile?.mainUnitSkinId ?? 0;

    public int frameID => Profile?.frameId ?? 0;

    /// <summary>
    /// Timed boards read the score as seconds: 3725 becomes a span of 1 hour, 2 minutes and 5
    /// seconds. Elsewhere it is a number with group separators, as 1,234,567. A score of 0 or less
    /// counts as none and gives "-:--:--" or "-".
    /// </summary>
    public static string GetScoreByBoardType(LeaderBoardType type, long score) =>
        (type is BT_SHADOW or BT_TIMEATTACK, score > 0) switch
        {
            (true, true) => ZVCUtilString.GetTimeSpanString(TimeSpan.FromSeconds(score)),
            (true, false) => "-:--:--",
            (false, true) => $"{score:N0}",
            _ => "-",
        };

    /// <summary>A place that nobody has taken.</summary>
    public static LeaderBoardSlotData MakeSlotData(LeaderBoardType type, bool bIsGuild, int rank) =>
        Row(type, new(), new(), 0, rank, bIsGuild);

    /// <summary>
    /// The rank is passed in by the caller here and in the overloads below; it is not read from the
    /// record.
    /// </summary>
    public static LeaderBoardSlotData MakeSlotData(ZVMAchieveData data, int rank) =>
        Row(BT_ACHIEVE, data.commonProfile, data.guildData, data.achievePoint, rank);

    public static LeaderBoardSlotData MakeSlotData(ZVMShadowPalaceData data, int rank) =>
        Row(BT_SHADOW, data.commonProfile, data.guildData, data.bestTime, rank);

    public static LeaderBoardSlotData MakeSlotData(ZVMFierceData data, int rank) =>
        Row(BT_FIERCE, data.commonProfile, data.guildData, data.fiercePoint, rank);

    public static LeaderBoardSlotData MakeSlotData(ZVMTimeAttackData data, int rank) =>
        Row(BT_TIMEATTACK, data.commonProfile, data.guildData, data.bestTime, rank);

    /// <summary>
    /// A guild has no profile, so one is made with the guild's level and the master's name. Views
    /// can then read level and nickname as for a player, but the profile gets no user uid or friend
    /// code from here.
    /// </summary>
    public static LeaderBoardSlotData MakeSlotData(ZVMGuildRankData data, int rank)
    {
        var guild = new ZVMGuildSimpleData
        {
            guildUid = data.guildUid,
            guildName = data.guildName,
            badgeId = data.badgeId,
        };
        var row = Row(
            BT_GUILD,
            new() { level = data.guildLevel, nickname = data.masterNickname },
            guild,
            data.rankValue,
            rank,
            isGuild: true
        );
        // Set afterwards because Row takes no member count.
        row.memberCount = data.memberCount;
        return row;
    }

    /// <summary>
    /// The score is the league score whatever the board type; the type only decides how it is
    /// written.
    /// </summary>
    public static LeaderBoardSlotData MakeSlotData(LeaderBoardType boardType, ZVMUserProfileData data, int rank) =>
        Row(boardType, data.commonProfile, data.guildData, data.leaguePvpData.score, rank);

    /// <summary>
    /// Does not use Row: the damage is formatted directly, so 0 is shown as "0" and not as "-". The
    /// tries go into both memberCount and raidTryCount, and no frame is set.
    /// </summary>
    public static LeaderBoardSlotData MakeSlotData(ZVMRaidJoinData data, int rank, int raidMaxCount) =>
        new()
        {
            boardType = BT_ACHIEVE,
            Profile = new()
            {
                userUid = data.userUID,
                friendCode = data.friendCode,
                level = data.level,
                nickname = data.nickName,
                mainUnitId = data.mainUnitID,
                mainUnitSkinId = data.mainUnitSkinID,
            },
            GuildData = data.guildData,
            score = $"{data.damage:N0}",
            memberCount = data.tryCount,
            raidTryCount = data.tryCount,
            raidTryMaxCount = raidMaxCount,
            rank = rank,
        };

    /// <summary>
    /// Takes the score as finished text and does no formatting. The profile is null if neither the
    /// server's profile nor a user is there, and the row then shows the defaults of the properties
    /// above.
    /// </summary>
    public static LeaderBoardSlotData MakeMySlotData(LeaderBoardType type, int rank, string score, bool bIsGuild) =>
        new()
        {
            boardType = type,
            Profile = MyProfile(),
            GuildData = ZVCGuildManager.GetMyGuildSimpleData(),
            score = score,
            rank = rank,
            bIsGuild = bIsGuild,
        };

    /// <summary>
    /// Null data gives an empty list, since Ranked treats null as no records.
    /// </summary>
    public static List<LeaderBoardSlotData> MakeSlotDataList(ZVMLeaderBoardFierceData? data) => Ranked(data?.fierceData, MakeSlotData);

    public static List<LeaderBoardSlotData> MakeSlotDataList(ZVMLeaderBoardGuildData? data) => Ranked(data?.rankDatas, MakeSlotData);

    public static List<LeaderBoardSlotData> MakeSlotDataList(LeaderBoardType boardType, List<ZVMUserProfileData> lstData) =>
        Ranked(lstData, (data, rank) => MakeSlotData(boardType, data, rank));

    /// <summary>Sorts the list that it is given.</summary>
    public static List<LeaderBoardSlotData> MakeSlotDataList(List<ZVMRaidJoinData> lstData, int maxCount)
    {
        // Has to come before Ranked, which gives the first record rank 1, the second rank 2 and so
        // on.
        lstData.Sort(ZVMCoopRaidDataEx.Comp);
        return Ranked(lstData, (data, rank) => MakeSlotData(data, rank, maxCount));
    }

    /// <summary>The order of the records is their rank.</summary>
    public static List<LeaderBoardSlotData> Ranked<T>(List<T>? records, Func<T, int, LeaderBoardSlotData> make) =>
        [.. (records ?? []).Select((record, index) => make(record, index + 1))];

    /// <summary>Only the server's profile has a portrait and a frame, and it comes when a screen asks for it.</summary>
    static ZVMCommonProfile? MyProfile()
    {
        // Preferred whenever it has arrived. Until then the local user gives only uid, friend
        // code, level and name, so the main unit, its skin and the frame are not filled in.
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData is { } known)
        {
            return known.commonProfile;
        }

        return ZVCScenManager.CurrentUserData() is { } user
            ? new()
            {
                userUid = user.m_UserUID,
                friendCode = user.m_FriendCode,
                level = user.m_UserLevel,
                nickname = user.m_UserNickName,
            }
            : null;
    }

    /// <summary>
    /// The common way to a row for all but raids and the player himself. The raw score is used for
    /// formatting and not kept; IsPercent and the try counts stay at their defaults.
    /// </summary>
    static LeaderBoardSlotData Row(
        LeaderBoardType type,
        ZVMCommonProfile profile,
        ZVMGuildSimpleData guild,
        long score,
        int rank,
        bool isGuild = false
    ) =>
        new()
        {
            boardType = type,
            Profile = profile,
            GuildData = guild,
            score = GetScoreByBoardType(type, score),
            rank = rank,
            bIsGuild = isGuild,
        };
}
