namespace Veltrane.Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// Copies the object and all below it, with the local place of the original. References within the tree lead to the copies.
    /// Without a parent the copy comes to life at the top of the scene at once; under one it follows the parent's state.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null) => TreeCopy.Make(this, parent);

    /// <summary>Takes over flags and place of another object.</summary>
    internal void TakeOver(SceneObject source)
    {
        active = source.active;
        Layer = source.Layer;
        Tag = source.Tag;
        (anchorMin, anchorMax, pivot) = (source.anchorMin, source.anchorMax, source.pivot);
        (anchoredPosition, sizeDelta, localZ) = (source.anchoredPosition, source.sizeDelta, source.localZ);
        (localAngles, localScale) = (source.localAngles, source.localScale);
        MarkMoved();
    }
}
