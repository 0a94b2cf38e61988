namespace Veltrane.Client;

/// <summary>How far the player is in the season pass that runs now.</summary>
public sealed class ZVCEventPassDataManager
{
    /// <summary>0 until the server has named one.</summary>
    public int EventPassId { get; private set; }

    public int TotalExp { get; set; }

    /// <summary>The highest level whose reward has been taken.</summary>
    public int NormalRewardLevel { get; set; }

    public int CoreRewardLevel { get; set; }

    public bool CorePassPurchased { get; set; }

    /// <summary>Whether the data has arrived and belongs to the pass that runs now.</summary>
    public bool EventPassDataReceived { get; set; }

    public void SetEventPass(int eventPassId) => (EventPassId, EventPassDataReceived) = (eventPassId, false);

    public void SetEventPassData(ZVMPacket_EVENT_PASS_ACK sPacket)
    {
        (TotalExp, NormalRewardLevel, CoreRewardLevel) = (sPacket.totalExp, sPacket.rewardNormalLevel, sPacket.rewardCoreLevel);
        (CorePassPurchased, EventPassDataReceived) = (sPacket.isCorePassPurchased, true);
    }

    /// <summary>0 while it is not known.</summary>
    public int GetPassLevel() => EventPassDataReceived ? ZVMEventPassTemplet.Find(EventPassId)?.GetLevel(TotalExp) ?? 0 : 0;
}
