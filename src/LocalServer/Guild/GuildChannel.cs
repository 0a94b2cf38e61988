namespace Veltrane.LocalServer;

/// <summary>What is written in a guild's own channel, apart from the guild, so that a line costs little.</summary>
sealed class GuildChannel
{
    /// <summary>The oldest first.</summary>
    public List<ChatLine> Lines { get; set; } = [];

    /// <summary>From a message to those who have complained about it.</summary>
    public Dictionary<long, HashSet<long>> Complaints { get; set; } = [];

    /// <summary>Until when somebody may not write, in service time.</summary>
    public Dictionary<long, DateTime> Muted { get; set; } = [];

    /// <summary>The last line that somebody has read. Nothing comes above it any more.</summary>
    public long Read { get; set; }

    /// <summary>
    /// What is heard of later goes where it belongs by its time. Where that has been read already it comes below, and is no older than the
    /// line above it.
    /// </summary>
    public ChatLine Add(ChatLine line)
    {
        var place = Lines.FindLastIndex(other => other.Written <= line.Written || other.Uid <= Read) + 1;
        line = place > 0 && Lines[place - 1].Written is var above && above > line.Written ? line with { Written = above } : line;
        Lines.Insert(place, line);
        Lines.RemoveRange(0, Math.Max(0, Lines.Count - GuildTemplet.MaxChatMessageCount));
        return line;
    }

    public bool IsBlocked(long message) => Complaints.GetValueOrDefault(message)?.Count >= ZVMCommonConst.Guild.ChatComplainCountToBlock;
}
