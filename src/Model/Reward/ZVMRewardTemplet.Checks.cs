namespace Veltrane.Model;

public sealed partial class ZVMRewardTemplet
{
    /// <summary>Whether what a reward names exists. Kinds without a definition of their own always do.</summary>
    public static bool IsValidReward(ZVM_REWARD_TYPE rewardType, int rewardId) =>
        rewardType switch
        {
            ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP or ZVM_REWARD_TYPE.RT_OPERATOR => ZVMUnitManager.GetUnitTempletBase(rewardId)
                is not null,
            ZVM_REWARD_TYPE.RT_MISC or ZVM_REWARD_TYPE.RT_MISSION_POINT => ZVMItemManager.GetItemMiscTempletByID(rewardId) is not null,
            ZVM_REWARD_TYPE.RT_EQUIP => ZVMItemManager.GetEquipTemplet(rewardId) is not null,
            ZVM_REWARD_TYPE.RT_MOLD => ZVMItemManager.GetItemMoldTempletByID(rewardId) is not null,
            ZVM_REWARD_TYPE.RT_SKIN => ZVMSkinManager.GetSkinTemplet(rewardId) is not null,
            ZVM_REWARD_TYPE.RT_BUFF => ZVMCompanyBuffManager.GetCompanyBuffTemplet(rewardId) is not null,
            ZVM_REWARD_TYPE.RT_EMOTICON => ZVMEmoticonTemplet.Find(rewardId) is not null,
            ZVM_REWARD_TYPE.RT_BINGO_TILE => ZVMEventManager.GetBingoTemplet(rewardId) is not null,
            _ => true,
        };

    /// <summary>Whether the current open tags release a reward.</summary>
    /// <param name="isRandomContract">A random contract also gives operators that so far only pickups have.</param>
    public static bool IsOpenedReward(ZVM_REWARD_TYPE rewardType, int rewardId, bool isRandomContract) =>
        rewardType switch
        {
            ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP => ZVMUnitManager.GetUnitTempletBase(rewardId)
                is { CollectionEnableByTag: true },
            ZVM_REWARD_TYPE.RT_OPERATOR => ZVMUnitManager.GetUnitTempletBase(rewardId) is { } templet
                && (templet.ContractEnableByTag || (isRandomContract && templet.PickupEnableByTag)),
            ZVM_REWARD_TYPE.RT_MISC => ZVMItemManager.GetItemMiscTempletByID(rewardId) is { EnableByTag: true },
            ZVM_REWARD_TYPE.RT_SKIN => ZVMSkinManager.GetSkinTemplet(rewardId) is { EnableByTag: true },
            _ => true,
        };
}
