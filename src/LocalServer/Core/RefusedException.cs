using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Veltrane.LocalServer;

/// <summary>Ends a request: the client gets its reply with this code, and everything stays as it was.</summary>
public sealed class RefusedException(ZVM_ERROR_CODE errorCode, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    : Exception($"refused: {errorCode}")
{
    public ZVM_ERROR_CODE ErrorCode => errorCode;

    /// <summary>The source file and line that refused, for the log.</summary>
    public (string File, int Line) Place => (file, line);

    public static void Unless(
        [DoesNotReturnIf(false)] bool isAllowed,
        ZVM_ERROR_CODE errorCode,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    )
    {
        if (!isAllowed)
        {
            throw new RefusedException(errorCode, file, line);
        }
    }

    /// <summary>For the verdicts of the model's rules.</summary>
    public static void UnlessOk(ZVM_ERROR_CODE errorCode, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Unless(errorCode == ZVM_ERROR_CODE.NEC_OK, errorCode, file, line);
}
