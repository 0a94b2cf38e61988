namespace Veltrane.Client;

/// <summary>Whether a player has reached what a content waits for; still only by level.</summary>
public static partial class ZVMContentUnlockManager
{
    public static bool IsContentUnlocked(ZVMUserData userData, in UnlockInfo unlockInfo) => unlockInfo.eReqType switch
    {
        STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED => true,
        STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL => userData.UserLevel >= unlockInfo.reqValue,
        _ => false,
    };
}
