/*
 * Describes one row of a random box and checks it after loading. LoadFromLUA returns null for a
 * row of another content version or one that lacks a required field. Validate looks the reward up,
 * so the reward tables have to be loaded before it runs; it adds each problem to ZVMTempletError
 * and goes on, so one row can report several.
 */
namespace Veltrane.Model;

/// <summary>One possible content of a random box.</summary>
public sealed partial class ZVMRandomBoxItemTemplet : IZVMTemplet
{
    public int m_RewardGroupID;
    public ZVM_REWARD_TYPE m_reward_type;
    public int m_RewardID;

    /// <summary>Weight within the group.</summary>
    public int m_Ratio;

    public int FreeQuantity_Min;
    public int FreeQuantity_Max;
    public int PaidQuantity_Min;
    public int PaidQuantity_Max;
    public int m_OrderList;
    public string? m_OpenTag;

    /// <summary>How far granted equipment is enchanted already.</summary>
    public int EquipExp_Min;
    /// <summary>
    /// A maximum below the minimum is raised to it when drawn: 50 and 0 give Range(50, 50).
    /// </summary>
    public int EquipExp_Max;

    /// <summary>The contents of one box share it.</summary>
    public int Key => m_RewardGroupID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    /// <summary>
    /// Free and paid amounts add up: free 1 to 3 with paid 2 to 2 makes a total of 3 to 5.
    /// </summary>
    public int TotalQuantity_Min => FreeQuantity_Min + PaidQuantity_Min;

    public int TotalQuantity_Max => FreeQuantity_Max + PaidQuantity_Max;

    /// <summary>Drawn anew each time.</summary>
    public int GetRandomEquipExp => RandomGenerator.Range(EquipExp_Min, Math.Max(EquipExp_Min, EquipExp_Max));

    public static ZVMRandomBoxItemTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // These columns are optional: a missing number becomes 0 and a missing tag null.
        var templet = new ZVMRandomBoxItemTemplet
        {
            FreeQuantity_Min = lua.GetInt32("m_FreeQuantity_Min", 0),
            FreeQuantity_Max = lua.GetInt32("m_FreeQuantity_Max", 0),
            PaidQuantity_Min = lua.GetInt32("m_PaidQuantity_Min", 0),
            PaidQuantity_Max = lua.GetInt32("m_PaidQuantity_Max", 0),
            m_OrderList = lua.GetInt32("m_OrderList", 0),
            m_OpenTag = lua.GetString("m_OpenTag", null),
            EquipExp_Min = lua.GetInt32("m_EquipExp_Min", 0),
            EquipExp_Max = lua.GetInt32("m_EquipExp_Max", 0),
        };
        // The single & reads all four required columns without stopping at the first that is
        // missing; one missing is enough to refuse the row.
        var complete =
            lua.GetData("m_RewardGroupID", ref templet.m_RewardGroupID)
            & lua.GetData("m_RewardType", out templet.m_reward_type)
            & lua.GetData("m_RewardID", ref templet.m_RewardID)
            & lua.GetData("m_Ratio", ref templet.m_Ratio);
        return complete ? templet : null;
    }

    public void Validate()
    {
        if (!ZVMRewardTemplet.IsValidReward(m_reward_type, m_RewardID))
        {
            ZVMTempletError.Add(
                $"[RandomBoxItem] 보상 정보가 존재하지 않음 m_RewardGroupID:{m_RewardGroupID} m_reward_type:{m_reward_type} m_RewardID:{m_RewardID}"
            );
        }

        if (m_Ratio < 1)
        {
            ZVMTempletError.Add($"[RandomBoxItem] m_Ratio 는 0보다 커야 함. groupId:{m_RewardGroupID} rewardId:{m_RewardID}");
        }

        if (m_reward_type == ZVM_REWARD_TYPE.RT_MISC)
        {
            ValidateMiscItem();
        }

        // A 0 in either bound counts as not set and skips the check. So 50 and 0 pass, while 50
        // and 30 are reported, as the maximum lies below the minimum.
        if (EquipExp_Min != 0 && EquipExp_Max != 0 && (EquipExp_Min < 0 || EquipExp_Max < EquipExp_Min))
        {
            ZVMTempletError.Add(
                $"[RandomBoxItem] 장비 획득 랜덤 경험치 이상. groupId:{m_RewardGroupID} EquipExpMin:{EquipExp_Min} EquipExpMax{EquipExp_Max}"
            );
        }
    }

    public override string ToString() =>
        $"rewardType:{m_reward_type} rewardId:{m_RewardID} freeRewardCount:{FreeQuantity_Min}~{FreeQuantity_Max} "
        + $"paidRewardCount:{PaidQuantity_Min}~{PaidQuantity_Max}";

    void ValidateMiscItem()
    {
        // An id that finds no item does not match the pattern, so it is not reported again here;
        // IsValidReward is the check for that.
        if (ZVMItemMiscTemplet.Find(m_RewardID) is { IsCustomPackageItem: true })
        {
            ZVMTempletError.Add(
                $"[RandomBoxItem] 아이템 그룹에 커스텀패키지 유형은 담을 수 없음. groupId:{m_RewardGroupID} rewardType:{m_reward_type} rewardId:{m_RewardID}"
            );
        }

        // Reported only if all four bounds are 0. A single other value passes, such as free 0 to 0
        // with paid 0 to 1.
        if (FreeQuantity_Min == 0 && FreeQuantity_Max == 0 && PaidQuantity_Min == 0 && PaidQuantity_Max == 0)
        {
            ZVMTempletError.Add(
                $"[RandomBoxItem] 보상 범위 설정 오류. groupId:{m_RewardGroupID} FreeQuantity_Min:{FreeQuantity_Min} "
                    + $"FreeQuantity_Max:{FreeQuantity_Max} PaidQuantity_Min:{PaidQuantity_Min} PaidQuantity_Max:{PaidQuantity_Max}"
            );
        }
    }
}
