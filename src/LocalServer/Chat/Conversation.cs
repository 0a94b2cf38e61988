namespace Veltrane.LocalServer;

/// <summary>What two people have written to each other.</summary>
sealed class Conversation
{
    public const int MostKept = 128;

    /// <summary>The oldest first.</summary>
    public List<ChatLine> Lines { get; set; } = [];

    /// <summary>Messages that their readers have complained about.</summary>
    public HashSet<long> Reported { get; set; } = [];

    public void Add(ChatLine line)
    {
        Lines.Add(line);
        Lines.RemoveRange(0, Math.Max(0, Lines.Count - MostKept));
    }
}
