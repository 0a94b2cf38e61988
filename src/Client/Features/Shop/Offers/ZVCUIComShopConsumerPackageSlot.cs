namespace Veltrane.Client;

/// <summary>A step of a consumer package: what has to be spent, and what it pays.</summary>
public sealed class ZVCUIComShopConsumerPackageSlot : Component
{
    /// <summary>How full the gauge is when this step is reached.</summary>
    public float m_fMarkPosition;
    public Image? m_imgReq;
    public Label m_lbReqCount = null!;
    public List<ZVCUIComSlotDataInjector> m_lstRewardDatas = null!;

    public void SetData(ConsumerPackageGroupData? step, bool isReached)
    {
        Object.SetActive(step is not null);
        if (step is null)
        {
            return;
        }

        m_imgReq?.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(step.ConsumeRequireItemId);
        m_lbReqCount.Text = $"{step.ConsumeRequireItemValue:N0}";
        if (step.RewardInfos.Count > m_lstRewardDatas.Count)
        {
            Log.Error($"Reward 종류가 슬롯이 가진 표시 수보다 많음! ConsumerPackageGroupTemplet : {step.Key}");
        }

        foreach (var (index, display) in m_lstRewardDatas.Index())
        {
            display.SetData(step.RewardInfos.ElementAtOrDefault(index), isReached);
        }
    }
}
