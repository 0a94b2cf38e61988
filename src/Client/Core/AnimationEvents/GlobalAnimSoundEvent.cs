namespace Veltrane.Client;

/// <summary>Sounds for a moment of one movement of one asset.</summary>
public sealed class GlobalAnimSoundEvent
{
    public string m_AssetName = "";
    public string m_AniName = "";

    /// <summary>Seconds.</summary>
    public float m_fTime;
    public List<string> m_listSoundName = [];

    /// <summary>What the row lacks stays as it is.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        cZVMLua.GetData("m_AssetName", ref m_AssetName);
        cZVMLua.GetData("m_AniName", ref m_AniName);
        cZVMLua.GetData("m_fTime", ref m_fTime);
        if (cZVMLua.GetDataList("m_listSoundName", out List<string> names))
        {
            m_listSoundName = names;
        }

        return true;
    }

    public void DeepCopyFromSource(GlobalAnimSoundEvent source) =>
        (m_AssetName, m_AniName, m_fTime, m_listSoundName) = (
            source.m_AssetName,
            source.m_AniName,
            source.m_fTime,
            [.. source.m_listSoundName]
        );
}
