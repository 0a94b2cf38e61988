/*
 * Spreads a reward from the server over the parts of the player's record: army, inventory, craft,
 * office, missions and company buffs. GetReward is the way in; it first tells ModelCallbacks, then
 * raises the player's experience, then hands each list to its owner, using the helpers below for
 * what needs a lookup or a choice. Applying the same reward twice would count its experience and
 * achieve points twice.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>
    /// The additional part is dropped; only the main reward is applied.
    /// </summary>
    public void GetReward(ZVMRewardData? rewardData, ZVMAdditionalReward? additionalRewardData) => GetReward(rewardData);

    /// <summary>Guild and pass experience are not kept here.</summary>
    public void GetReward(ZVMAdditionalReward? rewardData) { }

    /// <summary>Applies everything that the server granted in one action.</summary>
    public void GetReward(ZVMRewardData? rewardData)
    {
        if (rewardData is null)
        {
            return;
        }

        // Raised before anything is applied, so handlers still see the player as he was before the
        // reward.
        ModelCallbacks.RewardArrives?.Invoke(this, rewardData);
        GainExp(rewardData.userExp);
        rewardData.unitDataList.ForEach(AddUnitOrShip);
        foreach (var contract in rewardData.contractList)
        {
            contract.units?.ForEach(AddUnitOrShip);
        }

        rewardData.operatorList.ForEach(m_ArmyData.AddNewOperator);
        m_InventoryData.AddItemMisc(rewardData.miscItemDataList);
        m_InventoryData.AddItemEquip(rewardData.equipItemDataList);
        // Comes after the unit lists, so that experience is looked up once the units of the same
        // reward have been handed to the army.
        rewardData.unitExpDataList.ForEach(GainUnitExp);
        m_InventoryData.AddItemSkin(rewardData.skinIdList);
        m_CraftData.AddMoldItem(rewardData.moldItemDataList);
        rewardData.companyBuffDataList.ForEach(AddCompanyBuff);
        OfficeData.AddInteriorData(rewardData.interiors);
        if (rewardData.achievePoint > 0)
        {
            m_MissionData.achievePoint += rewardData.achievePoint;
        }
    }

    // Both setters raise the notice: the second one tells the new level together with its experience.
    void GainExp(int exp)
    {
        // Level and remaining experience are both worked out from the player's present state. The
        // level is therefore kept in a local and stored last: storing it earlier would make
        // GetFutureUserRemainEXP start from the new level.
        var level = ZVCExpManager.GetFutureUserLevel(this, exp);
        if (m_UserLevel < level)
        {
            ModelCallbacks.UserLevelChanged?.Invoke(m_UserLevel, level);
        }

        UserLevelEXP = ZVCExpManager.GetFutureUserRemainEXP(this, exp);
        UserLevel = level;
    }

    /// <summary>
    /// Units and ships arrive in the same lists, and the templet's type decides where each goes.
    /// One without a templet, or of another type, is logged and not added.
    /// </summary>
    void AddUnitOrShip(ZVMUnitData unit)
    {
        switch (ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_TYPE)
        {
            case ZVM_UNIT_TYPE.NUT_NORMAL:
                m_ArmyData.AddNewUnit(unit);
                break;
            case ZVM_UNIT_TYPE.NUT_SHIP:
                m_ArmyData.AddNewShip(unit);
                break;
            default:
                Log.Error($"Undefined Unittype, unitID : {unit.m_UnitID}");
                break;
        }
    }

    void GainUnitExp(ZVMRewardUnitExpData exp)
    {
        // Experience for a unit that the army does not find is skipped.
        if (m_ArmyData.GetUnitFromUID(exp.m_UnitUid) is { } unit)
        {
            ZVCExpManager.CalculateFutureUnitExpAndLevel(unit, exp.m_Exp + exp.m_BonusExp, out unit.m_UnitLevel, out unit.m_iUnitLevelEXP);
        }
    }

    /// <summary>A buff held already runs on for its whole duration, and the granted record tells until when.</summary>
    public void AddCompanyBuff(ZVMCompanyBuffData buff)
    {
        if (m_companyBuffDataList.Find(one => one.Id == buff.Id) is not { } held)
        {
            m_companyBuffDataList.Add(buff);
            CompanyBuffUpdated();
            return;
        }

        // A buff without a templet is extended by 0 minutes.
        held.UpdateExpireTicksAsMinutes(ZVMCompanyBuffManager.GetCompanyBuffTemplet(buff.Id)?.m_CompanyBuffTime ?? 0);
        buff.SetExpireTicks(held.ExpireTicks);
    }
}
