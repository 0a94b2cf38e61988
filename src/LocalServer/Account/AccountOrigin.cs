namespace Veltrane.LocalServer;

/// <summary>Who signed the player in the last time.</summary>
public sealed class AccountOrigin
{
    public ZVM_PUBLISHER_TYPE Publisher { get; set; }
}
