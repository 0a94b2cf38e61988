namespace Veltrane.LocalServer;

/// <summary>The player's mails.</summary>
sealed class Posts : Feature
{
    public Posts(GameServer server) : base(server) => Answer<ZVMPacket_POST_LIST_REQ>(List);

    static ZVMPacket_POST_LIST_ACK List(Player player, ZVMPacket_POST_LIST_REQ request)
    {
        var posts = player.Record.Posts;
        return new() { postDataList = [.. posts.Where(post => post.postIndex > request.lastPostIndex)], postCount = posts.Count };
    }
}
