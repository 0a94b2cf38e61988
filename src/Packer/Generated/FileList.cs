using System.Text;

namespace Veltrane.Packer;

/// <summary>The script that tells the client in which bundle a file lies, for sounds and others that are asked for by name alone.</summary>
public static class FileList
{
    public const string Name = "LUA_ASSET_BUNDLE_FILE_LIST";

    public static string Write(ContentTree content)
    {
        var known = new HashSet<string>(StringComparer.Ordinal);
        var files = new StringBuilder("AssetBundleFileList = {\n");
        var copies = new StringBuilder("LocAssetBundleFileList = {\n");
        foreach (
            var file in content
                .Bundles.OrderBy(static bundle => bundle.Key, StringComparer.Ordinal)
                .SelectMany(static bundle => bundle.Value)
        )
        {
            var bundle = BundleNames.WithoutVariant(file.Folder);
            if (BundleNames.IsLocalised(bundle))
            {
                if (known.Add($"{bundle}@{file.Name}"))
                {
                    copies.Append($"\"{bundle}@{file.Name.ToUpperInvariant()}\",\n");
                }
            }
            else if (file.Extension != ".lua" && known.Add(file.Name))
            {
                // A name in several bundles means the first: nobody asks for such files by name alone.
                files.Append($"{{\"{file.Name}\",\"{bundle}\"}},\n");
            }
        }

        return $"{files}}}\n{copies}}}\n";
    }
}
