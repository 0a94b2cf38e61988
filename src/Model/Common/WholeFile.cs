namespace Veltrane.Model;

/// <summary>Files that the program needs at its next start: whenever it dies or the disk is full, the old one or the new one is there, whole.</summary>
public static class WholeFile
{
    public static void Write(string path, Action<FileStream> write)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
        {
            Directory.CreateDirectory(folder);
        }

        var fresh = path + ".new";
        try
        {
            using (var file = File.Create(fresh))
            {
                write(file);
            }

            File.Move(fresh, path, overwrite: true);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }
}
