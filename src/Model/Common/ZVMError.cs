using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>Logs a failed rule and hands its code back, so that one expression reports and returns it.</summary>
public static class ZVMError
{
    public static ZVM_ERROR_CODE Build(
        ZVM_ERROR_CODE code,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Error, code, "", message, file, line);

    public static ZVM_ERROR_CODE Build(
        ZVM_ERROR_CODE code,
        long userUid,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Error, code, User(userUid), message, file, line);

    public static ZVM_ERROR_CODE Build(
        ZVM_ERROR_CODE code,
        long userUid,
        long gameUid,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Error, code, User(userUid) + Game(gameUid), message, file, line);

    public static ZVM_ERROR_CODE Build(
        ZVM_ERROR_CODE code,
        ZVMUserData? userData,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Error, code, User(userData?.m_UserUID), message, file, line);

    public static ZVM_ERROR_CODE Build(
        ZVM_ERROR_CODE code,
        ZVMUserData? userData,
        ZVMGameData? gameData,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Error, code, User(userData?.m_UserUID) + Game(gameData?.m_GameUID), message, file, line);

    public static ZVM_ERROR_CODE Warning(
        ZVM_ERROR_CODE code,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Warn, code, "", message, file, line);

    public static ZVM_ERROR_CODE Warning(
        ZVM_ERROR_CODE code,
        long userUid,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Warn, code, User(userUid), message, file, line);

    public static ZVM_ERROR_CODE Warning(
        ZVM_ERROR_CODE code,
        long userUid,
        long gameUid,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Warn, code, User(userUid) + Game(gameUid), message, file, line);

    public static ZVM_ERROR_CODE Warning(
        ZVM_ERROR_CODE code,
        ZVMUserData? userData,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Warn, code, User(userData?.m_UserUID), message, file, line);

    public static ZVM_ERROR_CODE Warning(
        ZVM_ERROR_CODE code,
        ZVMUserData? userData,
        ZVMGameData? gameData,
        string message,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => Report(Log.Warn, code, User(userData?.m_UserUID) + Game(gameData?.m_GameUID), message, file, line);

    static string User(long? uid) => $"[userUid:{uid}] ";

    static string Game(long? uid) => $"[gameUid:{uid}] ";

    static ZVM_ERROR_CODE Report(Action<string?, string, int> log, ZVM_ERROR_CODE code, string who, string message, string file, int line)
    {
        if (code != ZVM_ERROR_CODE.NEC_OK)
        {
            log($"[{code}] {who}{message}", file, line);
        }

        return code;
    }
}
