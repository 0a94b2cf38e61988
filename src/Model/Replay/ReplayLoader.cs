/*
 * Reads a saved replay back in the order in which ReplayRecorder writes it: the file is
 * decompressed, then the version text is read, then the record. As the version comes first, a file
 * of another version is refused before its record is touched.
 */
namespace Veltrane.Model;

public static class ReplayLoader
{
    /// <summary>None when the file is missing, damaged or of another version; the log says which.</summary>
    public static ReplayData? Load(string fullPath)
    {
        if (!File.Exists(fullPath))
        {
            Log.Error($"[ReplayData] file not exist. path:{fullPath}");
            return null;
        }

        try
        {
            var buffer = Decompress(fullPath);
            // Keeps hold of the buffer while it is being read. It is declared before the reader,
            // so the reader is disposed first.
            using var held = buffer.Hold();
            using var reader = new PacketReader(buffer.GetReader());
            return Read(reader);
        }
        // A damaged file can fail in as many ways as there are values in it.
        catch (Exception exception)
        {
            Log.Error($"[ReplayData] load failed. path:{fullPath} exception:{exception.Message}");
            return null;
        }
    }

    static ZeroCopyBuffer Decompress(string fullPath)
    {
        // The file is closed on return, before the record is parsed from the buffer.
        using var file = File.OpenRead(fullPath);
        var buffer = Lz4Util.Decompress(file);
        Log.Debug($"[ReplayData] fileSize:{file.Length.ToByteFormat()} decompressed:{buffer.CalcTotalSize().ToByteFormat()}");
        return buffer;
    }

    static ReplayData? Read(PacketReader reader)
    {
        var version = reader.GetString();
        if (version != ReplayRecorder.Version)
        {
            Log.Warn($"[ReplayData] version mismatched. current:{ReplayRecorder.Version} saved:{version}");
            return null;
        }

        var replayData = new ReplayData();
        // Has to match the recorder's PutWithoutNullBit, which writes the record straight after
        // the version.
        reader.GetWithoutNullBit(replayData);
        Log.Debug($"[ReplayData] syncCount:{replayData.syncList.Count}");
        return replayData;
    }
}
