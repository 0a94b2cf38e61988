namespace Veltrane.Client;

/// <summary>Whether the publisher may notify.</summary>
public sealed class ZVCUIGameOptionPush : ZVCUIGameOptionContentBase
{
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_PUSH_SLOT1_BTN = null!;

    public override void Init() => Bind(m_ZVM_UI_GAME_OPTION_PUSH_SLOT1_BTN, OnClickAllowPushButton);

    public override void SetContent() => Show(m_ZVM_UI_GAME_OPTION_PUSH_SLOT1_BTN, Options.GetAllowPush(ZVC_GAME_OPTION_PUSH_GROUP.PUSH));

    static void OnClickAllowPushButton(bool allow)
    {
        Options.SetAllowPush(ZVC_GAME_OPTION_PUSH_GROUP.PUSH, allow);
        ZVCPublisherModule.Push.ReRegisterPush();
    }
}
