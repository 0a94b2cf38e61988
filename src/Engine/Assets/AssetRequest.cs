namespace Veltrane.Engine;

/// <summary>
/// An asset whose bytes a worker fetches and unpacks. It is made of them on the main thread, since layouts and materials ask for
/// further assets.
/// </summary>
sealed class AssetRequest(Task<FoundAsset?> fetching, Func<FoundAsset, object?> make) : IRequest<object>
{
    object? result;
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

    public object? Result => IsDone ? result : null;

    object? Make()
    {
        if (fetching.Exception is { } fault)
        {
            EngineLog.Exception(fault.InnerException ?? fault, "Loading an asset");
            return null;
        }

        return fetching.Result is { } found ? make(found) : null;
    }
}
