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

    static void RunOpening()
    {
        // What a new scene opens in turn waits for the next frame.
        for (var i = Opening.Count - 1; i >= 0; i--)
        {
            var request = Opening[i];
            if (request.Finish())
            {
                Opening.Remove(request);
            }
        }
    }
}
