namespace Veltrane.Packer.Tests;

public sealed class ContentCheckTests : IDisposable
{
    readonly SampleContent sample = new();

    public void Dispose() => sample.Dispose();

    [Fact]
    public void Every_mistake_of_a_run_comes_with_its_file_and_line()
    {
        sample["texts/core.tsv"] = "SI_A\tA {0}\t가\nSI_B\tB\nSI_A\tA\t가\nSI_D\t{0}?\t{0}을(를)?\n";
        sample["ab_script/LUA_BROKEN.lua"] = "TABLE = {\n  { 1, }\n";
        sample["ab_script/LUA_ROWS.lua"] = """
            ROWS = {}
            for _, name in ipairs({
                "FIRST",
                "SECOND",
            }) do
                ROWS[#ROWS + 1] = { m_Name = "SI_" .. name, m_Face = "faces@" .. name, m_HitSoundName = name }
            end
            REWARDS = {
                { m_RewardType_1 = "RT_EMOTICON", m_RewardID_1 = 11, m_CutSceneStrID = "CUTSCENE_ONE" },
                { m_RewardType_1 = "RT_EMOTICON", m_RewardID_1 = 12, m_CutSceneStrID = "CUTSCENE_TWO" },
            }
            NEWS = {
                { m_Contents = "SI_D@@1" },
                { m_Contents = "SI_D" },
            }
            """;
        sample["ab_script_other/LUA_ITEM_EMOTICON_TEMPLET.lua"] = "EMOTICONS = { { m_EmoticonID = 11 } }";
        sample["ab_script_other/LUA_CUTSCENE_FILE_LIST.lua"] = "CUTSCENES = { { m_CutScenFile = \"CUTSCENE_ONE\" } }";
        sample["ab_script/LUA_CONTENTS_UNLOCK_TEMPLET.lua"] = """
            CONTENTS_UNLOCK_TEMPLET = {
                { IDX = 1, eContentsType = "FRIENDS", m_ContentsValue = 0, m_UnlockReqType = "SURT_PLAYER_LEVEL", m_UnlockReqValue = 1 },
                { IDX = 2, eContentsType = "FIENDS", m_ContentsValue = 0, m_UnlockReqType = "SURT_PLAYER_LEVEL", m_UnlockReqValue = 1, m_PopupIconAssetBundleName = "faces", m_PopupIconImage = "FOURTH" },
            }
            """;
        sample["ab_script/LUA_GAME_EVENT_TEMPLET.lua"] = """
            m_GameEventTable = {
                { EventID = 1, EventType = "MESSAGE_BOX", StringValue = "NOBODY" },
                { EventID = 1, EventType = "HIGHLIGHT_UI", StringValue = "SCREEN/Door" },
            }
            """;
        sample["faces/FIRST.svg"] = "<svg xmlns=\"http://www.w3.org/2000/svg\"\n width=\"8\" height=\"8\" data-density=\"much\"/>";
        sample["faces/first.svg"] = "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"8\" height=\"8\"/>";
        sample["faces/NOTES.doc"] = "";
        sample["screens/SCREEN.xml"] = """
            <Object name="SCREEN">
              <Image Sprite="faces@THIRD"/>
              <Label Text="SI_C" Size="large"/>
              <ZVCUIComButton m_NoSuchField="1"/>
              <Use layout="screens@OTHER"/>
              <Surprise/>
            </Object>
            """;
        sample["screens/DULL.xml"] = "<Material\n shader=\"none\"/>";

        var findings = ContentCheck
            .Run(ContentTree.Read(sample.Root))
            .Select(finding => finding.ToString()[(sample.Root.Length + 1)..])
            .ToList();

        string[] expected =
        [
            "ab_script/LUA_BROKEN.lua:3: ",
            "ab_script/LUA_CONTENTS_UNLOCK_TEMPLET.lua:3: [ContentsType]",
            "ab_script/LUA_CONTENTS_UNLOCK_TEMPLET.lua:3: There is no asset faces@FOURTH",
            "ab_script/LUA_GAME_EVENT_TEMPLET.lua:2: There is no portrait NOBODY",
            "ab_script/LUA_GAME_EVENT_TEMPLET.lua:3: No layout has an object Door",
            "ab_script/LUA_ROWS.lua:3: There is no asset ab_sound@FIRST",
            "ab_script/LUA_ROWS.lua:3: There is no text SI_FIRST",
            "ab_script/LUA_ROWS.lua:4: There is no asset ab_sound@SECOND",
            "ab_script/LUA_ROWS.lua:4: There is no asset faces@SECOND",
            "ab_script/LUA_ROWS.lua:4: There is no text SI_SECOND",
            "ab_script/LUA_ROWS.lua:10: m_CutSceneStrID names nothing in LUA_CUTSCENE_FILE_LIST.m_CutScenFile: CUTSCENE_TWO",
            "ab_script/LUA_ROWS.lua:10: m_RewardID_1 names nothing in LUA_ITEM_EMOTICON_TEMPLET.m_EmoticonID: 12",
            "ab_script/LUA_ROWS.lua:14: SI_D has more places",
            "faces/FIRST.svg:2: ",
            "faces/NOTES.doc: ",
            "faces/first.svg: ",
            "screens/DULL.xml:1: ",
            "screens/SCREEN.xml:2: There is no Sprite faces@THIRD",
            "screens/SCREEN.xml:3: \"large\"",
            "screens/SCREEN.xml:3: There is no text SI_C",
            "screens/SCREEN.xml:4: ",
            "screens/SCREEN.xml:5: There is no layout screens@OTHER",
            "screens/SCREEN.xml:6: There is no component Surprise",
            "texts/core.tsv:1: ",
            "texts/core.tsv:2: ",
            "texts/core.tsv:3: SI_A is there already",
            "texts/core.tsv:4: SI_D has 을(를)",
        ];
        Assert.Equal(
            expected,
            findings.Select(
                (finding, i) => i < expected.Length && finding.StartsWith(expected[i], StringComparison.Ordinal) ? expected[i] : finding
            )
        );
    }

    [Theory]
    [InlineData("LUA_MAP_TEMPLET", "m_listZVMMapTemplet", "m_MapID = 8")]
    [InlineData(
        "LUA_UNIT_TEMPLET_BASE",
        "m_dicZVMUnitTempletBaseByStrID",
        "m_UnitID = 8, m_ZVM_UNIT_TYPE = 'NUT_NORMAL', m_ZVM_UNIT_STYLE_TYPE = 'NUST_SOLDIER', m_ZVM_UNIT_ROLE_TYPE = 'NURT_TOWER', "
            + "m_ZVM_UNIT_GRADE = 'NUG_N', m_ZVM_FIND_TARGET_TYPE = 'NFTT_NO'"
    )]
    public void An_id_that_repeats_is_told_with_its_line(string file, string table, string row)
    {
        sample[$"ab_script/{file}.lua"] = $"{table} = {{\n{{ {row} }},\n{{ {row} }} }}";

        var findings = ContentCheck.Run(ContentTree.Read(sample.Root));

        var finding = Assert.Single(findings, static one => one.Message.Contains("the id repeats", StringComparison.Ordinal));
        Assert.Equal((file + ".lua", 2), (Path.GetFileName(finding.File), finding.Line));
    }

    [Fact]
    public void Content_with_mistakes_is_not_packed()
    {
        sample["screens/SCREEN.xml"] = "<Object/>";
        var sound = sample.Pack();
        sample["screens/OTHER.xml"] = "<Object>";
        var broken = sample.Pack();

        Assert.Single(broken.Findings);
        Assert.True(Directory.Exists(sound.Folder));
    }
}
