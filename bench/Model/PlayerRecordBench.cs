/*
 * Times DeepCopy on a player with 3,000 units, 5,000 pieces of equipment and 2,000 other items.
 * MakeRichPlayer builds that player once, outside the clock, and each round copies it afresh. The
 * best of the 50 rounds is the one held to the limit.
 */
using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>How long it takes to write a rich player's record and to read it back.</summary>
static class PlayerRecordBench
{
    const int Units = 3000;
    const int Equipment = 5000;
    const int Items = 2000;
    const int Rounds = 50;

    public static void Run(Figures figures)
    {
        var user = MakeRichPlayer();
        var best = TimeSpan.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            var watch = Stopwatch.StartNew();
            var copy = user.DeepCopy();
            // Keeping the shortest time leaves out rounds slowed by a collection or by code that
            // is not yet warm.
            if (watch.Elapsed < best)
            {
                best = watch.Elapsed;
            }

            // Checked after the time is taken, so that a copy that lost units cannot pass as a
            // fast one.
            if (copy.m_ArmyData.m_dicMyUnit.Count != Units)
            {
                throw new InvalidOperationException("the copy lacks units");
            }
        }

        figures.AtMost($"a player with {Units:#,0} units written and read back", best.TotalMilliseconds, "ms", 10);
    }

    static ZVMUserData MakeRichPlayer()
    {
        var user = new ZVMUserData { m_UserUID = 7_000_000_001, m_UserNickName = "Commander" };
        for (var number = 1; number <= Units; number++)
        {
            var unit = new ZVMUnitData
            {
                m_UnitUID = 9_000_000_000 + number,
                m_UserUID = user.m_UserUID,
                m_UnitID = 10000 + number,
                m_UnitLevel = 100,
            };
            // Neighbours name a piece in common: unit 1 has pieces 1 and 2, unit 2 has 2 and 3.
            // The last unit needs piece 3,001, which the 5,000 made below include.
            unit.InitEquipItemFromDb(Uid(number), Uid(number + 1), 0, 0);
            user.m_ArmyData.m_dicMyUnit.Add(unit.m_UnitUID, unit);
        }

        for (var number = 1; number <= Equipment; number++)
        {
            user.m_InventoryData.InitItemEquip(MakeEquipment(number));
        }

        for (var number = 1; number <= Items; number++)
        {
            user.m_InventoryData.InitItemMisc(new(number, number * 1000, number % 7));
        }

        return user;
    }

    static ZVMEquipItemData MakeEquipment(int number)
    {
        var item = new ZVMEquipItemData
        {
            m_ItemUid = Uid(number),
            m_ItemEquipID = 300000 + number,
            m_EnchantLevel = 10,
            m_Precision = 80,
        };
        // One stat carries a value and the other a factor, so the record holds both kinds.
        item.AddSubStat(new() { type = ZVM_STAT_TYPE.NST_ATK, stat_value = 120 });
        item.AddSubStat(new() { type = ZVM_STAT_TYPE.NST_CC_RESIST_RATE, stat_factor = 0.05f });
        return item;
    }

    /// <summary>
    /// The literal is a long, so the sum is one too and does not overflow an int.
    /// </summary>
    static long Uid(int number) => 8_000_000_000 + number;
}
