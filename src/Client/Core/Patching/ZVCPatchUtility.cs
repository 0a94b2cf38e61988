using System.Security.Cryptography;

namespace Veltrane.Client;

/// <summary>What the patcher asks of files, wherever they lie.</summary>
public static partial class ZVCPatchUtility
{
    /// <summary>Phones set it at start.</summary>
    public static IPackagedFiles? PackagedFiles { get; set; }

    public static bool IsFileExists(string path) => InPackage(path) is { } package ? package.Exists(path) : File.Exists(path);

    public static long FileSize(string path) => InPackage(path) is { } package ? package.Size(path) : new FileInfo(path).Length;

    public static Stream Open(string path) => InPackage(path) is { } package ? package.Open(path) : File.OpenRead(path);

    /// <summary>Where the copy lies that came with the program; there need not be one.</summary>
    public static string GetInnerAssetPath(string relativePath) =>
        PackagedFiles is null ? $"file://{BuiltInAssets.Folder}/{relativePath}" : ZVCObbUtil.VT_OBB_FILE + relativePath;

    public static string CalculateMD5(string path)
    {
        using var file = Open(path);
        return CalculateMD5(file);
    }

    public static string CalculateMD5(Stream stream) => GetHash(HashAlgorithmName.MD5, stream);

    public static string CalculateMD5(byte[] buffer) => ConvertByteCode(MD5.HashData(buffer));

    public static string GetHash(HashAlgorithmName algorithm, Stream stream) =>
        ConvertByteCode(CryptographicOperations.HashData(algorithm, stream));

    public static string ConvertByteCode(byte[] digest) => Convert.ToHexStringLower(digest);

    /// <summary>Without an expected digest every file is right, even a missing one.</summary>
    public static bool CheckIntegrity(string path, string hash) => hash.Length == 0 || (IsFileExists(path) && CalculateMD5(path) == hash);

    /// <summary>An expected size of 0 fits every file.</summary>
    public static bool CheckSize(string path, long size) => IsFileExists(path) && (size == 0 || FileSize(path) == size);

    /// <summary>
    /// The one way from a name that a server has sent to a path: whatever the name says, the file lies below the folder.
    /// </summary>
    public static string PathBelow(string folder, string name)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(root + name);
        return path.StartsWith(root, StringComparison.Ordinal) && path.Length > root.Length
            ? path
            : throw new InvalidDataException($"The name {name} leads out of {folder}");
    }

    public static bool IsDirectoryEmpty(string folder) => !Directory.EnumerateFileSystemEntries(folder).Any();

    public static void CopyFile(string source, string target)
    {
        if (!File.Exists(source))
        {
            Log.Error($"File {source} Not Found");
            return;
        }

        CreateFolderOf(target);
        File.Copy(source, target, overwrite: true);
    }

    /// <summary>Also one that is write-protected. None there is no fault.</summary>
    public static void DeleteFile(string path)
    {
        if (!File.Exists(path))
        {
            return;
        }

        File.SetAttributes(path, File.GetAttributes(path) & ~FileAttributes.ReadOnly);
        WholeFile.Insist(() => File.Delete(path));
    }

    public static void CreateFolderOf(string path) => Directory.CreateDirectory(Path.GetDirectoryName(path)!);

    static IPackagedFiles? InPackage(string path) => PackagedFiles is { } package && package.IsInside(path) ? package : null;
}
