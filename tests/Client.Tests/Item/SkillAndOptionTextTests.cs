/*
 * Checks the texts for operator skills and set options against a small string table. The
 * constructor fixes the culture and fills the static tables, the tests add the buffs and commands
 * they need, and Dispose empties them all. A command's text comes from its buffs: each one fills
 * the placeholders of the line with the same place in the list.
 */
using System.Globalization;

namespace Veltrane.Client.Tests;

public sealed class SkillAndOptionTextTests : IDisposable
{
    /// <summary>
    /// Taken by the field initialiser, so it holds the old culture before the constructor changes
    /// it.
    /// </summary>
    readonly CultureInfo cultureBefore = CultureInfo.CurrentCulture;

    public SkillAndOptionTextTests()
    {
        // The expected texts have a decimal point, which another culture could print as a comma.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        ZVCStringTable.Clear();
        ZVCStringTable.SetNationalCode(ZVM_NATIONAL_CODE.NNC_ENG);
        foreach (
            var (key, text) in new[]
            {
                ("OWN", "{stat1} +{factor1}% for {time} s"),
                ("MORE", "Barrier {barrierhp}%"),
                ("ENEMY", "{stat1} {value1}%"),
                ("ATK", "Attack"),
                ("HEAL", "Healing"),
                ("WOUND", "Wounds"),
            }
        )
        {
            ZVCStringTable.AddString(ZVM_NATIONAL_CODE.NNC_ENG, key, text, false);
        }

        ZVMTempletContainer<ZVCStatInfoTemplet>.Add(
            new()
            {
                index = 1,
                StatType = ZVM_STAT_TYPE.NST_ATK,
                Stat_Name = "ATK",
            }
        );
        // Only this stat has a name for its negative side, which the set options use and the
        // command text does not.
        ZVMTempletContainer<ZVCStatInfoTemplet>.Add(
            new()
            {
                index = 2,
                StatType = ZVM_STAT_TYPE.NST_HEAL_RATE,
                Stat_Name = "HEAL",
                Stat_Negative_Name = "WOUND",
            }
        );
    }

    public void Dispose()
    {
        CultureInfo.CurrentCulture = cultureBefore;
        ZVCStringTable.Clear();
        ZVMTempletContainer<ZVCStatInfoTemplet>.Drop();
        // Commands and buffs come from a test, not from the constructor, but their containers are
        // static too.
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Drop();
        ZVMTempletContainer<ZVMBuffTemplet>.Drop();
    }

    [Fact]
    public void A_command_says_a_line_for_each_buff_at_its_level()
    {
        AddBuff(
            new()
            {
                m_BuffStrID = "A",
                m_BuffID = 1,
                m_fLifeTime = 5,
                m_fLifeTimePerLevel = 0.5f,
                m_StatType1 = ZVM_STAT_TYPE.NST_ATK,
                m_StatFactor1 = 1000,
                m_StatAddPerLevel1 = 150,
            }
        );
        AddBuff(
            new()
            {
                m_BuffStrID = "B",
                m_BuffID = 2,
                m_fBarrierHP = 0.1f,
                m_fBarrierHPPerLevel = 0.02f,
            }
        );
        AddBuff(
            new()
            {
                m_BuffStrID = "C",
                m_BuffID = 3,
                m_StatType1 = ZVM_STAT_TYPE.NST_HEAL_RATE,
                m_StatValue1 = -2000,
            }
        );
        // Stored under m_TCStrID, the name that m_OperSkillTarget gives below.
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Add(
            new()
            {
                m_TCStrID = "TC",
                m_lstBuffStrID_MyTeam = ["A", "B"],
                m_lstBuffStrID_Enemy = ["C"],
                m_lstTCDescMyTeam = ["OWN", "MORE"],
                m_lstTCDescEnemy = ["ENEMY"],
            },
            command => command.m_TCStrID
        );

        // Level 3 adds two steps to the base. The factor is 1000 + 2 × 150 = 1300, and 10000 is
        // 100%, hence 13%. The time is 5 + 2 × 0.5 = 6 s, and the barrier 0.1 + 2 × 0.02 = 14%.
        // The -2000 appears as 20% without its sign. Lines for the own team come before those for
        // the enemy.
        Assert.Equal(
            "Attack +13% for 6 s\nBarrier 14%\nHealing 20%",
            ZVCOperatorUtil.MakeOperatorSkillDesc(new() { m_OperSkillTarget = "TC" }, 3)
        );
        Assert.Equal("", ZVCOperatorUtil.MakeOperatorSkillDesc(null, 3));
    }

    /// <summary>
    /// One of rate and value is set and the other is 0. Both are shares, shown with one decimal:
    /// 0.06 becomes 6.0%. A loss of 0.125 in healing is told as a gain in wounds, so its minus
    /// disappears.
    /// </summary>
    [Theory]
    [InlineData(ZVM_STAT_TYPE.NST_ATK, 0.06f, 0, "Attack 6.0%")]
    [InlineData(ZVM_STAT_TYPE.NST_HEAL_RATE, 0, 0.125f, "Healing 12.5%")]
    [InlineData(ZVM_STAT_TYPE.NST_HEAL_RATE, 0, -0.125f, "Wounds 12.5%")]
    public void A_set_option_names_a_penalty_by_what_grows(ZVM_STAT_TYPE stat, float rate, float value, string expected) =>
        Assert.Equal(expected, ZVMItemManager.GetSetOptionDescription(stat, rate, value));

    /// <summary>
    /// The key is the string ID, because commands name their buffs by it.
    /// </summary>
    static void AddBuff(ZVMBuffTemplet buff) => ZVMTempletContainer<ZVMBuffTemplet>.Add(buff, one => one.m_BuffStrID);
}
