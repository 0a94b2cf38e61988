namespace Veltrane.Model;

/// <summary>One row of a reward group: what may be drawn, with which weight and in which quantity.</summary>
public sealed partial class ZVMRewardTemplet
{
    public int m_RewardGroupID;
    public string m_RewardGroupStrID = "";
    public ZVM_REWARD_TYPE m_eRewardType = ZVM_REWARD_TYPE.RT_MISC;
    public int m_RewardID;
    public string m_RewardStrID = "";

    /// <summary>Weight in the group's draw.</summary>
    public int m_Ratio;

    public int m_Quantity_Min;
    public int m_Quantity_Max;
    public int m_EquipExp_Min;
    public int m_EquipExp_Max;

    /// <summary>The interval in which the row takes part; empty for always.</summary>
    public string m_DateStrID = "";

    public ZVMIntervalTemplet intervalTemplet = ZVMIntervalTemplet.Invalid;

    /// <summary>False when a column is missing; only the date is optional.</summary>
    public bool LoadFromLUA(ZVMLua lua)
    {
        lua.GetData("m_DateStrID", ref m_DateStrID);
        return lua.GetData("m_RewardGroupID", ref m_RewardGroupID)
            & lua.GetData("m_RewardGroupStrID", ref m_RewardGroupStrID)
            & lua.GetData("m_RewardType", out m_eRewardType, ZVM_REWARD_TYPE.RT_MISC)
            & lua.GetData("m_RewardID", ref m_RewardID)
            & lua.GetData("m_RewardStrID", ref m_RewardStrID)
            & lua.GetData("m_Ratio", ref m_Ratio)
            & lua.GetData("m_Quantity_Min", ref m_Quantity_Min)
            & lua.GetData("m_Quantity_Max", ref m_Quantity_Max)
            & lua.GetData("m_EquipExp_Min", ref m_EquipExp_Min)
            & lua.GetData("m_EquipExp_Max", ref m_EquipExp_Max);
    }

    public void Join()
    {
        if (m_DateStrID.Length == 0)
        {
            return;
        }

        if (ZVMIntervalTemplet.Find(m_DateStrID) is { } interval)
        {
            intervalTemplet = interval;
            return;
        }

        // A reward for some time only must not be open for ever because its date is misspelt.
        intervalTemplet = ZVMIntervalTemplet.Unuseable;
        ZVMTempletError.Add(
            $"[ZVMRewardTemplet] 리워드의 인터벌을 찾을 수 없습니다. m_RewardGroupID:{m_RewardGroupID} m_RewardID:{m_RewardID} m_DateStrId:{m_DateStrID}"
        );
    }

    public void Validate()
    {
        if (m_Ratio < 1)
        {
            Log.ErrorAndExit(
                $"[RewardTemplet] 보상 비율 값은 1보다 작을 수 없음 RewardGroupID:{m_RewardGroupID} m_eRewardType:{m_eRewardType} m_RewardID:{m_RewardID} ratio:{m_Ratio}"
            );
        }

        if (!IsValidReward(m_eRewardType, m_RewardID))
        {
            Log.ErrorAndExit(
                $"[RewardTemplet] 보상 정보가 존재하지 않음 m_RewardGroupID:{m_RewardGroupID} m_eRewardType:{m_eRewardType} m_RewardID:{m_RewardID}"
            );
        }

        if (m_Quantity_Min > m_Quantity_Max)
        {
            Log.ErrorAndExit(
                $"[RewardTemplet] 최소 수량이 최대 수량 보다 큽니다. m_ReawrdGroupID:{m_RewardGroupID}, m_eRewardType:{m_eRewardType}, m_RewardID:{m_RewardID}"
            );
        }

        if (m_EquipExp_Min != 0 && m_EquipExp_Max != 0 && (m_EquipExp_Min < 0 || m_EquipExp_Max < m_EquipExp_Min))
        {
            Log.Warn(
                $"[RewardTemplet] 장비 획득 랜덤 경험치 이상. m_RewardGroupID:{m_RewardGroupID} EquipExpMin:{m_EquipExp_Min} EquipExpMax{m_EquipExp_Max}"
            );
        }
    }

    /// <summary>Both ends of the range may come up.</summary>
    public int DecideCount() => RandomGenerator.Range(m_Quantity_Min, Math.Max(m_Quantity_Min, m_Quantity_Max) + 1);

    public ZVMRewardInfo ToRewardInfo() =>
        new()
        {
            rewardType = m_eRewardType,
            ID = m_RewardID,
            Count = DecideCount(),
        };

    /// <summary>Unlike the quantity, the upper end never comes up.</summary>
    public int GetRandomEquipExp() => RandomGenerator.Range(m_EquipExp_Min, Math.Max(m_EquipExp_Min, m_EquipExp_Max));
}
