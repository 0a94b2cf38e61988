namespace Veltrane.Client;

/// <summary>What a player must have reached to see a picture or a tip. Once reached, it is not asked again.</summary>
public sealed class LoadingUnlock(UnlockInfo info)
{
    bool isMet;

    public bool IsAlwaysMet => info.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED;

    public bool IsMet(ZVMUserData user) => isMet |= IsAlwaysMet || ZVMContentUnlockManager.IsContentUnlocked(user, info);

    public void Reset() => isMet = false;
}
