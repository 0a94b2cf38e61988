using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>How long the full stats of many battle units take: growth, skills, equipment, buffs and caps.</summary>
static class UnitStatBench
{
    const int Units = 1000;
    const int Skills = 4;
    const int Buffs = 10;
    const int Rounds = 50;

    public static void Run(Figures figures)
    {
        MakeTables();
        var game = new ZVMGame { m_ZVMGameData = new() };
        var team = game.m_ZVMGameData.m_ZVMGameTeamDataA;
        var units = Enumerable.Range(1, Units).Select(number => MakeUnit(number, team.m_ItemEquipData)).ToList();
        var best = TimeSpan.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            var watch = Stopwatch.StartNew();
            foreach (var unit in units)
            {
                unit.m_UnitFrameData.m_StatData = ZVMUnitStatManager.MakeFinalStat(
                    game,
                    unit.m_UnitData!,
                    ZVM_TEAM_TYPE.NTT_A1,
                    unit,
                    null
                );
            }

            if (watch.Elapsed < best)
            {
                best = watch.Elapsed;
            }
        }

        if (units[0].m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_ATK) <= 1000)
        {
            throw new InvalidOperationException("the stats lack equipment or buffs");
        }

        figures.AtMost($"full stats of {Units:#,0} units with equipment and {Buffs} buffs each", best.TotalMilliseconds, "ms", 10);
    }

    static void MakeTables()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.Drop();
        ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Add(
            new()
            {
                m_EquipSetID = 1,
                m_EquipSetPart = 2,
                m_StatType_1 = ZVM_STAT_TYPE.NST_HP,
                m_StatRate_1 = 0.1f,
            }
        );
        for (var skill = 1; skill <= Skills; skill++)
        {
            ZVMUnitSkillManager.Add(
                new()
                {
                    m_ID = skill,
                    m_strID = $"SKILL_{skill}",
                    m_lstSkillStatData = [new(ZVM_STAT_TYPE.NST_ATK, 0, 0.1f)],
                }
            );
        }

        for (var id = 1; id <= Units; id++)
        {
            var row = new ZVMUnitStatTemplet { m_UnitID = id };
            for (var stat = ZVM_STAT_TYPE.NST_HP; stat <= ZVM_STAT_TYPE.NST_EVADE; stat++)
            {
                row.m_StatData.SetStatBase(stat, 1000);
                row.m_StatData.SetStatPerLevel(stat, 20);
                row.m_StatData.SetStatMaxPerLevel(stat, 5);
            }

            ZVMTempletContainer<ZVMUnitStatTemplet>.Add(row);
            ZVMTempletContainer<ZVMUnitTempletBase>.Add(
                new()
                {
                    m_UnitID = id,
                    m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_NORMAL,
                    m_lstSkillStrID = [.. Enumerable.Range(1, Skills).Select(skill => $"SKILL_{skill}")],
                }
            );
        }
    }

    static ZVMUnit MakeUnit(int number, Dictionary<long, ZVMEquipItemData> equipment)
    {
        var unit = new ZVMUnit
        {
            m_UnitData = new()
            {
                m_UnitID = number,
                m_UnitLevel = 100,
                m_LimitBreakLevel = 3,
            },
        };
        unit.m_UnitData.InitEquipItemFromDb(number * 4, number * 4 + 1, number * 4 + 2, number * 4 + 3);
        foreach (var uid in unit.m_UnitData.EquipItemUids)
        {
            var item = new ZVMEquipItemData
            {
                m_ItemUid = uid,
                m_EnchantLevel = 10,
                m_SetOptionId = 1,
            };
            item.m_Stat =
            [
                new()
                {
                    type = ZVM_STAT_TYPE.NST_ATK,
                    stat_value = 100,
                    stat_level_value = 10,
                },
                new() { type = ZVM_STAT_TYPE.NST_HIT, stat_factor = 0.05f },
            ];
            equipment.Add(uid, item);
        }

        for (short buff = 1; buff <= Buffs; buff++)
        {
            unit.m_UnitFrameData.m_dicBuffData.Add(buff, MakeBuff(buff));
        }

        return unit;
    }

    static ZVMBuffData MakeBuff(short id) =>
        new()
        {
            m_BuffSyncData = new()
            {
                m_BuffID = id,
                m_bAffect = true,
                m_BuffStatLevel = 2,
            },
            m_ZVMBuffTemplet = new()
            {
                m_BuffID = id,
                m_bDebuff = id % 3 == 0,
                m_StatType1 = ZVM_STAT_TYPE.NST_HP + id,
                m_StatValue1 = 1500,
                m_StatType2 = ZVM_STAT_TYPE.NST_ATK,
                m_StatFactor2 = 500,
                m_StatAddPerLevel2 = 100,
            },
        };
}
