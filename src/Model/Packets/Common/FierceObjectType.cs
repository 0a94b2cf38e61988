/*
 * Numbers three kinds of object from 0, in the order written.
 */
namespace ClientPacket.Common;

public enum FierceObjectType
{
    Unit,
    Equipment,
    Operator,
}
