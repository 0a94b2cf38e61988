namespace Veltrane.Model;

/// <summary>The tags that a server hands out, as the tables name them. A client hears of them when it signs in.</summary>
/// <param name="Contents">Decide which rows exist.</param>
/// <param name="Open">Decide which features are offered.</param>
public sealed record ServedTags(List<string> Contents, List<string> Open)
{
    /// <summary>Makes the contents tags current, so that the tables loaded next have the rows that players get.</summary>
    public static ServedTags Load()
    {
        var tags = new ServedTags([], []);
        using var lua = new ZVMLua();
        if (lua.LoadCommonPath("AB_SCRIPT", ZVMContentsVersionManager.FileName, bAddCompiledLuaPostFix: true))
        {
            lua.GetData("ContentsTag", tags.Contents);
            lua.GetData("OpenTag", tags.Open);
        }

        ZVMContentsVersionManager.Drop();
        tags.Contents.ForEach(ZVMContentsVersionManager.AddTag);
        return tags;
    }
}
