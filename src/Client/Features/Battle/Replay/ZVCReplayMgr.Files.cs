/*
 * Finds, loads and deletes replay files in the current user's folder. ReadReplayData lists the
 * files whose match is in a history and deletes the others, except those still being written.
 * GetReplayDataByUID gives only what is on that list, so the folder has to be read first. A name
 * is the prefix and the game's uid, and the uid is parsed back out of the name to look the match
 * up.
 */
using System.Globalization;

namespace Veltrane.Client;

// A file lives as long as its match is in one of the player's histories.
public sealed partial class ZVCReplayMgr
{
    const string NamePrefix = "rp2_";

    /// <summary>Paths, by the lower-case name without its extension.</summary>
    readonly Dictionary<string, string> m_dicReplaydata = [];

    public static string Folder => Path.Combine(ReplayRecorder.ReplaySavePath, UserFolderName);

    /// <summary>
    /// Without user data the folder's name is 0.
    /// </summary>
    static string UserFolderName => (ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0).ToString(CultureInfo.InvariantCulture);

    public static string MakeReplayDataFileName(long gameUID) => NamePrefix + gameUID.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The uid is the part after the first underscore: rp2_123 gives 123. A name without an
    /// underscore, or with anything but a number there, gives false.
    /// </summary>
    public static bool CheckForExistingPVPHistory(string fileName)
    {
        if (fileName.Split('_') is not [_, var number, ..] || !long.TryParse(number, CultureInfo.InvariantCulture, out var gameUID))
        {
            return false;
        }

        // Without user data there is no history to check, so the match counts as existing and
        // ReadReplayData does not delete its file.
        return ZVCScenManager.CurrentUserData() is not { } user
            || new[] { user.m_AsyncPvpHistory, user.m_SyncPvpHistory, user.m_LeaguePvpHistory, user.m_PrivatePvpHistory }.Any(history =>
                history.GetDataByGameUID(gameUID) is not null
            );
    }

    /// <summary>Lists the replays that can be offered, and deletes all else in the player's folder.</summary>
    public void ReadReplayData()
    {
        if (!Directory.Exists(Folder))
        {
            Tell($"Folder doesn't exist : {Folder}");
            return;
        }

        var files = Directory.GetFiles(Folder);
        Tell($"Files in Folder : {files.Length}");
        foreach (var path in files)
        {
            var name = Path.GetFileNameWithoutExtension(path).ToLowerInvariant();
            if (!name.Contains(NamePrefix, StringComparison.Ordinal))
            {
                Delete(path, "old style");
            }
            else if (CheckForExistingPVPHistory(name))
            {
                // TryAdd keeps the first path, so reading the folder again does not fail on names
                // that are already listed.
                m_dicReplaydata.TryAdd(name, path);
            }
            else if (!IsBeingWritten(path, name))
            {
                Delete(path, "old gameUID");
            }
        }

        Tell($"ReplayCount : {m_dicReplaydata.Count}");
    }

    public bool IsInReplayDataFileList(string fileName) => m_dicReplaydata.ContainsKey(fileName.ToLowerInvariant());

    public bool IsInReplayDataFileList(long gameUID) => IsInReplayDataFileList(MakeReplayDataFileName(gameUID));

    public ReplayData? GetReplayDataByUID(long gameUID)
    {
        if (!IsInReplayDataFileList(gameUID))
        {
            return null;
        }

        if (!Directory.Exists(Folder))
        {
            Tell($"Folder doesn't exist 2: {Folder}");
            return null;
        }

        // The list only tells that the replay is known; the path is built again from the folder
        // and the uid.
        return ReplayLoader.Load(Path.Combine(Folder, MakeReplayDataFileName(gameUID) + ReplayRecorder.FileExtension));
    }

    /// <summary>Until it is whole, a file has a second extension.</summary>
    static bool IsBeingWritten(string path, string name) =>
        Path.GetExtension(path) != ReplayRecorder.FileExtension && CheckForExistingPVPHistory(Path.GetFileNameWithoutExtension(name));

    static void Delete(string path, string reason)
    {
        Tell($"Deleting File - {reason} : {path}");
        // A file that is in use or may not be touched is logged and left, so the loop in
        // ReadReplayData goes on to the next one.
        try
        {
            File.Delete(path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"[Replay] {fault.Message}");
        }
    }
}
