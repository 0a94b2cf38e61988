namespace Veltrane.Engine;

public static partial class World
{
    static readonly List<SceneRequest> Opening = [];

    /// <summary>Opens a scene once its layout is there, in place of what is open or beside it.</summary>
    public static SceneRequest OpenScene(IRequest<object> layout, bool isAdditive)
    {
        var request = new SceneRequest(layout, isAdditive);
        Opening.Add(request);
        return request;
    }

    /// <summary>The same for a layout that is there already.</summary>
    public static SceneRequest OpenScene(Layout? layout, bool isAdditive) => OpenScene(new LoadedLayout(layout), isAdditive);

    static void RunOpening()
    {
        // In the order of the calls, or a scene would sweep away what was opened beside it. What a new scene opens in turn waits for
        // the next frame.
        var asked = Opening.Count;
        for (var i = 0; i < asked; )
        {
            if (Opening[i].Finish())
            {
                Opening.RemoveAt(i);
                asked--;
            }
            else
            {
                i++;
            }
        }
    }

    sealed class LoadedLayout(Layout? layout) : IRequest<object>
    {
        public bool IsDone => true;

        public object? Result => layout;
    }
}
