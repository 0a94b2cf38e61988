namespace Veltrane.Model;

// Adding to a bundle. What it takes in is copied, so that it keeps nothing of the caller's.
public sealed partial class ZVMRewardData
{
    /// <summary>Units, ships and operators.</summary>
    public int GetUnitCount() => unitDataList.Count + operatorList.Count;

    public void AddAchievePoint(long point) => achievePoint += point;

    public void Upsert(ZVMItemMiscData item)
    {
        if (miscItemDataList.Find(held => held.m_ItemMiscID == item.m_ItemMiscID) is not { } entry)
        {
            miscItemDataList.Add(item.DeepCopy());
            return;
        }

        entry.m_CountFree += item.m_CountFree;
        entry.m_CountPaid += item.m_CountPaid;
    }

    public void Upsert(ZVMInteriorData interior)
    {
        if (interiors.Find(held => held.itemId == interior.itemId) is { } entry)
        {
            entry.count += interior.count;
        }
        else
        {
            interiors.Add(interior.DeepCopy());
        }
    }

    public void Upsert(ZVMMoldItemData mold)
    {
        if (moldItemDataList.Find(held => held.m_MoldID == mold.m_MoldID) is { } entry)
        {
            entry.m_Count += mold.m_Count;
        }
        else
        {
            moldItemDataList.Add(mold.DeepCopy());
        }
    }

    /// <summary>Puts what a table can promise in front, in entries of its own even where this bundle has the same item.</summary>
    public void Prepend(ZVMRewardData other)
    {
        var copy = other.DeepCopy();
        userExp += copy.userExp;
        achievePoint += copy.achievePoint;
        unitDataList.InsertRange(0, copy.unitDataList);
        operatorList.InsertRange(0, copy.operatorList);
        miscItemDataList.InsertRange(0, copy.miscItemDataList);
        equipItemDataList.InsertRange(0, copy.equipItemDataList);
        moldItemDataList.InsertRange(0, copy.moldItemDataList);
        interiors.InsertRange(0, copy.interiors);
        companyBuffDataList.InsertRange(0, copy.companyBuffDataList);
        skinIdList.UnionWith(copy.skinIdList);
        emoticonList.UnionWith(copy.emoticonList);
    }

    /// <summary>Experience adds up; of the ratios the latest counts.</summary>
    public void AddUnitExp(long unitUid, int exp, int bonusExp, int bonusRatio)
    {
        if (unitExpDataList.Find(held => held.m_UnitUid == unitUid) is not { } entry)
        {
            unitExpDataList.Add(entry = new() { m_UnitUid = unitUid });
        }

        entry.m_Exp += exp;
        entry.m_BonusExp += bonusExp;
        entry.m_BonusRatio = bonusRatio;
    }

    /// <summary>Totals what a repeated battle brings in: player experience, units, equipment, operators, skins, items and molds.</summary>
    public void AddRewardDataForRepeatOperation(ZVMRewardData? other)
    {
        if (other is null)
        {
            return;
        }

        userExp += other.userExp;
        unitDataList.AddRange(other.unitDataList);
        equipItemDataList.AddRange(other.equipItemDataList);
        operatorList.AddRange(other.operatorList);
        skinIdList.UnionWith(other.skinIdList);
        other.miscItemDataList.ForEach(Upsert);
        other.moldItemDataList.ForEach(Upsert);
    }

    /// <summary>Adds everything that a table can promise as a reward.</summary>
    public void Add(ZVMRewardData other)
    {
        AddRewardDataForRepeatOperation(other);
        dailyMissionPoint += other.dailyMissionPoint;
        weeklyMissionPoint += other.weeklyMissionPoint;
        achievePoint += other.achievePoint;
        other.interiors.ForEach(Upsert);
        companyBuffDataList.AddRange(other.companyBuffDataList);
        emoticonList.UnionWith(other.emoticonList);
        bingoTileList.AddRange(other.bingoTileList);
        Additional.guildExpDelta += other.Additional.guildExpDelta;
        Additional.unionPointDelta += other.Additional.unionPointDelta;
        Additional.eventPassExpDelta += other.Additional.eventPassExpDelta;
    }
}
