namespace Veltrane.Engine;

/// <summary>The assets of a layout on their way to it.</summary>
sealed class LayoutPreload : IWait
{
    readonly List<(AssetValue Value, IRequest<object> Request)> waiting = [];

    public LayoutPreload(List<AssetValue> assets)
    {
        foreach (var value in assets)
        {
            if (value.Request() is { } request)
            {
                waiting.Add((value, request));
            }
        }
    }

    public bool IsDone
    {
        get
        {
            waiting.RemoveAll(static one =>
            {
                // Asked once: a worker may finish between two questions.
                var hasCome = one.Request.IsDone;
                if (hasCome)
                {
                    one.Value.Take(one.Request.Result);
                }

                return hasCome;
            });
            return waiting.Count == 0;
        }
    }
}
