namespace Veltrane.LocalServer;

/// <summary>
/// The tables that server and client compute with. What the client is told of their edition comes from the tables themselves:
/// a client whose data differs goes back to the patcher, again and again.
/// </summary>
public sealed class ServerContents
{
    readonly ServedTags tags;

    ServerContents(ServedTags tags) => this.tags = tags;

    public string Version => ZVMContentsVersionManager.CurrentVersion?.Literal ?? "";

    /// <summary>The tags that decide which rows of the tables exist.</summary>
    public List<string> Tags => [.. tags.Contents];

    /// <summary>The tags that decide which features are offered.</summary>
    public List<string> OpenTags => [.. tags.Open];

    /// <summary>Whoever signs in afterwards is told of it: <c>feature PVP_PRIVATE_ROOM false</c>.</summary>
    [Command]
    static void Feature(GameServer server, string tag, bool isOpen)
    {
        var tags = server.Contents.tags.Open;
        tags.Remove(tag);
        if (isOpen)
        {
            tags.Add(tag);
        }

        ZVMOpenTagManager.SetTagList(tags);
    }

    public static ServerContents Load(IScriptSource scripts)
    {
        ZVMLua.Source = scripts;
        GameTables.LoadFoundation();
        var contents = new ServerContents(ServedTags.Load());
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        GameTables.Load();
        ZVCFilterManager.LoadFromLua();
        GameTables.Join();
        GameTables.RenewIntervals();
        ZVMOpenTagManager.SetTagList(contents.tags.Open);
        // The ranges of these options are known only after a check, which needs the tags.
        ZVMTempletContainer<ZVMPotentialOptionGroupTemplet>.Validate();
        return contents;
    }
}
