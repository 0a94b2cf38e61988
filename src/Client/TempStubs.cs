/*
 * Serves error texts, times and the scene state from local sources; the server time is this
 * machine's UTC clock plus d seconds.
 */
namespace Veltrane.Client;
public static class ZVCPacketHandlers { public static string GetErrorMessage(ZVM_ERROR_CODE c) => ZVCStringTable.GetString(c); }
/// <summary>
/// A moment already past gives zero instead of a negative span.
/// </summary>
public static class ZVCSynchronizedTime { public static TimeSpan GetTimeLeft(DateTime t) => t > DateTime.UtcNow ? t - DateTime.UtcNow : TimeSpan.Zero; public static DateTime GetServerUTCTime(double d = 0) => DateTime.UtcNow.AddSeconds(d); }
public static class ZVMTime { public enum TimePeriod { Day, Week, Month } public static DateTime GetNextResetTime(DateTime b, TimePeriod p) => b; }
public static class TempE { extension(ZVCScenManager) { public static bool IsSceneRunning() => true; } }
