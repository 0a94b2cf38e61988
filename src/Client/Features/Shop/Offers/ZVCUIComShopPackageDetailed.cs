namespace Veltrane.Client;

/// <summary>The contents of a package, each in the display that was laid out for it.</summary>
public sealed class ZVCUIComShopPackageDetailed : ZVCUIComShopPackageCommon
{
    public bool bShowError = true;

    protected override void Show(ZVMItemMiscTemplet package, List<ZVMRandomBoxItemTemplet> contents)
    {
        var displays = Object.GetComponentsBelow<ZVCUIComSlotDataInjector>(withInactive: true);
        foreach (var display in displays)
        {
            var entry = contents.Find(row => row.m_reward_type == display.m_rewardType && row.m_RewardID == display.m_rewardID);
            display.SetData(entry);
            if (entry is null && bShowError)
            {
                Log.Error(
                    $"reward_type {display.m_rewardType} / reward_id {display.m_rewardID} 리워드가 패키지 {package.m_ItemMiscID} 안에 없음"
                );
            }
        }

        if (bShowError && displays.Count(static display => display.Object.ActiveSelf) != contents.Count)
        {
            Log.Error("패키지 내의 아이템 전체를 표기하지 못했음");
        }
    }
}
