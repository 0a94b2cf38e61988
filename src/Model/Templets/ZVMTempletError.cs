using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>Reports and counts data errors. Loading goes on after each.</summary>
public static class ZVMTempletError
{
    static int errorCount;

    public static bool HasError => errorCount > 0;

    /// <summary>Errors since the program started; never reset, also not by a reload.</summary>
    public static int ErrorCount => errorCount;

    public static void Add(string message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        Log.Error(message, file, line);
        errorCount++;
    }

    /// <summary>The end check of a load: names the number of errors once.</summary>
    public static void Validate()
    {
        if (HasError)
            Log.ErrorAndExit($"[Templet] 로딩 중 {errorCount}개의 오류 확인");
    }
}
