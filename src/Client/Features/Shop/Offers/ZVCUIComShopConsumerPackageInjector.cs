using ClientPacket.Shop;

namespace Veltrane.Client;

/// <summary>How far the player has come in a consumer package: a gauge along its steps.</summary>
public sealed class ZVCUIComShopConsumerPackageInjector : Component, IShopDataInjector
{
    public Label m_lbUseCount = null!;
    public Image m_imgGauge = null!;
    public string useCountFormat = "{0}/{1}";
    public SceneObject? m_objAllCompleteMark;

    /// <summary>The first step first.</summary>
    public List<ZVCUIComShopConsumerPackageSlot> m_lstSlots = null!;

    public void TriggerInjectData(ShopItemTemplet productTemplet)
    {
        var (id, user) = (productTemplet.m_ProductID, ZVCScenManager.CurrentUserData());
        if (
            productTemplet.m_PurchaseEventType != PURCHASE_EVENT_REWARD_TYPE.CONSUMER_PACKAGE
            || ConsumerPackageGroupTemplet.Find(productTemplet.m_PurchaseEventValue) is not { } package
        )
        {
            Log.Error(
                $"[ShopTemplet] 소비자 패키지 정보가 존재하지 않음 m_ProductId:{id}, m_PurchaseEventValue:{productTemplet.m_PurchaseEventValue}"
            );
            return;
        }

        if (m_lstSlots.Count < package.MaxLevel)
        {
            Log.Error($"[ShopTemplet] 소비자 패키지 정보 프리팹에 슬롯 수가 부족함 m_ProductID {id}");
            return;
        }

        var data = user is not null && user.GetConsumerPackageData(id, out var held) ? held : new();
        var goal = package.MaxLevelRequireValue;
        m_lbUseCount.Text = string.Format(null, useCountFormat, Math.Min(data.spendCount, goal), goal);
        m_imgGauge.FillAmount = GetCurrentProgress(data, package);
        m_objAllCompleteMark?.SetActive(data.rewardedLevel >= package.MaxLevel);
        foreach (var (index, slot) in m_lstSlots.Index())
        {
            slot.SetData(package.GetRewardData(index + 1), data.rewardedLevel > index);
        }
    }

    float GetCurrentProgress(ZVMConsumerPackageData data, ConsumerPackageGroupTemplet templet)
    {
        var level = data.rewardedLevel;
        if (templet.GetRewardData(level + 1) is not { } next)
        {
            return 1;
        }

        var from = templet.GetRewardData(level)?.ConsumeRequireItemValue ?? 0;
        var part = (float)(data.spendCount - from) / Math.Max(1, next.ConsumeRequireItemValue - from);
        return float.Lerp(level == 0 ? 0 : m_lstSlots[level - 1].m_fMarkPosition, m_lstSlots[level].m_fMarkPosition, part);
    }
}
