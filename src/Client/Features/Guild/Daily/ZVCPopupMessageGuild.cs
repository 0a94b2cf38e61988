namespace Veltrane.Client;

/// <summary>A banner for news of the guild. It may come at any time, so it waits for the one before it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_TOAST_POPUP", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCPopupMessageGuild : SingleScreen<ZVCPopupMessageGuild>
{
    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "";

    // TODO(ZVCPopupMessageGuild): the message is queued, and shown for three seconds
    public void Open(string title, string message, bool bIsGoodNews) { }

    protected override void InitUI() => Object.Hide();
}
