using System.Diagnostics.CodeAnalysis;

namespace Veltrane.LocalServer;

/// <summary>Ends a request: the client gets its reply with this code, and everything stays as it was.</summary>
public sealed class RefusedException(ZVM_ERROR_CODE errorCode) : Exception($"refused: {errorCode}")
{
    public ZVM_ERROR_CODE ErrorCode => errorCode;

    public static void Unless([DoesNotReturnIf(false)] bool isAllowed, ZVM_ERROR_CODE errorCode)
    {
        if (!isAllowed)
        {
            throw new RefusedException(errorCode);
        }
    }

    /// <summary>For the verdicts of the model's rules.</summary>
    public static void UnlessOk(ZVM_ERROR_CODE errorCode) => Unless(errorCode == ZVM_ERROR_CODE.NEC_OK, errorCode);
}
