/*
 * Hands subscribers the connection itself, so one method can serve several.
 */
namespace Veltrane.Client;

public delegate void ConnectionEventHandler(Connection connection);
