/*
 * Records one battle with both sides' levels, tiers, scores, decks, guilds and bans; My and Source
 * fields belong to the owner, Target fields to the opponent. Its order rests on RegdateTick alone:
 * ticks of 200 come before 100, because CompareTo compares the other record with this one. Records
 * with equal ticks have no fixed order after List.Sort.
 */
namespace Veltrane.Model;

/// <summary>One battle as the owner of the history saw it.</summary>
public sealed partial class PvpSingleHistory : ISerializable, IComparable<PvpSingleHistory>
{
    [NotWired]
    public long idx;
    /// <summary>
    /// PvpHistoryList.GetDataByGameUID finds the battle by this id.
    /// </summary>
    public long gameUid;
    public int MyUserLevel;
    public int TargetUserLevel;
    public string? TargetNickName;
    public PVP_RESULT Result;
    public int GainScore;
    public int MyTier;
    public int MyScore;
    public int TargetTier;
    public int TargetScore;

    /// <summary>Time of the record in ticks.</summary>
    public long RegdateTick;

    public ZVMAsyncDeckData? MyDeckData;
    public ZVMAsyncDeckData? TargetDeckData;
    public ZVM_GAME_TYPE GameType;
    public long TargetFriendCode;
    public long SourceGuildUid;
    public string? SourceGuildName;
    public long SourceGuildBadgeId;
    public long TargetGuildUid;
    public string? TargetGuildName;
    public long TargetGuildBadgeId;
    /// <summary>
    /// The ban lists start empty, whereas decks and names start null.
    /// </summary>
    public List<int> myBanUnitIds = [];
    public List<int> targetBanUnitIds = [];

    /// <summary>The battle ended by forfeit.</summary>
    public bool forfeitured;

    /// <summary>Newest first.</summary>
    public int CompareTo(PvpSingleHistory? other) => other is null ? -1 : other.RegdateTick.CompareTo(RegdateTick);
}
