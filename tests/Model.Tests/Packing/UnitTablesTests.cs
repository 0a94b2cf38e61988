namespace Veltrane.Model.Tests;

/// <summary>Loads the game's own tables of unit growth as the start does, and checks them.</summary>
public sealed class UnitTablesTests : IDisposable
{
    readonly LogLines log = new();

    public UnitTablesTests()
    {
        OwnTables.Load();
    }

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void Every_unit_has_stats_and_every_character_its_skills()
    {
        Assert.Empty(log.Errors);
        Assert.DoesNotContain(ZVMUnitTempletBase.Values, unit => ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is null);
        Assert.Equal(ZVMUnitTempletBase.Values.Count, ZVMTempletContainer<ZVMUnitStatTemplet>.Values.Count);

        var characters = ZVMUnitTempletBase.Values.Where(unit => unit is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, m_bMonster: false });
        var named = characters.SelectMany(unit => unit.m_lstSkillStrID).Order();
        Assert.Equal(named, ZVMUnitSkillManager.AllSkillTempletEnumerator().Select(skill => skill.m_strID).Distinct().Order());
    }

    [Fact]
    public void All_that_they_name_has_a_text()
    {
        string[] keys =
        [
            .. ZVMUnitSkillManager.AllSkillTempletEnumerator().SelectMany(skill => new[] { skill.m_SkillName, skill.m_SkillDesc }),
            .. ZVMTempletContainer<ZVMSkinTemplet>.Values.SelectMany(skin => new[] { skin.m_Title, skin.m_SkinDesc }),
            .. ZVMTempletContainer<ZVMEmoticonTemplet>.Values.SelectMany(emoticon =>
                new[] { emoticon.m_EmoticonName, emoticon.m_EmoticonDesc }
            ),
        ];
        Assert.Empty(keys.Select(key => key.Split("@@")[0]).Except(OwnTables.Texts()));
    }

    [Fact]
    public void A_unit_can_be_raised_to_its_last_level()
    {
        var unit = new ZVMUnitData { m_UnitID = ZVMUnitManager.GetUnitID("ZVM_UNIT_MAREN") };
        for (short rank = 0; rank < ZVMMain.MAXIMUM_TRANSCENDENCE_COUNT; rank++)
        {
            unit.m_LimitBreakLevel = rank;
            unit.m_UnitLevel = ZVCExpManager.GetUnitMaxLevel(unit);
            Assert.True(ZVMUnitLimitBreakManager.CanThisUnitLimitBreak(unit));
        }

        unit.m_LimitBreakLevel = ZVMMain.MAXIMUM_TRANSCENDENCE_COUNT;
        Assert.Equal(ZVMUnitExpTemplet.MaxLevel, ZVCExpManager.GetUnitMaxLevel(unit));
    }
}
