/*
 * Fills the two bonus layers from skills, worn equipment, activated sets and ship modules.
 * MakeBaseBonusFactor empties both layers, then the sources sum into them through AddBonus, so
 * that several bonuses to one stat pile up. The base itself stays untouched: UpdateFinalStat joins
 * the layers later and has to run after this.
 */
namespace Veltrane.Model;

// What skills, equipment and the ship add to a unit.
public sealed partial class ZVMStatData
{
    /// <summary>Makes the bonus layer anew.</summary>
    /// <param name="dicEquipItemData">By uid: the player's inventory, or the equipment of the unit's side in a battle.</param>
    /// <param name="ShipCommandModule">Of the main ship of the unit's side.</param>
    public void MakeBaseBonusFactor(
        ZVMUnitData? unitData,
        IReadOnlyDictionary<long, ZVMEquipItemData>? dicEquipItemData,
        IReadOnlyList<ZVMShipCmdModule?>? ShipCommandModule,
        ZVMGameStatRate? cGameStatRate
    )
    {
        // Both early returns come before the layers are emptied, so a failed call leaves the
        // earlier bonuses standing.
        if (unitData is null)
        {
            Log.Error("UnitData is null.");
            return;
        }

        if (ZVMUnitManager.GetUnitTempletBase(unitData) is not { } unit)
        {
            Log.Error($"Invalid UnitTemplet. UnitId : {unitData.m_UnitID}");
            return;
        }

        m_StatBonusBaseValue.Numbers.Clear();
        m_StatBonusBaseFactor.Numbers.Clear();
        // Only units of the normal type get stats from skills; equipment and modules are not bound
        // to a type here.
        if (unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            AddSkills(unitData, unit);
        }

        if (dicEquipItemData is not null)
        {
            // The battle's rate scales equipment and its sets, not skills or ship modules. Without
            // a battle it is 1.
            AddEquipment(unitData, dicEquipItemData, cGameStatRate?.m_EquipStatRate ?? 1);
        }

        // A missing list, module or slot adds nothing, and a slot is asked whether it applies to
        // this very unit.
        foreach (var module in ShipCommandModule ?? [])
        {
            foreach (var slot in module?.slots ?? [])
            {
                if (slot?.CanApply(unitData) == true)
                {
                    AddBonus(slot.statType, slot.statValue, slot.statFactor);
                }
            }
        }
    }

    /// <summary>What the bonus layer adds to the base.</summary>
    public float GetBaseBonusStat(ZVM_STAT_TYPE eZVM_STAT_TYPE) =>
        GetStatBonusBaseValue(eZVM_STAT_TYPE) + GetStatBase(eZVM_STAT_TYPE) * GetStatBonusBaseFactor(eZVM_STAT_TYPE);

    void AddBonus(ZVM_STAT_TYPE stat, float value, float factor)
    {
        m_StatBonusBaseValue.Add(stat, value);
        m_StatBonusBaseFactor.Add(stat, factor);
    }

    void AddSkills(ZVMUnitData unitData, ZVMUnitTempletBase unit)
    {
        for (var slot = 0; slot < unit.GetSkillCount(); slot++)
        {
            var skill = ZVMUnitSkillManager.GetSkillTemplet(unit.GetSkillStrID(slot), unitData.GetSkillLevelByIndex(slot));
            // A skill counts once the limit break level reaches its requirement: at level 2, one
            // that asks for 3 is passed over.
            if (skill is null || unitData.m_LimitBreakLevel < skill.m_UnlockReqUpgrade)
            {
                continue;
            }

            foreach (var stat in skill.m_lstSkillStatData)
            {
                AddBonus(stat.m_ZVM_STAT_TYPE, stat.m_fStatValue, stat.m_fStatRate);
            }
        }
    }

    void AddEquipment(ZVMUnitData unitData, IReadOnlyDictionary<long, ZVMEquipItemData> equipment, float rate)
    {
        // The four pieces are gathered first because activated sets are judged from all of them
        // together.
        var worn = new ZVMEquipmentSet(
            Find(ITEM_EQUIP_POSITION.IEP_WEAPON),
            Find(ITEM_EQUIP_POSITION.IEP_DEFENCE),
            Find(ITEM_EQUIP_POSITION.IEP_ACC),
            Find(ITEM_EQUIP_POSITION.IEP_ACC2)
        );
        AddItem(worn.Weapon, ITEM_EQUIP_POSITION.IEP_WEAPON, unitData.m_UnitID, rate);
        AddItem(worn.Defence, ITEM_EQUIP_POSITION.IEP_DEFENCE, unitData.m_UnitID, rate);
        AddItem(worn.Accessory, ITEM_EQUIP_POSITION.IEP_ACC, unitData.m_UnitID, rate);
        AddItem(worn.Accessory2, ITEM_EQUIP_POSITION.IEP_ACC2, unitData.m_UnitID, rate);
        // Set bonuses come on top of the pieces' own stats, under the same rate.
        foreach (var set in ZVMItemManager.GetActivatedSetItem(worn))
        {
            AddBonus(set.m_StatType_1, rate * set.m_StatValue_1, rate * set.m_StatRate_1);
            AddBonus(set.m_StatType_2, rate * set.m_StatValue_2, rate * set.m_StatRate_2);
        }

        // An empty position and a uid that the dictionary does not know both give null, which
        // AddItem skips.
        ZVMEquipItemData? Find(ITEM_EQUIP_POSITION position) =>
            unitData.GetEquipUid(position) is > 0 and var uid ? equipment.GetValueOrDefault(uid) : null;
    }

    void AddItem(ZVMEquipItemData? item, ITEM_EQUIP_POSITION position, int unitID, float rate)
    {
        if (item is null)
        {
            return;
        }

        for (var line = 0; line < item.m_Stat.Count; line++)
        {
            var stat = item.m_Stat[line];
            // Enchanting raises the value but not the factor: 100 plus 10 for each of 3 levels, at
            // a rate of 0.5, gives 65.
            var value = rate * (stat.stat_value + stat.stat_level_value * item.m_EnchantLevel);
            // An imprint strengthens the main option, for its unit only.
            if (line == 0 && item.m_ImprintUnitId == unitID)
            {
                // Multiplies the value with its enchantment already in it; the option's factor
                // stays as it is.
                value *= ZVMCommonConst.GetEquipIimprintMainOptEffect(position).GetMultiplyValue(ZVMUnitStatManager.IsMainStat(stat.type));
            }

            AddBonus(stat.type, value, rate * stat.stat_factor);
        }

        if (item.potentialOption is { } option)
        {
            AddPotential(option, rate);
        }
    }

    /// <summary>Sockets open in their order: the first closed one is the end.</summary>
    void AddPotential(ZVMPotentialOption option, float rate)
    {
        // All sockets feed the one stat of the option, so they are summed first: values of 3 and
        // 2, then a closed socket, make 5.
        var (value, factor) = (0f, 0f);
        foreach (var socket in option.sockets)
        {
            if (socket is null)
            {
                break;
            }

            value += socket.statValue;
            factor += socket.statFactor;
        }

        AddBonus(option.statType, rate * value, rate * factor);
    }
}
