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

    public void Add(ChatLine line)
    {
        Lines.Add(line);
        Lines.RemoveRange(0, Math.Max(0, Lines.Count - GuildTemplet.MaxChatMessageCount));
    }

    public bool IsBlocked(long message) => Complaints.GetValueOrDefault(message)?.Count >= ZVMCommonConst.Guild.ChatComplainCountToBlock;
}
