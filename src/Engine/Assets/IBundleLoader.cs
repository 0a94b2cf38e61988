namespace Veltrane.Engine;

public interface IBundleLoader
{
    /// <summary>Null where the stream is no bundle. The stream stays open until the bundle unloads.</summary>
    IBundle? Load(Stream stream);

    IRequest<IBundle> LoadAsync(Stream stream);
}
