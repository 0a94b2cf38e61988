/*
 * Each member hands its question to ZVCObbUtil; Exists and Size first turn the path into one
 * relative to the archive.
 */
namespace Veltrane.Client;

/// <summary>The expansion archives as the patcher and the bundles ask for them.</summary>
sealed class ExpansionFiles : IPackagedFiles
{
    public bool IsArchiveOpen => ZVCObbUtil.s_bLoadedOBB;

    public bool IsInside(string path) => ZVCObbUtil.IsOBBPath(path);

    public bool Exists(string path) => ZVCObbUtil.GetObbEntryIndex(ZVCObbUtil.GetRelativePathFromOBB(path)) != -1;

    public long Size(string path) => ZVCObbUtil.GetObbEntrySize(ZVCObbUtil.GetRelativePathFromOBB(path));

    /// <summary>
    /// Holds the whole entry in memory, read-only; a null buffer raises FileNotFoundException.
    /// </summary>
    public Stream Open(string path) =>
        new MemoryStream(ZVCObbUtil.GetEntryBufferByFullPath(path) ?? throw new FileNotFoundException(null, path), writable: false);
}
