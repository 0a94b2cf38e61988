/*
 * Names the outcomes that a negotiation reply can report.
 */
namespace ClientPacket.Negotiation;

/// <summary>
/// SUCCESS is 0, so an unset result reads as SUCCESS; check the reply's errorCode as well.
/// </summary>
public enum NEGOTIATE_RESULT
{
    SUCCESS,
    COMPLETE,
}
