/*
 * Initializing is 0 and therefore what an unset guild state reads as.
 */
namespace ClientPacket.Guild;

public enum GuildState
{
    Initializing,
    Created,
    Closing,
}
