/*
 * Shows the player's name and level as a full-screen menu. Open fills both labels before it
 * reports the screen as opened, and RefreshNickname can renew the name alone later.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>The lobby's menus; still only who the player is.</summary>
public sealed class ZVCUILobby : ZVCUIBase
{
    public Label m_lbNickname = null!;
    public Label m_lbLevel = null!;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "Lobby";

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    public void Init(ZVCUILobby3D? backLayer) => Object.Hide();

    public void Open(ZVMUserData? user)
    {
        RefreshNickname();
        // The level comes from the argument, with 0 for a null user, whereas the nickname is read
        // from the current user data.
        SetLabelText(m_lbLevel, (user?.m_UserLevel ?? 0).ToString(CultureInfo.CurrentCulture));
        UIOpened();
    }

    public void RefreshNickname() => SetLabelText(m_lbNickname, ZVCScenManager.CurrentUserData()?.m_UserNickName ?? "");

    public override void CloseInternal() => Object.Hide();

    public override void OnBackButton() =>
        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID("SI_DP_WARNING", "SI_DP_LOBBY_CHECK_QUIT_GAME", ZVCMain.QuitGame);
}
