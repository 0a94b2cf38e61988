namespace Veltrane.Client;

/// <summary>Before an attack on a defence squad.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_ASYNC_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletAsyncReady : SingleScreen<ZVCUIGauntletAsyncReady>
{
    ZVMDeckIndex m_curDeckIndex;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    // TODO(ZVCUIGauntletAsyncReady): both squads, and the start
    public void Open(AsyncPvpTarget? target, ZVMDeckIndex lastDeckIndex, ZVM_GAME_TYPE gameType) => Open(lastDeckIndex);

    public void Open(NpcPvpTarget? target, ZVMDeckIndex lastDeckIndex, ZVM_GAME_TYPE gameType) => Open(lastDeckIndex);

    public ZVMDeckIndex GetLastDeckIndex() => m_curDeckIndex;

    /// <summary>Also with an error code, which the common check has not shown.</summary>
    public void OnRecv(ZVMPacket_ASYNC_PVP_START_GAME_ACK reply) { }

    void Open(ZVMDeckIndex lastDeckIndex)
    {
        m_curDeckIndex = lastDeckIndex;
        UIOpened();
    }
}
