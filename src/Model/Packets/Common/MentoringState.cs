/*
 * Tracks a mentoring relationship from invitation through match to graduation.
 */
namespace ClientPacket.Common;

public enum MentoringState
{
    /// <summary>
    /// Starting at -1 makes Invited 0, so a default-initialised field reads Invited, not None.
    /// </summary>
    None = -1,
    Invited,
    Matched,
    Graduated,
}
