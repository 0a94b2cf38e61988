namespace Veltrane.Model;

/// <summary>The game-wide rules of guilds.</summary>
public sealed partial class GuildTemplet
{
    public const int GuildRankRefreshMinutes = 3;
    public const int MaxGuildRankCount = 100;
    public const int MaxJoinReceiveCount = 100;
    public const int MinGUildNameByte = 2;
    public const int MaxGUildNameByte = 16;
    public const int MaxChatMessageCount = 128;
    public const int MaxLogMessageCount = 128;
    public const int MaxChatTextCount = 70;

    /// <summary>Of the guild's introduction, its notice and a member's word to the others, in letters.</summary>
    public const int MaxGreetingLength = 40;
    public const int MaxNoticeLength = 36;
    public const int MaxMemberGreetingLength = 13;

    public const int GuildExpMiscId = 503;
    public const int WelfarePointMiscId = 23;
    public const int UnionPointMiscId = 24;

    const int TopRankCount = 10;

    /// <summary>After a change the guild notice stays as it is for this long.</summary>
    public static readonly TimeSpan NoticeCooltime = TimeSpan.FromMinutes(1);

    int closingDelayHour;
    int exitPenaltyHour;

    public CreationType Creation { get; private set; } = new(0, []);

    /// <summary>How long a closing guild waits before it is dissolved.</summary>
    public TimeSpan ClosingDelaySpan { get; private set; }

    /// <summary>Guild experience for one member's daily attendance.</summary>
    public int AttendanceExp { get; private set; }

    /// <summary>How long a player who left a guild may not join one.</summary>
    public TimeSpan ExitPenaltyDuration { get; private set; }

    public int MaxJoinRequestCount { get; private set; }

    public int MaxInviteCount { get; private set; }

    public int MaxStaffCount { get; private set; }

    public int DailyDonationCount { get; private set; }

    public int WelfarePointBuyAmount { get; private set; }

    public long WelfarePointBuyLimit { get; private set; }

    public long WelfarePointPrice { get; private set; }

    /// <summary>Complaints after which a chat member is blocked.</summary>
    public int ChatComplainCountToBlock { get; private set; }

    public int ChatAutoBlockHour { get; private set; }

    public MasterMigrationType MasterMigration { get; private set; }

    public MailText PromotionMailText { get; private set; }

    public MailText DemotionMailText { get; private set; }

    public MailText MasterMigrationMailText { get; private set; }

    public MailText BanMailText { get; private set; }

    public MailText AutoMigrationOldMasterMailText { get; private set; }

    public MailText AutoMigrationNewMasterMailText { get; private set; }

    public string SystemChatJoin { get; private set; } = "";

    public string SystemChatExit { get; private set; } = "";

    public string SystemChatBan { get; private set; } = "";

    public string SystemChatPromotion { get; private set; } = "";

    public string SystemChatLevelUp { get; private set; } = "";

    public string SystemChatMasterMigration { get; private set; } = "";

    public int FirstJoinMiscItemId { get; private set; }

    public int FirstJoinMiscItemCount { get; private set; }

    public string FirstJoinPostTitle { get; private set; } = "";

    public string FirstJoinPostContent { get; private set; } = "";

    public int FirstJoinPostExpireDay { get; private set; } = 1;

    public static int GetMaxRankingCount(LeaderBoardRangeType rangeType) =>
        rangeType switch
        {
            LeaderBoardRangeType.ALL => MaxGuildRankCount,
            LeaderBoardRangeType.TOP10 => TopRankCount,
            _ => 0,
        };

    public void CheatClosingDelaySpan(TimeSpan span) => ClosingDelaySpan = span;

    public void CheatExitPenaltyDuration(TimeSpan span) => ExitPenaltyDuration = span;

    public void ResetClosingDelaySpan() => ClosingDelaySpan = TimeSpan.FromHours(closingDelayHour);

    public void ResetExitPenaltyDuration() => ExitPenaltyDuration = TimeSpan.FromHours(exitPenaltyHour);

    /// <param name="UserMinLevel">The lowest player level that may found a guild.</param>
    /// <param name="ReqMiscItems">What founding costs.</param>
    public sealed record CreationType(int UserMinLevel, MiscItemUnit[] ReqMiscItems);

    /// <summary>Login days that decide who may become master and when the guild finds a new one by itself.</summary>
    public readonly record struct MasterMigrationType(TimeSpan ReceiverLoginPrecondition, TimeSpan AutoMigrationDuration);

    public readonly record struct MailText(string Title, string Message);
}
