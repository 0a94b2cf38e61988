namespace Veltrane.LocalServer;

/// <summary>What opens with a company's level may write to it, and enclose what the first visit takes, such as the key of a palace.</summary>
sealed class OpeningGifts : Feature
{
    static readonly TimeSpan MailLasts = TimeSpan.FromDays(30);

    readonly List<Letter> letters = [];

    public OpeningGifts(GameServer server)
        : base(server) => TableFiles.ForEachRow("LUA_CONTENTS_UNLOCK_TEMPLET", "OPENING_MAILS", Read);

    /// <summary>For each level above <paramref name="left"/>, up to the one that has been reached.</summary>
    public void Send(Player player, int left, int reached)
    {
        foreach (var letter in letters.Where(letter => letter.Level > left && letter.Level <= reached))
        {
            Posts.Deliver(player, letter.Title, letter.Text, MailLasts, Grants.Of(ZVM_REWARD_TYPE.RT_MISC, letter.ItemId, letter.Count));
        }
    }

    void Read(ZVMLua row)
    {
        var (level, item, count) = (0, 0, 0);
        if (row.GetData("m_Level", ref level) & row.GetData("m_ItemID", ref item) & row.GetData("m_ItemCount", ref count))
        {
            letters.Add(new(level, row.GetText("m_MailTitle"), row.GetText("m_MailDesc"), item, count));
        }
    }

    sealed record Letter(int Level, string Title, string Text, int ItemId, int Count);
}
