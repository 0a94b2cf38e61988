namespace Veltrane.Client;

/// <summary>The last matches of a mode, with both squads.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_BATTLE_RECORD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupGauntletBattleRecord : SingleScreen<ZVCPopupGauntletBattleRecord>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET_BATTLE_RECORD;

    // TODO(ZVCPopupGauntletBattleRecord): all that it shows
    public void Open(ZVM_GAME_TYPE gameType) => UIOpened();
}
