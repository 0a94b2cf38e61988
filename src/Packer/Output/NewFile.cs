namespace Veltrane.Packer;

static class NewFile
{
    /// <summary>Whoever reads the file meanwhile gets the old one or the new one, never a half.</summary>
    public static void Write(string path, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var whole = path + ".new";
        File.WriteAllBytes(whole, data);
        File.Move(whole, path, overwrite: true);
    }
}
