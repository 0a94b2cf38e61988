namespace Veltrane.Client;

/// <summary>A banner of the lobby.</summary>
public sealed class ZVCUILobbyMenuEvent : Component
{
    Action<ZVMEventTabTemplet>? m_dOnButton;
    ZVMEventTabTemplet? m_ZVMEventTabTemplet;

    public ZVCUIComStateButton m_btnEvent = null!;
    public Image? m_imgBG;
    public Label? m_lbEventTitle;

    /// <summary>Above the title, at most one at a time.</summary>
    public List<EventTypeObject> m_lstTypeObject = [];

    /// <summary>What time is left.</summary>
    public Label? m_lbTime;

    public void SetData(ZVMEventTabTemplet? eventTab, Action<ZVMEventTabTemplet> onButton)
    {
        Object.SetActive(eventTab is not null);
        if (eventTab is null)
        {
            return;
        }

        (m_ZVMEventTabTemplet, m_dOnButton) = (eventTab, onButton);
        ZVCUtil.SetBindFunction(m_btnEvent, OnClick);
        ZVCUtil.SetLabelText(m_lbEventTitle, eventTab.GetTitle());
        m_lstTypeObject.ForEach(badge => badge.SetData(eventTab));
        ZVCUtil.SetLabelText(m_lbTime, eventTab.HasTimeLimit ? GetTimeLeft(eventTab) : "");
        ZVCUtil.SetImageSprite(
            m_imgBG,
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_zvm_ui_event_texture", eventTab.m_EventTabImage)
        );
    }

    static string GetTimeLeft(ZVMEventTabTemplet eventTab) =>
        ZVCStringTable.GetString("SI_LOBBY_TIME_LEFT", ZVCUtilString.GetRemainTimeString(eventTab.TimeLimit, 1));

    void OnClick()
    {
        if (m_ZVMEventTabTemplet is { } eventTab)
        {
            m_dOnButton?.Invoke(eventTab);
        }
    }
}
