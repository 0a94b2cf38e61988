/*
 * Runs the real core tables through the same stages as the game: load, join, post-join and
 * validate. The constructor loads them into static containers before each test, and Dispose drops
 * them again. One test completes the stages and expects an empty error log; the other only gathers
 * the text keys of the loaded rows and looks for missing texts. Since the data is the game's own,
 * a failure can come from an edited table as well as from changed code.
 */
using Tables = Veltrane.Model.GameTables;

namespace Veltrane.Model.Tests;

/// <summary>Loads the game's own core tables as the start does, joins and checks them.</summary>
public sealed class CoreTablesTests : IDisposable
{
    const string Scripts = "AB_SCRIPT";
    const string UnitScripts = "AB_SCRIPT_UNIT_DATA";

    /// <summary>
    /// Created before the constructor body runs, so it also catches the errors of loading.
    /// </summary>
    readonly LogLines log = new();

    public CoreTablesTests()
    {
        // The source has to be set before the first load. Scripts finds the content folder from
        // the path of the file that calls it, so this call only works from a folder at this depth.
        ZVMLua.Source = OwnTables.Scripts();
        OwnTables.LoadPossessions();
        ZVMUnitExpTableContainer.LoadFromLua(server: false);
        ZVMUnitMissionTemplet.LoadFromLua();
        ZVMUnitExtractBonuseTemplet.LoadFromLua();
        ZVMCollectionTeamUpGroupTemplet.LoadFromLua();
        // Units come from two scripts that fill the same table name. The last argument gives a
        // second key, which lets Find take a name such as ZVM_UNIT_MAREN as well as an id.
        ZVMTempletContainer<ZVMUnitTempletBase>.Load(
            UnitScripts,
            ["LUA_UNIT_TEMPLET_BASE", "LUA_UNIT_TEMPLET_BASE2"],
            "m_dicZVMUnitTempletBaseByStrID",
            ZVMUnitTempletBase.LoadFromLUA,
            templet => templet.m_UnitStrID);
        ZVMTempletContainer<ZVMUserExpTemplet>.Load(Scripts, "LUA_PLAYER_EXP_TABLE", "m_PlayerExpTable", ZVMUserExpTemplet.LoadFromLUA);
        // Intervals get a second key too, StrKey.
        ZVMTempletContainer<ZVMIntervalTemplet>.Load(
            Scripts, "LUA_INTERVAL_TEMPLET_V2", "INTERVAL_TEMPLET", ZVMIntervalTemplet.LoadFromLUA, templet => templet.StrKey);
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Load(Scripts, "LUA_COMPANY_BUFF_TEMPLET", "COMPANY_BUFF_TEMPLET", ZVMCompanyBuffTemplet.LoadFromLua);
        ZVMTempletContainer<ZVMContentUnlockTemplet>.Load(
            Scripts, "LUA_CONTENTS_UNLOCK_TEMPLET", "CONTENTS_UNLOCK_TEMPLET", ZVMContentUnlockTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMLobbyFaceTemplet>.Load(Scripts, "LUA_LOBBY_FACE_TEMPLET", "m_LobbyFaceTemplet", ZVMLobbyFaceTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMUnitStatusTemplet>.Load(Scripts, "LUA_UNIT_STATUS_TEMPLET", "UNIT_STATUS_TEMPLET", ZVMUnitStatusTemplet.LoadFromLua);
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Load(
            Scripts, "LUA_REARMAMENT_TEMPLET", "REARMAMENT_TEMPLET", ZVMUnitRearmamentTemplet.LoadFromLua);
        ZVMTempletContainer<ZVMCollectionUnitTemplet>.Load(
            Scripts, "LUA_COLLECTION_UNIT_TEMPLET", "COLLECTION_UNIT_TEMPLET", ZVMCollectionUnitTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMCollectionTagTemplet>.Load(
            Scripts, "LUA_COLLECTION_TAG_TEMPLET", "COLLECTION_TAG_TEMPLET", ZVMCollectionTagTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMCollectionStoryTemplet>.Load(
            Scripts, "LUA_COLLECTION_CUTSCENE_TEMPLET", "COLLECTION_CUTSCENE_TEMPLET", ZVMCollectionStoryTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMRecallTemplet>.Load(Scripts, "LUA_RECALL_TEMPLET", "RECALL_UNIT_TEMPLET", ZVMRecallTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMRecallUnitExchangeTemplet>.Load(
            Scripts, "LUA_RECALL_EXCHANGE_UNIT_LIST", "RECALL_EXCHANGE_UNIT_LIST", ZVMRecallUnitExchangeTemplet.LoadFromLUA);
    }

    public void Dispose()
    {
        // Drops the static tables, so that the next test can load them afresh and other test
        // classes do not see them.
        Tables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void They_are_complete_and_fit_together()
    {
        // Must come before the join stages, which look for the stats and skills of each unit.
        AddWhatOtherTablesHold();
        // Each stage runs over the containers before the next begins: rows are linked first, and
        // validation comes last because it judges the linked result.
        ZVCTempletContainerUtil.InvokeJoin();
        ZVCTempletContainerUtil.InvokePostJoin();
        ZVCTempletContainerUtil.InvokeValidate();
        // This table is reached through its single Instance and is joined by its own call.
        ZVMUnitExtractBonuseTemplet.Instance!.Join();
        // Covers everything so far, loading included. It compares the whole list, so a failure
        // shows the messages themselves.
        Assert.Empty(log.Errors);

        // The pattern also fails when Find returns null, so a renamed unit is noticed here.
        Assert.True(ZVMUnitTempletBase.Find("ZVM_UNIT_MAREN") is { CanExtracte: true, CanRearmament: true });
        Assert.True(ZVMUnitTempletBase.Find("ZVM_UNIT_MAREN_LAST_TRAIN") is { IsRearmUnit: true });
        Assert.Equal(4, ZVMUnitTempletBase.ShipGroupIdCount);
        // Level 27 serves as a sample row: 3600 experience and a cap of 160.
        Assert.Equal((3600, 160), (ZVMUserExpTemplet.Find(27)?.m_lExpRequired, ZVMUserExpTemplet.Find(27)?.m_ZeroduzeCap));
        Assert.True(ZVMUnitStatusTemplet.IsCrowdControlStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN));
    }

    [Fact]
    public void All_that_they_name_has_a_text()
    {
        var texts = OwnTables.Texts();
        // System units are exempt; their names need no text.
        var units = ZVMUnitTempletBase.Values.Where(unit => unit.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SYSTEM);
        // Collects the text keys of all these tables in one array. A new table column that names a
        // text has to be added here to be covered.
        string?[] keys =
        [
            .. units.SelectMany(unit => new[] { unit.m_Name, unit.m_Title, unit.m_UnitDesc }),
            .. ZVMCollectionUnitTemplet.Values.Select(unit => unit.m_UnitIntro),
            .. ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Values.Select(team => team.TeamName),
            .. ZVMTempletContainer<ZVMCollectionTagTemplet>.Values.Select(tag => tag.TagName),
            .. ZVMTempletContainer<ZVMUnitMissionTemplet>.Values.SelectMany(mission => mission.Steps).Select(step => step.MissionDesc),
            .. ZVMTempletContainer<ZVMCompanyBuffTemplet>.Values.SelectMany(buff => new[] { buff.m_CompanyBuffTitle, buff.m_CompanyBuffDesc }),
            .. ZVMTempletContainer<ZVMContentUnlockTemplet>.Values.SelectMany(content => new[] { content.m_strPopupTitle, content.m_strPopupDesc }),
            .. ZVMTempletContainer<ZVMLobbyFaceTemplet>.Values.Select(face => face.strFaceName),
            .. ZVMTempletContainer<ZVMUnitStatusTemplet>.Values.Select(status => status.m_StatusStrID),
            .. ZVMTempletContainer<ZVMUserExpTemplet>.Values.Select(level => level.m_strLevelUpDesc),
        ];
        // Except leaves the distinct keys that have no text, so a failure lists precisely the
        // missing ones.
        Assert.Equal([], keys.Except(texts));
    }

    /// <summary>Stats and skills have tests of their own.</summary>
    static void AddWhatOtherTablesHold()
    {
        // Each unit gets a stat row with nothing but its id, enough for a lookup to succeed.
        foreach (var unit in ZVMUnitTempletBase.Values)
        {
            ZVMTempletContainer<ZVMUnitStatTemplet>.SetForTest(unit.m_UnitID, new() { m_UnitID = unit.m_UnitID });
            // Only normal units have their skills added.
            if (unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
                unit.m_lstSkillStrID.ForEach(AddSkill);
        }
    }

    /// <summary>
    /// The id is a hash of the name: equal names get the same id within a run, but the number
    /// differs from run to run, so nothing may rely on it. A name that ends in LEADER becomes a
    /// leader skill, any other a plain one.
    /// </summary>
    static void AddSkill(string skill) => ZVMUnitSkillManager.Add(new()
    {
        m_ID = StringComparer.Ordinal.GetHashCode(skill),
        m_strID = skill,
        m_ZVM_SKILL_TYPE = skill.EndsWith("LEADER") ? ZVM_SKILL_TYPE.NST_LEADER : ZVM_SKILL_TYPE.NST_SKILL,
    });
}
