namespace Veltrane.Model;

public sealed partial class ZVMItemMoldTemplet
{
    public static ZVMItemMoldTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMItemMoldTemplet
        {
            m_MoldID = lua.GetInt32("m_MoldID", 0),
            m_MoldStrID = lua.GetString("m_MoldStrID", ""),
            m_RewardGroupID = lua.GetInt32("m_RewardGroupID", 0),
            m_TabType = lua.GetEnum("m_MoldTabID", ZVM_CRAFT_TAB_TYPE.MT_EQUIP),
            m_ContentType = lua.GetEnum("m_ContentType", ZVM_ITEM_DROP_POSITION.NORMAL),
            m_Tier = lua.GetInt32("m_Tier", 0),
            m_Grade = lua.GetEnum("m_Grade", ZVM_ITEM_GRADE.NIG_N),
            m_RewardEquipUnitType = lua.GetEnum("m_RewardEquipUnitType", ZVM_UNIT_STYLE_TYPE.NUST_ETC),
            m_OpenTag = lua.GetString("m_OpenTag", null),
            intervalId = lua.GetString("m_DateStrID", null),
        };
        templet.LoadMaterials(lua);
        var complete =
            lua.GetData("m_RewardEquipPosition", out templet.m_RewardEquipPosition)
            & lua.GetData("m_bPermanent", ref templet.m_bPermanent)
            & lua.GetData("m_MoldName", ref templet.m_MoldName)
            & lua.GetData("m_MoldDesc", ref templet.m_MoldDesc)
            & lua.GetData("m_Time", ref templet.m_Time)
            & lua.GetData("m_MoldIconName", ref templet.m_MoldIconName);
        templet.CheckValidation();
        if (complete)
        {
            return templet;
        }

        Log.Error($"ZVMItemMoldTemplet Load fail - {templet.m_MoldID}");
        return null;
    }

    public void CheckValidation()
    {
        foreach (var (type, id, _) in m_MaterialList)
        {
            if (type != ZVM_REWARD_TYPE.RT_MISC)
            {
                Report("재료 아이템은 MISC만 넣을 수 있음", type, id);
            }

            if (!ZVMRewardTemplet.IsValidReward(type, id))
            {
                Report("재료 아이템이 존재하지 않음", type, id);
            }
        }

        void Report(string problem, ZVM_REWARD_TYPE type, int id) =>
            Log.ErrorAndExit($"[ItemMoldTemplet] {problem} m_MoldID : {m_MoldID}, m_MaterialType1 : {type}, m_MaterialID1 : {id}");
    }

    /// <summary>A client knows the intervals only once it has signed in.</summary>
    public void Join()
    {
        if (ZVMUtil.IsServer)
        {
            JoinIntervalTemplet();
        }
    }

    public void PostJoin() => JoinIntervalTemplet();

    public void JoinIntervalTemplet()
    {
        if (string.IsNullOrEmpty(intervalId))
        {
            return;
        }

        IntervalTemplet = ZVMIntervalTemplet.Find(intervalId) ?? ZVMIntervalTemplet.Unuseable;
        if (IntervalTemplet == ZVMIntervalTemplet.Unuseable)
        {
            Log.ErrorAndExit($"[Mold:{m_MoldID}]잘못된 interval id:{intervalId}");
        }
        else if (IntervalTemplet.IsRepeatDate)
        {
            Log.ErrorAndExit($"[Mold:{m_MoldID}] 반복 기간설정 사용 불가. id:{intervalId}");
        }
    }

    void LoadMaterials(ZVMLua lua)
    {
        for (var i = 1; i <= MAX_MATERIAL_COUNT; i++)
        {
            var material = new ZVMItemMoldMaterialData(
                lua.GetEnum($"m_MaterialType{i}", ZVM_REWARD_TYPE.RT_NONE),
                lua.GetInt32($"m_MaterialID{i}", 0),
                lua.GetInt32($"m_MaterialValue{i}", 0)
            );
            if (material.m_MaterialID > 0)
            {
                m_MaterialList.Add(material);
            }
        }
    }
}
