using static Veltrane.Client.ZVCUIDeckViewer;

namespace Veltrane.Client;

// In which modes of the squad screen units show this week's bans and boosts.
public static partial class ZVCUtil
{
    internal static bool IsNewAsyncPvp => ZVMOpenTagManager.IsOpened("PVP_ASYNC_NEW_MODE");

    // TODO(ZVCPrivatePVPRoomMgr): PrivatePVPLobbyBanUpState of the room if there is one
    static bool PrivateMatchHasBans => ZVCPrivatePVPMgr.PrivatePVPLobbyBanUpState;

    public static bool CheckPossibleShowBan(DeckViewerMode eDeckViewerMode)
    {
        if (!CheckPossibleShowUpUnit(eDeckViewerMode))
        {
            return false;
        }

        var user = ZVCScenManager.CurrentUserData();
        var state = eDeckViewerMode == DeckViewerMode.AsyncPvpDefenseDeck && IsNewAsyncPvp ? user?.m_AsyncData : user?.m_PvpData;
        return eDeckViewerMode == DeckViewerMode.PrivatePvPReady || (state?.IsBanPossibleScore() ?? false);
    }

    public static bool CheckPossibleShowUpUnit(DeckViewerMode eDeckViewerMode) =>
        eDeckViewerMode == DeckViewerMode.PrivatePvPReady
            ? PrivateMatchHasBans
            : !IsNewAsyncPvp || eDeckViewerMode == DeckViewerMode.AsyncPvpDefenseDeck || IsPVPSyncMode(eDeckViewerMode);
}
