/*
 * Checks how ZVMUnitSkillManager loads skill rows, lists a unit's skills and decides whether one
 * can be trained. The constructor loads a small table of three skills for a soldier; the tests
 * then change the unit's levels and limit breaks and the user's items, or load faulty rows in
 * place of that table. The manager and the script source are static, so Dispose clears both along
 * with the tables.
 */
namespace Veltrane.Model.Tests;

public sealed class SkillTests : IDisposable
{
    const int Attack = 10;
    const int Special = 20;
    const int Item = 1018;

    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    readonly ZVMUnitData unit = new(SmallWorld.Soldier, 1, false, false, false, false);

    /// <summary>
    /// Level 1 of the attack names a third stat without a value, and level 2 a second item without
    /// an amount; both must load without an error and count for nothing.
    /// </summary>
    public SkillTests() =>
        Load(
            """
            { K = 10, S = "S_ATTACK", L = 1, m_ZVM_STAT_TYPE1 = "NST_ATK", m_fStatRate1 = 0.5, m_ZVM_STAT_TYPE3 = "NST_HP" },
            { K = 10, S = "S_ATTACK", L = 2, m_UpgradeReqtemID_1 = 1018, m_UpgradeReqtemValue_1 = 5, m_UpgradeReqtemID_2 = 7 },
            { K = 10, S = "S_ATTACK", L = 3, m_UnlockReqUpgrade = 1 },
            { K = 20, S = "S_SPECIAL", L = 1, m_UnlockReqUpgrade = 2 },
            { K = 20, S = "S_SPECIAL", L = 2, m_UnlockReqUpgrade = 2 },
            { K = 30, S = "S_PASSIVE", L = 1 },
            """
        );

    public void Dispose()
    {
        ZVMUnitSkillManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    /// <summary>
    /// The row of the next level sets the conditions: from 1 to 2 costs five of Item, from 2 to 3
    /// takes one limit break and no items. Level 3 has no next row, and level 4 has no row itself.
    /// </summary>
    [Theory]
    [InlineData(Attack, 1, 0, 5, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(Attack, 1, 0, 4, ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NOT_ENOUGH_ITEM)]
    [InlineData(Attack, 2, 0, 9, ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NEED_LIMIT_BREAK)]
    [InlineData(Attack, 2, 1, 0, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(Attack, 3, 0, 0, ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_ALREADY_MAX)]
    [InlineData(Attack, 4, 0, 0, ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NOT_EXIST)]
    [InlineData(Special, 1, 1, 9, ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NEED_LIMIT_BREAK)]
    [InlineData(99, 1, 1, 9, ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NOT_EXIST)]
    public void Training_needs_limit_breaks_and_items(int skill, int level, short limitBreak, int items, ZVM_ERROR_CODE expected)
    {
        // Index 0 belongs to the attack, the soldier's first skill, so this level has no bearing
        // on the rows for Special and 99.
        unit.m_aUnitSkillLevel[0] = level;
        unit.m_LimitBreakLevel = limitBreak;
        user.m_InventoryData.InitItemMisc(new(Item, items, 0));
        Assert.Equal(expected, ZVMUnitSkillManager.CanTrainSkill(user, unit, skill));
    }

    [Fact]
    public void A_unit_has_its_skills_at_its_levels()
    {
        unit.m_aUnitSkillLevel[0] = 2;
        // A skill is listed even while its first level waits for limit breaks, as S_SPECIAL does.
        Assert.Equal(
            ["S_ATTACK 2", "S_SPECIAL 1", "S_PASSIVE 1"],
            ZVMUnitSkillManager.GetUnitAllSkillTemplets(unit).Select(skill => $"{skill.m_strID} {skill.m_Level}")
        );
        Assert.Equal([new(ZVM_STAT_TYPE.NST_ATK, 0, 0.5f)], ZVMUnitSkillManager.GetSkillTemplet(Attack, 1)!.m_lstSkillStatData);
        Assert.Equal((6, -1), (ZVMUnitSkillManager.AllSkillTempletEnumerator().Count(), ZVMUnitSkillManager.GetSkillID("?")));

        // Level 3 and the second skill wait for limit breaks.
        Assert.False(ZVMUnitSkillManager.CheckHaveUpgradableSkill(unit));
        unit.m_LimitBreakLevel = 1;
        // One limit break opens level 3 of the attack. Held items play no part, as the method gets
        // only the unit.
        Assert.True(ZVMUnitSkillManager.CheckHaveUpgradableSkill(unit));
        Assert.Empty(tables.Log.Errors);
    }

    [Theory]
    [InlineData(
        "{ K = 10, S = 'A', L = 1, m_UpgradeReqtemID_1 = 5, m_UpgradeReqtemValue_1 = -5 }",
        "[UnitSkill:A] negative m_UpgradeReqtemValue_1:-5 filename:LUA_UNIT_SKILL_TEMPLET m_UnitSkillTemplet[1]"
    )]
    [InlineData(
        "{ K = 10, S = 'A' }",
        "[ZVMUnitSkillTemplet] row left out, no m_Level. filename:LUA_UNIT_SKILL_TEMPLET m_UnitSkillTemplet[1]"
    )]
    [InlineData(
        "{ K = 10, S = 'A', L = 1 }, { K = 10, S = 'A', L = 1 }",
        "[UnitSkill] 동일 레벨의 스킬 템플릿이 이미 존재. level:1 skillId:A/A"
    )]
    [InlineData("{ K = 10, S = 'A', L = 1 }, { K = 10, S = 'B', L = 2 }", "Skill ID and SkillStrID Mismatch : ID 10, StrID B, level 2")]
    public void A_bad_row_is_one_error(string rows, string error)
    {
        // This load replaces the constructor's table; if the old rows stayed, skill 10 would clash
        // with S_ATTACK and bring further errors.
        Load(rows);
        Assert.Equal([error], tables.Log.Errors);
    }

    static void Load(string rows)
    {
        // The short names are replaced as plain text, so a column whose name ends in K, S or L
        // before " =" would be changed too. Each "{ " also receives the required columns, which is
        // why the outer braces are added only afterwards.
        rows = rows.Replace("K =", "m_UnitSkillID =")
            .Replace("S =", "m_UnitSkillStrID =")
            .Replace("L =", "m_Level =")
            .Replace("{ ", "{ m_UnitSkillIcon = 'I', m_SkillName = 'N', m_SkillDesc = 'D', m_ZVM_SKILL_TYPE = 'NST_SKILL', ");
        ZVMLua.Source = new ScriptTexts { ["LUA_UNIT_SKILL_TEMPLET"] = $"m_UnitSkillTemplet = {{ {rows} }}" };
        ZVMUnitSkillManager.LoadFromLUA("LUA_UNIT_SKILL_TEMPLET");
    }
}
