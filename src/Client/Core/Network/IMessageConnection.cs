namespace Veltrane.Client;

/// <summary>A connection to a server, as the senders of messages see it.</summary>
public interface IMessageConnection
{
    /// <summary>
    /// Sends at once and then opens the wait box. A message that the connection does not take is dropped;
    /// <paramref name="bSendFailBox"/> tells the player about it.
    /// </summary>
    bool Send(ISerializable packet, ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE, bool bSendFailBox = true);
}
