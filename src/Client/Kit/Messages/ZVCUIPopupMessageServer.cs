namespace Veltrane.Client;

/// <summary>The ticker of the server's messages; still they pass with the other lines over the screen.</summary>
public static class ZVCUIPopupMessageServer
{
    public static void Open(string message) => ZVCPopupMessageManager.AddPopupMessage(message);
}
