/*
 * Lists the user's states, with None as the default value.
 */
namespace Veltrane.Model;

public enum UserState
{
    None,
    PVPReady,
}
