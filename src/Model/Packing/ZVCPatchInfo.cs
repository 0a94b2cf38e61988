using System.Globalization;
using System.Text.Json.Nodes;

namespace Veltrane.Model;

/// <summary>All files of a release that are downloaded, with digest and size.</summary>
public sealed partial class ZVCPatchInfo
{
    const string VersionJSONName = "version";
    const string FileInfoListJsonName = "data";

    public string VersionString { get; set; } = "";

    /// <summary>What a look at a downloaded file finds.</summary>
    public enum eFileIntergityStatus
    {
        OK,
        ERROR_SIZE,
        ERROR_HASH,
    }

    /// <summary>By file name, whose case counts.</summary>
    public Dictionary<string, PatchFileInfo> m_dicPatchInfo { get; } = new(StringComparer.Ordinal);

    /// <summary>Raises an exception where the manifest is damaged. Names that lead out of the download folder are left out.</summary>
    public static ZVCPatchInfo Read(Stream stream)
    {
        var root = TaggedTree.Read(stream)?.AsObject() ?? throw new InvalidDataException("The manifest is empty");
        var info = new ZVCPatchInfo { VersionString = (string?)root[VersionJSONName] ?? "" };
        foreach (var node in root[FileInfoListJsonName]?.AsArray() ?? [])
        {
            var file = PatchFileInfo.Read(node?.AsArray() ?? throw new InvalidDataException("A file of the manifest is empty"));
            if (IsRelative(file.FileName))
            {
                info.m_dicPatchInfo.Add(file.FileName, file);
            }
            else
            {
                Log.Error("The manifest names a file outside of the download folder: " + file.FileName);
            }
        }

        return info;
    }

    public PatchFileInfo? GetPatchInfo(string fileName) => m_dicPatchInfo.GetValueOrDefault(fileName);

    public bool PatchInfoExists(string fileName) => m_dicPatchInfo.ContainsKey(fileName);

    public void RemovePatchFileInfo(string fileName) => m_dicPatchInfo.Remove(fileName);

    /// <summary>Joins two manifests. Where they differ, the appended one counts.</summary>
    public ZVCPatchInfo Append(ZVCPatchInfo ManifestToAppend)
    {
        var result = Subset(static _ => true);
        foreach (var (name, file) in ManifestToAppend.m_dicPatchInfo)
        {
            if (!m_dicPatchInfo.TryGetValue(name, out var own) || own.FileUpdated(file))
            {
                result.m_dicPatchInfo[name] = file;
            }
        }

        return result;
    }

    /// <summary>The files of some bundles, in all their variants.</summary>
    public ZVCPatchInfo MakePatchinfoSubset(IEnumerable<string> bundleNames)
    {
        var wanted = bundleNames.ToHashSet(StringComparer.OrdinalIgnoreCase);
        return Subset(name => wanted.Contains(name.Split('.')[0]));
    }

    public override string ToString() =>
        string.Join(
            '\n',
            m_dicPatchInfo.Values.Select(static file => $"{file.FileName} : {file.Hash}").Prepend($"version : {VersionString}")
        );

    public JsonObject GetJSONNode() =>
        new()
        {
            [VersionJSONName] = VersionString,
            [FileInfoListJsonName] = new JsonArray([.. m_dicPatchInfo.Values.Select(static file => file.GetJSONNode())]),
        };

    public void Write(Stream stream) => TaggedTree.Write(stream, GetJSONNode());

    ZVCPatchInfo Subset(Predicate<string> isWanted)
    {
        var result = new ZVCPatchInfo { VersionString = VersionString };
        foreach (var (name, file) in m_dicPatchInfo)
        {
            if (isWanted(name))
            {
                result.m_dicPatchInfo.Add(name, file);
            }
        }

        return result;
    }

    static bool IsRelative(string name) =>
        name.Length > 0 && name[0] is not ('/' or '\\') && !name.Contains(':') && !name.Split('/', '\\').Contains("..");

    /// <summary>Shared between manifests and download lists.</summary>
    public sealed class PatchFileInfo(string fileName, string hash, long size)
    {
        /// <summary>Relative to the download folder, with "/".</summary>
        public string FileName { get; set; } = fileName;

        /// <summary>MD5 in lower-case digits; empty: not compared.</summary>
        public string Hash { get; set; } = hash;

        /// <summary>In bytes; 0: not compared.</summary>
        public long Size { get; set; } = size;

        /// <summary>The other manifest has other bytes under this name.</summary>
        public bool FileUpdated(PatchFileInfo newFile)
        {
            if (newFile.FileName == FileName)
            {
                return newFile.Hash != Hash;
            }

            Log.Debug("Wrong Comparison");
            return false;
        }

        public JsonArray GetJSONNode() => new(FileName, Hash, Size.ToString(CultureInfo.InvariantCulture));

        internal static PatchFileInfo Read(JsonArray node) =>
            new(
                (string?)node[0] ?? "",
                (string?)node[1] ?? "",
                node.Count < 3 ? 0 : long.Parse((string?)node[2] ?? "", CultureInfo.InvariantCulture)
            );
    }
}
