namespace Veltrane.Client;

/// <summary>A scene of the story: its cuts in their order.</summary>
public sealed class ZVCCutScenTemplet
{
    public int m_CutScenID;
    public string m_CutScenStrID = "";
    public List<ZVCCutTemplet> m_listCutTemplet = [];

    /// <summary>A cutscene of the one cut that the open row holds.</summary>
    public static ZVCCutScenTemplet LoadFromLUA(ZVMLua lua, int rowIndex)
    {
        var templet = new ZVCCutScenTemplet
        {
            m_CutScenID = lua.GetInt32("m_CutScenID", 0),
            m_CutScenStrID = lua.GetText("m_CutScenStrID"),
        };
        templet.m_listCutTemplet.Add(ZVCCutTemplet.LoadFromLUA(lua, templet.m_CutScenStrID, rowIndex));
        return templet;
    }

    public void AddCutTemplet(ZVCCutScenTemplet? other) => m_listCutTemplet.AddRange(other?.m_listCutTemplet.Take(1) ?? []);

    /// <summary>What plays when the cutscene is over; null where it names no music.</summary>
    public string? GetLastMusicAssetName() =>
        m_listCutTemplet
            .SelectMany(static cut => new[] { cut.ActionMusic, cut.m_StartBGMFileName, cut.m_EndBGMFileName })
            .LastOrDefault(static music => music.Length > 0);

    /// <summary>-1 where there is no such mark.</summary>
    public int FindMark(string? mark) =>
        m_listCutTemplet.FindIndex(cut => cut.m_Action == ZVCCutTemplet.eCutsceneAction.MARK && cut.m_ActionStrKey == mark);
}
