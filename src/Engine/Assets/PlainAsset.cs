namespace Veltrane.Engine;

/// <summary>For readers of small XML assets: parses the file, and reports its mistakes and the attributes that nobody read.</summary>
public static class PlainAsset
{
    public static T? Read<T>(AssetFile asset, Func<MarkupElement, T?> read)
        where T : class
    {
        var file = MarkupFile.Parse(asset.Place, asset.Data);
        var made = file.Root is { } root ? read(root) : null;
        foreach (var element in file.Root?.Children.Append(file.Root) ?? [])
        {
            element.ReportUnread();
        }

        file.LogMistakes();
        return made;
    }
}
