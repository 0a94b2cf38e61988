namespace Veltrane.Engine;

/// <summary>A tree of objects with filled components, read from a file and made as often as it is needed.</summary>
public abstract class Layout
{
    public abstract string Name { get; }

    /// <summary>
    /// Makes the tree. Without a parent it comes to life at the top of the scene at once; under one it follows the parent's state.
    /// All fields are filled before the first hook runs.
    /// </summary>
    public abstract SceneObject Create(SceneObject? parent = null);
}
