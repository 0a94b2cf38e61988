namespace Veltrane.Client;

public static class ZVCUIUtility
{
    /// <summary>The nearest canvas at or above the object.</summary>
    public static Canvas? FindCanvas(SceneObject node) => Canvas.Of(node);
}
