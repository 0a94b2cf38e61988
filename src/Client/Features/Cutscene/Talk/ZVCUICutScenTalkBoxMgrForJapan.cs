namespace Veltrane.Client;

/// <summary>The talk box that begins at the left, with the talker's name on a line of its own.</summary>
public sealed class ZVCUICutScenTalkBoxMgrForJapan : ZVCUICutScenTalkBoxMgr
{
    public SceneObject m_gTalkerNameLine = null!;

    protected override void ShowName(string name)
    {
        base.ShowName(name);
        m_gTalkerNameLine.SetActive(name.Length > 0);
    }

    protected override string NameInLine(string name) => "";
}
