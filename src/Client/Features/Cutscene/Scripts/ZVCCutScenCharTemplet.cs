namespace Veltrane.Client;

/// <summary>Somebody who appears or speaks in cutscenes.</summary>
public sealed class ZVCCutScenCharTemplet
{
    public string m_CharStrID = "";

    /// <summary>The name that is shown.</summary>
    public string m_CharStr = "";

    /// <summary>The illustration, without "AB_UNIT_ILLUST_"; empty for a mere voice.</summary>
    public string m_PrefabStr = "";
    public bool m_Background;

    public static ZVCCutScenCharTemplet LoadFromLUA(ZVMLua lua) =>
        new()
        {
            m_CharStrID = lua.GetText("m_CharStrID"),
            m_CharStr = lua.GetText("m_CharStr" + ZVCCutScenManager.Language),
            m_PrefabStr = lua.GetText("m_PrefabStr"),
            m_Background = lua.GetBoolean("m_Background", false),
        };
}
