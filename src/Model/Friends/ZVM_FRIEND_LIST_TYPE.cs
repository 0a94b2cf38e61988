/*
 * Tells apart friends, blocked players, and requests sent or received.
 */
namespace Veltrane.Model;

public enum ZVM_FRIEND_LIST_TYPE
{
    FRIEND,
    BLOCKER,
    SEND_REQUEST,
    RECEIVE_REQUEST,
}
