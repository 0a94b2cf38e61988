namespace Veltrane.Client;

/// <summary>The artifacts of one arena.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_ARITFACT_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopArtifactList : SingleScreen<ZVCPopupGuildCoopArtifactList>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(GuildDungeonInfoTemplet templet, int clearCount) => UIOpened();
}
