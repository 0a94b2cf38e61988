using static ClientPacket.Event.KakaoMissionState;

namespace Veltrane.Client;

/// <summary>An event's missions, and a gift that the player fetches on a partner's page. The server learns from there how far he is.</summary>
public sealed class ZVCUIEventSubUIKakao : ZVCUIEventSubUIMission
{
    enum KakaoEmoteUIState
    {
        Open,
        Complete,
        SoldOut,
    }

    public SceneObject? m_objKakaoComplete;
    public SceneObject? m_objKakaoSoldOut;
    public ZVCUIComStateButton m_csbtnKakaoReceive = null!;

    /// <summary>The player has gone to that page: his return is the time to ask.</summary>
    bool m_bWaitForFocus;

    static KakaoEmoteUIState State =>
        User is { kakaoMissionData.state: var state } user && user.IsKakaoMissionOngoing()
            ? state switch
            {
                Confirmed => KakaoEmoteUIState.Complete,
                NotEnoughBudget => KakaoEmoteUIState.SoldOut,
                _ => KakaoEmoteUIState.Open,
            }
            : KakaoEmoteUIState.SoldOut;

    public override void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnKakaoReceive, OnClickKakao);
        App.FocusChanged += OnApplicationFocus;
        base.Init();
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        m_bWaitForFocus = false;
        base.Open(tabTemplet);
    }

    public override void Refresh()
    {
        var state = State;
        ZVCUtil.SetGameobjectActive(m_objKakaoComplete, state == KakaoEmoteUIState.Complete);
        ZVCUtil.SetGameobjectActive(m_objKakaoSoldOut, state == KakaoEmoteUIState.SoldOut);
        m_csbtnKakaoReceive.SetLock(state != KakaoEmoteUIState.Open);
        base.Refresh();
    }

    protected override void OnDestroyed() => App.FocusChanged -= OnApplicationFocus;

    void OnClickKakao()
    {
        if (m_tabTemplet is { } tab)
        {
            var address = tab.m_ShortCut.Replace("{user-id}", $"{User?.m_UserUID}", StringComparison.Ordinal);
            ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_URL, address);
            m_bWaitForFocus = true;
        }
    }

    void OnApplicationFocus(bool focus)
    {
        if (focus && m_bWaitForFocus && m_tabTemplet is { } tab)
        {
            m_bWaitForFocus = false;
            ZVCPacketSender.Send_ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ(tab.m_EventID);
        }
    }
}
