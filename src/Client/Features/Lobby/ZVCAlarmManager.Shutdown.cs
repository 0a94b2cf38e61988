namespace Veltrane.Client;

// The service tells when it will go down; a minute before that players are warned once more.
public static partial class ZVCAlarmManager
{
    static readonly TimeSpan LastWarning = TimeSpan.FromMinutes(1);

    static bool s_bServerShutdownScheduled;
    static DateTime s_dtServerShutdownUTCTime;

    public static void SetServiceShutdownTime(DateTime UTCTime)
    {
        (s_bServerShutdownScheduled, s_dtServerShutdownUTCTime) = (true, UTCTime);
        var local = ZVCSynchronizedTime.GetSystemLocalTime(UTCTime);
        ZVCUIPopupMessageServer.Announce(ZVCStringTable.GetString("SI_SERVER_SHUTDOWN_TIME", local.Hour, local.Minute));
    }

    /// <summary>Once a frame.</summary>
    public static void Update()
    {
        if (s_bServerShutdownScheduled && s_dtServerShutdownUTCTime - LastWarning <= ZVCSynchronizedTime.GetServerUTCTime())
        {
            s_bServerShutdownScheduled = false;
            ZVCUIPopupMessageServer.Announce(ZVCStringTable.GetString("SI_SERVER_SHUTDOWN_NOW"));
        }
    }
}
