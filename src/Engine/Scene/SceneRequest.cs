namespace Veltrane.Engine;

/// <summary>A scene on its way: its layout loads first, and the change itself happens between two frames.</summary>
public sealed class SceneRequest : IRequest<SceneObject>
{
    readonly IRequest<object> loading;
    readonly bool isAdditive;

    internal SceneRequest(IRequest<object> loading, bool isAdditive) => (this.loading, this.isAdditive) = (loading, isAdditive);

    public bool IsDone { get; private set; }

    /// <summary>The scene's root; none where the layout was missing or failed.</summary>
    public SceneObject? Result { get; private set; }

    internal bool Finish()
    {
        if (!loading.IsDone)
        {
            return false;
        }

        if (loading.Result is Layout layout)
        {
            if (!isAdditive)
            {
                World.Clear();
            }

            try
            {
                Result = layout.Create();
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, $"Scene {layout.Name}");
            }
        }

        return IsDone = true;
    }
}
