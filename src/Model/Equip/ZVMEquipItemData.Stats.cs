namespace Veltrane.Model;

public sealed partial class ZVMEquipItemData
{
    public ZVMEquipItemData(long itemUid, ZVMEquipTemplet templet)
        : this()
    {
        m_ItemUid = itemUid;
        m_ItemEquipID = templet.m_ItemEquipID;
        m_Stat[0].type = templet.m_StatType;
        SetMainStat(templet);
    }

    public void AddSubStat(EQUIP_ITEM_STAT stat)
    {
        if (m_Stat.Count < MaxStatCount)
        {
            m_Stat.Add(stat);
        }
        else
        {
            Log.Error($"[Equip] add substat failed. m_Stat.Count:{m_Stat.Count}");
        }
    }

    public EQUIP_ITEM_STAT? GetStat(int index) => m_Stat.ElementAtOrDefault(index);

    /// <summary>Never the main stat: an empty entry where there is no sub stat.</summary>
    public EQUIP_ITEM_STAT GetSubStatOrDefault(int index) => (index >= 1 ? GetStat(index) : null) ?? new();

    /// <summary>
    /// Turns the piece into another one. The stats keep their types and precisions; owner, lock, set option, imprint and
    /// hidden option stay.
    /// </summary>
    public void UpgradeEquip(ZVMEquipTemplet targetTemplet, int enchantLevel, int enchantExp)
    {
        m_ItemEquipID = targetTemplet.m_ItemEquipID;
        SetMainStat(targetTemplet);
        RollSubStat(1, targetTemplet, m_Precision);
        RollSubStat(2, targetTemplet, m_Precision2);
        m_EnchantLevel = enchantLevel;
        m_EnchantExp = enchantExp;
    }

    void SetMainStat(ZVMEquipTemplet templet)
    {
        m_Stat[0].stat_value = templet.m_StatData.m_fBaseValue;
        m_Stat[0].stat_level_value = templet.m_StatData.m_fLevelUpValue;
        m_Stat[0].stat_factor = 0;
    }

    // A piece without the sub stat, or a group that does not know its type, keeps what it has.
    void RollSubStat(int index, ZVMEquipTemplet templet, int precision)
    {
        if (GetStat(index) is { } old && templet.StatGroups[index - 1]?.GenerateSubStat(old.type, precision) is { } rolled)
        {
            m_Stat[index] = rolled;
        }
    }

    /// <summary>How well the hidden option rolled, from 0 to 1. Only relics have one.</summary>
    public float CalculatePotentialPercent()
    {
        if (
            ZVMItemManager.GetEquipTemplet(m_ItemEquipID) is not { m_bRelic: true }
            || potentialOption is null
            || ZVMPotentialOptionTemplet.Find(potentialOption.optionKey) is not { } templet
        )
        {
            return 0;
        }

        var opened = potentialOption
            .sockets.Zip(templet.sockets)
            .Where(pair => pair is { First: not null, Second: not null })
            .Select(pair => (Rolled: pair.First!, Range: pair.Second!))
            .ToList();
        var factor = opened.Sum(one => one.Rolled.statFactor);
        var value = opened.Sum(one => one.Rolled.statValue);
        var low = opened.Sum(one => one.Range.MinStat);
        var high = opened.Sum(one => one.Range.MaxStat);

        var rolled = factor > 0 ? factor : value;
        return rolled > 0 && high != low ? (rolled - low) / (high - low) : 0;
    }
}
