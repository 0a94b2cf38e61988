namespace Veltrane.Client;

/// <summary>Gives the canvas of its object a place of its own in the drawing order.</summary>
public sealed class ZVCUIComCanvasSortingGroup : Component
{
    public string SortingLayer = SortingLayers.Default;
    public int SortingOrder;

    protected override void OnCreated()
    {
        if (GetComponent<Canvas>() is { } canvas)
        {
            canvas.SortingLayer = SortingLayer;
            canvas.SortingOrder = SortingOrder;
        }
    }
}
