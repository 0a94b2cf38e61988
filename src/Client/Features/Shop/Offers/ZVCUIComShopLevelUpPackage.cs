namespace Veltrane.Client;

/// <summary>What a level-up package pays at which level, with a mark on what it has paid.</summary>
public sealed class ZVCUIComShopLevelUpPackage : Component, IShopPrefab
{
    public List<ZVCUIComSlotDataInjector> m_lstLevelUpReward = null!;
    public string m_strkeyLevel = "SI_DP_LEVEL_ONE_PARAM";
    public bool m_bHideLockObject;

    public bool IsHideLockObject() => m_bHideLockObject;

    public void SetData(ShopItemTemplet productTemplet)
    {
        if (productTemplet.m_PurchaseEventType != PURCHASE_EVENT_REWARD_TYPE.LEVELUP_PACKAGE)
        {
            Log.Error("Levelup Package가 아닌 아이템이 사용됨");
        }

        if (ZVCShopManager.GetLevelUpPackageGroupTemplet(productTemplet.m_PurchaseEventValue) is not { } package)
        {
            Log.Error($"레벨업 패키지 정보 찾지 못함. id : {productTemplet.m_PurchaseEventValue}");
            return;
        }

        var user = ZVCScenManager.CurrentUserData();
        var paidLevel = user?.m_ShopData.GetPurchasedCount(productTemplet) > 0 ? user.m_UserLevel : 0;
        var rewards = package
            .GetGroupDatas(0, package.MaxLevelRequire)
            .SelectMany(static step => step.RewardInfos, static (step, reward) => (step.LevelRequire, reward))
            .ToList();
        if (rewards.Count > m_lstLevelUpReward.Count)
        {
            Log.Error("SlotInjector가 리워드 전체를 표기하기에 부족함!");
        }

        foreach (var (index, display) in m_lstLevelUpReward.Index())
        {
            var (level, reward) = rewards.ElementAtOrDefault(index);
            display.SetData(reward, level <= paidLevel);
            display.m_lbDesc?.Text = ZVCStringTable.GetString(m_strkeyLevel, level);
        }
    }
}
