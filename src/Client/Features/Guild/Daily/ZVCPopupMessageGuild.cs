namespace Veltrane.Client;

/// <summary>Tells of what has happened to the player's guild, or to the player in it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_TOAST_POPUP", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCPopupMessageGuild : NewsBanner<ZVCPopupMessageGuild>
{
    public void Open(string title, string message, bool bIsGoodNews) => Announce(new(title, message, bIsGoodNews));
}
