using System.IO.Compression;

namespace Veltrane.Engine;

public sealed class ZipBundleLoader : IBundleLoader
{
    static volatile bool hasMetDamage;

    /// <summary>Some bundle, or something in one, could not be read: its file should be compared with what it ought to be.</summary>
    public static bool HasMetDamage
    {
        get => hasMetDamage;
        set => hasMetDamage = value;
    }

    public IBundle? Load(Stream stream)
    {
        try
        {
            return new ZipBundle(new ZipArchive(stream, ZipArchiveMode.Read));
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or NotSupportedException or ObjectDisposedException)
        {
            HasMetDamage = true;
            return null;
        }
    }

    public IRequest<IBundle> LoadAsync(Stream stream) => new BundleRequest(Task.Run(() => Load(stream)));

    sealed class BundleRequest(Task<IBundle?> opening) : IRequest<IBundle>
    {
        public bool IsDone => opening.IsCompleted;

        public IBundle? Result => opening.IsCompletedSuccessfully ? opening.Result : null;
    }
}
