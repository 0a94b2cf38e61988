/*
 * Writes each message to the log at once; nothing is queued, so Update has no work.
 */
namespace Veltrane.Client;

/// <summary>Still without a banner.</summary>
public static class ZVCPopupMessageManager
{
    public static void AddPopupMessage(string message) => Log.Info(message);

    public static void Update(float deltaTime)
    {
    }
}
