/*
 * Selects between the matched (0) and received (1) mentoring lists.
 */
namespace ClientPacket.Common;

public enum MentoringListType
{
    Match,
    Receive,
}
