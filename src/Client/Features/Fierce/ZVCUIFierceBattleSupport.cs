/*
 * Gives the boss season's full-screen page its layout, menu type and title; Open takes no
 * arguments and just brings it up.
 */
namespace Veltrane.Client;

/// <summary>The season's bosses.</summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_FIERCE_BATTLE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIFierceBattleSupport : SingleScreen<ZVCUIFierceBattleSupport>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_FIERCE");

    public void Open() => UIOpened();
}
