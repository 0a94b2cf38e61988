using System.IO.Compression;

namespace Veltrane.Engine;

public sealed class ZipBundleLoader : IBundleLoader
{
    public IBundle? Load(Stream stream)
    {
        try
        {
            return new ZipBundle(new ZipArchive(stream, ZipArchiveMode.Read));
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or NotSupportedException or ObjectDisposedException)
        {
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
