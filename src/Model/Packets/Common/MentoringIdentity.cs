/*
 * Tells which side of a mentoring pair a user takes.
 */
namespace ClientPacket.Common;

public enum MentoringIdentity
{
    Mentor,
    Mentee,
}
