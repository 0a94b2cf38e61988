/*
 * Carries the answer of CheckMissionUnlocked, which separates visible from hidden locks.
 */
namespace Veltrane.Model;

public enum ContentUnlockStatus
{
    Unlocked,
    Locked_Visible,
    Locked_Invisible,
}
