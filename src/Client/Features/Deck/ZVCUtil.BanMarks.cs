/*
 * Gates the marks in two steps. CheckPossibleShowUpUnit decides by mode alone, and
 * CheckPossibleShowBan asks it first, then also wants a score at which bans apply, so a mode
 * without boosts has no bans either.
 */
using static Veltrane.Client.ZVCUIDeckViewer;

namespace Veltrane.Client;

// In which modes of the squad screen units show this week's bans and boosts.
public static partial class ZVCUtil
{
    internal static bool IsNewAsyncPvp => ZVMOpenTagManager.IsOpened("PVP_ASYNC_NEW_MODE");

    static bool PrivateMatchHasBans =>
        ZVCPrivatePVPRoomMgr.PvpGameLobbyState is null
            ? ZVCPrivatePVPMgr.PrivatePVPLobbyBanUpState
            : ZVCPrivatePVPRoomMgr.PrivatePVPLobbyBanUpState;

    public static bool CheckPossibleShowBan(DeckViewerMode eDeckViewerMode)
    {
        if (!CheckPossibleShowUpUnit(eDeckViewerMode))
        {
            return false;
        }

        var user = ZVCScenManager.CurrentUserData();
        // The ranked score decides, except for the defence deck while the new asynchronous mode is
        // open.
        var state = eDeckViewerMode == DeckViewerMode.AsyncPvpDefenseDeck && IsNewAsyncPvp ? user?.m_AsyncData : user?.m_PvpData;
        // A private match needs no score; elsewhere a missing user or state means no bans.
        return eDeckViewerMode == DeckViewerMode.PrivatePvPReady || (state?.IsBanPossibleScore() ?? false);
    }

    public static bool CheckPossibleShowUpUnit(DeckViewerMode eDeckViewerMode) =>
        eDeckViewerMode == DeckViewerMode.PrivatePvPReady
            ? PrivateMatchHasBans
            : !IsNewAsyncPvp || eDeckViewerMode == DeckViewerMode.AsyncPvpDefenseDeck || IsPVPSyncMode(eDeckViewerMode);
}
