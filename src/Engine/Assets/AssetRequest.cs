namespace Veltrane.Engine;

/// <summary>
/// An asset whose bytes a worker fetches and unpacks. It is made of them on the main thread, since layouts and materials ask for
/// further assets.
/// </summary>
sealed class AssetRequest<T>(Task<FoundAsset?> fetching) : IRequest<T>
    where T : class
{
    T? result;
    bool made;

    public bool IsDone
    {
        get
        {
            if (!made && fetching.IsCompleted)
            {
                made = true;
                result = Make();
            }

            return made;
        }
    }

    public T? Result => IsDone ? result : null;

    T? Make()
    {
        if (fetching.Exception is { } fault)
        {
            EngineLog.Exception(fault.InnerException ?? fault, "Loading an asset");
            return null;
        }

        return fetching.Result is { } found ? AssetReaders.Read(found.Asset, found.Format, typeof(T)) as T : null;
    }
}
