namespace Veltrane.LocalServer;

/// <summary>Ends a request: the client gets its reply with this code, and the player's record stays as it was.</summary>
public sealed class RefusedException(ZVM_ERROR_CODE errorCode) : Exception($"refused: {errorCode}")
{
    public ZVM_ERROR_CODE ErrorCode => errorCode;
}
