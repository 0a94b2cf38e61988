namespace Veltrane.Client;

/// <summary>The tab of strategy matches in its first form, without house opponents and revenge.</summary>
public sealed class ZVCUIGauntletLobbyAsync : GauntletTab
{
    public ZVCUIGauntletLobbyAsyncV2 m_Tab = null!;

    public override void Init()
    {
        m_Tab.m_bFirstForm = true;
        m_Tab.Init();
    }

    public override void SetUI() => m_Tab.SetUI();

    public override void Close() => m_Tab.Close();

    public override void ClearCacheData() => m_Tab.ClearCacheData();

    public override void OnRecv(ISerializable reply)
    {
        m_Tab.OnRecv(reply);
        m_RANK_TYPE = m_Tab.m_RANK_TYPE;
    }
}
