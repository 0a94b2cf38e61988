/*
 * Checks experience sums, unit enhancement and skins on the small set of tables that SmallWorld
 * provides. The constructor gives the soldier an experience table of 10 points per level and a
 * level cap of 5, then puts him (unit 1) and a ranger (unit 2) into the user's army. The tests
 * work on these shared objects. Dispose drops the limit break and skin containers and resets the
 * Lua source and open tags, because these are static and would reach the next test.
 */
namespace Veltrane.Model.Tests;

public sealed class GrowthTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    readonly ZVMUnitData unit = new()
    {
        m_UnitUID = 1,
        m_UnitID = SmallWorld.Soldier,
        m_UnitLevel = 2,
        m_iUnitLevelEXP = 4,
    };

    public GrowthTests()
    {
        SmallWorld.AllowDeletion();
        ZVMUnitTempletBase.Find(SmallWorld.Soldier)!.ExpTable = SmallWorld.ExpTable(levels: 10, expRequired: 10);
        SmallWorld.Add(new ZVMLimitBreakTemplet { m_iMaxLevel = 5 });
        user.m_ArmyData.AddNewUnit(unit);
        user.m_ArmyData.AddNewUnit(new() { m_UnitUID = 2, m_UnitID = SmallWorld.Ranger });
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMLimitBreakTemplet>.Drop();
        ZVMTempletContainer<ZVMSkinTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        ZVMOpenTagManager.Drop();
        tables.Dispose();
    }

    [Fact]
    public void Experience_is_counted_from_level_to_level()
    {
        // The unit has 4 of 10 points at level 2, hence 0.4. Up to level 5 it needs 6 + 10 + 10 =
        // 26.
        Assert.Equal((0.4f, 26), (ZVCExpManager.GetUnitNextLevelExpProgress(unit), ZVCExpManager.CalculateNeedExpForUnitMaxLevel(unit)));
        // From level 2 with 4 points to level 4 with 2 points is 6 + 10 + 2 = 18; going backwards
        // gives 0, not a negative gain.
        Assert.Equal(
            (18, 0),
            (ZVCExpManager.CalculateUnitExpGain(unit.m_UnitID, 2, 4, 4, 2), ZVCExpManager.CalculateUnitExpGain(unit.m_UnitID, 4, 2, 2, 4))
        );

        unit.m_UnitLevel = 5;
        Assert.Equal(0, ZVCExpManager.CalculateNeedExpForUnitMaxLevel(unit));
        // Level 10 is the last in the table, so the progress is full whatever points are passed.
        Assert.Equal(1, ZVCExpManager.GetUnitNextLevelExpProgress(unit.m_UnitID, 10, 3));
    }

    [Fact]
    public void No_unit_gives_experience_to_the_stats_of_others()
    {
        // Unit 1 would be fed to itself. Unit 2 is another unit, but yields no experience.
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_UNIT_INVALID_UNIT_UID, ZVMEnhanceManager.CanEnhance(user, unit, [1]));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_UNIT_ENHANCE_INVALID_FEED_EXP, ZVMEnhanceManager.CanEnhance(user, unit, [2]));
        Assert.Equal(
            Enumerable.Range(0, 6).Select(stat => ((ZVM_STAT_TYPE)stat, 0)),
            ZVMEnhanceManager.CalculateExpGain(user.m_ArmyData, [2], default).Select(gain => (gain.Key, gain.Value))
        );

        // Two units: 600, and five percent for each of them.
        Assert.Equal(660, ZVMEnhanceManager.CalculateCreditCost([2, 3]));
    }

    [Fact]
    public void A_skin_fits_all_forms_of_its_unit()
    {
        // The second row is the first without m_bEffect. It is left out for that, so its repeated
        // skin id does not count as a duplicate.
        const string Row =
            "{ m_SkinID = 7, m_SkinEquipUnitID = 1001, m_SkinDesc = 'D', m_Title = 'T', m_SkinStrID = 'S', m_SkinGrade = 'SG_RARE', m_bLimited = false,"
            + " m_bEffect = false, m_SkinSkillCutIn = 'CUTIN_EMPTY', m_SpriteBundleName = 'B', m_SpriteName = 'N', m_FaceCardName = 'F', m_SpineIllustName = 'I',"
            + " m_SpineSDName = 'SD', m_InvenIconName = 'V', m_HyperSkillCutin = 'CUT', m_bExclude = true }";
        ZVMLua.Source = new ScriptTexts { ["LUA_SKIN_TEMPLET"] = $"SkinTemplet = {{ {Row}, {Row.Replace("m_bEffect = false,", "")} }}" };
        ZVMSkinManager.LoadFromLua();
        Assert.Equal(["[ZVMSkinTemplet] row left out, no m_bEffect. filename:LUA_SKIN_TEMPLET SkinTemplet[2]"], tables.Log.Errors);

        // The skin names unit 1001, the soldier; the rearmed form has another id and is matched
        // through its base unit.
        var rearmed = new ZVMUnitData { m_UnitID = SmallWorld.RearmedSoldier, m_SkinID = 7 };
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_SKIN_NOT_OWNED, ZVMSkinManager.CanEquipSkin(user, rearmed, 7));
        Assert.Empty(ZVMSkinManager.GetSkinlistForCharacter(rearmed.m_UnitID, user.m_InventoryData)!);
        user.m_InventoryData.AddItemSkin(7);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMSkinManager.CanEquipSkin(user, rearmed, 7));
        Assert.Single(ZVMSkinManager.GetSkinlistForCharacter(rearmed.m_UnitID, user.m_InventoryData)!);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_SKIN_UNIT_NOT_MATCH, ZVMSkinManager.CanEquipSkin(user, user.m_ArmyData.GetUnitFromUID(2), 7));
        // The rearmed unit wears skin 7 and gets its cut-in; the plain unit wears none, so the
        // caller's fallback comes back.
        Assert.Equal(("CUT", "OWN"), (ZVMSkinManager.GetSkillCutin(rearmed, "OWN"), ZVMSkinManager.GetSkillCutin(unit, "OWN")));
    }
}
