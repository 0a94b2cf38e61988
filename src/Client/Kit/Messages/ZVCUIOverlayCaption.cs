namespace Veltrane.Client;

/// <summary>Still nobody's words are written out.</summary>
public static class ZVCUIOverlayCaption
{
    public static void CloseAllCaption() { }
}
