/*
 * Numbers the lobby's tabs from 0; COUNT, kept last, equals 6.
 */
namespace Veltrane.Client;

public enum ZVC_GAUNTLET_LOBBY_TAB
{
    NGLT_RANK,
    NGLT_2VS2,
    NGLT_ASYNC,
    NGLT_REPLAY,
    NGLT_PRIVATE,
    NGLT_LEAGUE,
    COUNT,
}
