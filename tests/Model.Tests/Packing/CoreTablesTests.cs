namespace Veltrane.Model.Tests;

/// <summary>Loads the game's own core tables as the start does, joins and checks them.</summary>
public sealed class CoreTablesTests : IDisposable
{
    readonly LogLines log = new();

    public CoreTablesTests()
    {
        OwnTables.Load();
        ZVMTempletContainer<ZVMIntervalTemplet>.Load(
            "AB_SCRIPT",
            "LUA_INTERVAL_TEMPLET_V2",
            "INTERVAL_TEMPLET",
            ZVMIntervalTemplet.LoadFromLUA,
            templet => templet.StrKey
        );
    }

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void They_are_complete_and_fit_together()
    {
        ZVCTempletContainerUtil.InvokeJoin();
        ZVCTempletContainerUtil.InvokePostJoin();
        ZVCTempletContainerUtil.InvokeValidate();
        ZVMUnitExtractBonuseTemplet.Instance!.Join();
        Assert.Empty(log.Errors);

        Assert.True(ZVMUnitTempletBase.Find("ZVM_UNIT_MAREN") is { CanExtracte: true, CanRearmament: true });
        Assert.True(ZVMUnitTempletBase.Find("ZVM_UNIT_MAREN_LAST_TRAIN") is { IsRearmUnit: true });
        Assert.Equal(4, ZVMUnitTempletBase.ShipGroupIdCount);
        Assert.Equal((3600, 160), (ZVMUserExpTemplet.Find(27)?.m_lExpRequired, ZVMUserExpTemplet.Find(27)?.m_ZeroduzeCap));
        Assert.True(ZVMUnitStatusTemplet.IsCrowdControlStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN));
    }

    [Fact]
    public void All_that_they_name_has_a_text()
    {
        var texts = OwnTables.Texts();
        var units = ZVMUnitTempletBase.Values.Where(unit => unit.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SYSTEM);
        string?[] keys =
        [
            .. units.SelectMany(unit => new[] { unit.m_Name, unit.m_Title, unit.m_UnitDesc }),
            .. ZVMCollectionUnitTemplet.Values.Select(unit => unit.m_UnitIntro),
            .. ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Values.Select(team => team.TeamName),
            .. ZVMTempletContainer<ZVMCollectionTagTemplet>.Values.Select(tag => tag.TagName),
            .. ZVMTempletContainer<ZVMUnitMissionTemplet>.Values.SelectMany(mission => mission.Steps).Select(step => step.MissionDesc),
            .. ZVMTempletContainer<ZVMCompanyBuffTemplet>.Values.SelectMany(buff =>
                new[] { buff.m_CompanyBuffTitle, buff.m_CompanyBuffDesc }
            ),
            // Much opens without a word, or with a title alone.
            .. ZVMTempletContainer<ZVMContentUnlockTemplet>
                .Values.SelectMany(content => new[] { content.m_strPopupTitle, content.m_strPopupDesc })
                .OfType<string>(),
            .. ZVMTempletContainer<ZVMLobbyFaceTemplet>.Values.Select(face => face.strFaceName),
            .. ZVMTempletContainer<ZVMUnitStatusTemplet>.Values.Select(status => status.m_StatusStrID),
            .. ZVMTempletContainer<ZVMUserExpTemplet>.Values.Select(level => level.m_strLevelUpDesc),
        ];
        Assert.Equal([], keys.Except(texts));
    }
}
