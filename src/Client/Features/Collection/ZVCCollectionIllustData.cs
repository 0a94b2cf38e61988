namespace Veltrane.Client;

/// <summary>Pictures of the album that open together. The first row of the group says by what.</summary>
public sealed class ZVCCollectionIllustData(TempZVCCollectionIllustTemplet first)
{
    bool m_bActive;

    public string m_BGGroupTitle => first.GetBGGroupTitle();

    public string m_BGGroupText => first.GetBGGroupText();

    public UnlockInfo Condition => new(first.m_UnlockReqType, first.m_UnlockReqValue);

    public List<ZVCIllustFileData> m_FileData { get; } = [];

    public void SetClearState(bool isClear) => m_bActive = isClear;

    public bool IsClearMission() => m_bActive;
}
