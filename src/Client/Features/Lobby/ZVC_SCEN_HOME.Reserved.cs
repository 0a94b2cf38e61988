/*
 * Holds one reserved screen, as a type and an ID, and opens it over the lobby. OpenOverLobby
 * stores it, then calls OpenReservedUI directly at home or changes the scene, after which
 * ScenStart makes that call. The daily check uses a second way: it keeps the action from WayBack
 * in openAgain before the scene begins anew. OpenReservedUI uses up both, and a reserved screen
 * takes precedence over openAgain.
 */
namespace Veltrane.Client;

// Screens that lie over the lobby. A shortcut from another scene reserves one and comes home.
public sealed partial class ZVC_SCEN_HOME
{
    RESERVE_OPEN_TYPE m_eReservedOpendUIType;
    int m_iReservedOpenUIID;

    /// <summary>Opens again what lay over the lobby when the scene had to begin anew.</summary>
    Action? openAgain;
    ZVM_SCEN_ID opener;

    public enum RESERVE_OPEN_TYPE
    {
        ROT_NONE,
        ROT_MISSION,
        ROT_RANKING_BOARD,
        ROT_GUIDE_MISSION,
        ROT_EVENT,
        ROT_EVENT_PASS,
    }

    public void SetReservedOpenUI(RESERVE_OPEN_TYPE type, int id) => (m_eReservedOpendUIType, m_iReservedOpenUIID) = (type, id);

    /// <summary>Opens at once when the player is at home, else after the change of scene.</summary>
    public void OpenOverLobby(RESERVE_OPEN_TYPE type, int id)
    {
        SetReservedOpenUI(type, id);
        // Read before the change of scene, after which the current scene would no longer be the
        // palace. ShowRanking hands it to the ranking board.
        opener = ScenManager.GetNowScenID() is ZVM_SCEN_ID.NSI_SHADOW_PALACE and var palace ? palace : ZVM_SCEN_ID.NSI_INVALID;
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            OpenReservedUI();
        }
        else
        {
            ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
        }
    }

    /// <summary>Null: what is shown could not open again as it was.</summary>
    static Action? WayBack() =>
        ZVCUIManager.Topmost switch
        {
            ZVCUILobby => static () => { },
            ZVCUIEvent { Chosen: var tab } => () => ZVCUIEvent.Instance?.Open(tab),
            ZVCUIMissionAchievement { ChosenTab: var tab } => () => Show<ZVCUIMissionAchievement>(tab),
            ZVCUIMissionGuide { ChosenTab: var tab } => () => Show<ZVCUIMissionGuide>(tab),
            ZVCUIEventPass => ZVCUIEventPass.OpenOverLobby,
            not ZVCUIShopSingle and ZVCUIShop { Chosen: { } tab } => () => ZVCUIShop.ShopShortcut(tab.TabType, tab.SubIndex),
            _ => null,
        };

    /// <summary>
    /// A screen that is already open is just raised and keeps its tab; tabID counts when the screen
    /// has to be opened.
    /// </summary>
    static void Show<T>(int tabID)
        where T : MissionScreen<T>
    {
        if (SingleScreen<T>.OpenedInstance is { } open)
        {
            ZVCUIManager.SetAsTopmost(open);
        }
        else
        {
            SingleScreen<T>.Instance?.Open(tabID);
        }
    }

    void ShowRanking(ZVMLeaderBoardTemplet? board)
    {
        if (ZVCUILeaderBoard.OpenedInstance is { } open)
        {
            ZVCUIManager.SetAsTopmost(open);
            open.Open(board, bFirstOpen: false);
        }
        else
        {
            ZVCUILeaderBoard.Instance?.Open(board);
        }

        // Looked up again because the board may have been opened just above; if none is open,
        // nothing is set.
        ZVCUILeaderBoard.OpenedInstance?.Opener = opener;
    }

    void OpenReservedUI()
    {
        // Both are copied and cleared before anything opens, so a later start of the scene does
        // not open them again, and a reservation made during the opening is not wiped out.
        var (type, id) = (m_eReservedOpendUIType, m_iReservedOpenUIID);
        SetReservedOpenUI(RESERVE_OPEN_TYPE.ROT_NONE, 0);
        var again = openAgain;
        openAgain = null;
        switch (type)
        {
            case RESERVE_OPEN_TYPE.ROT_MISSION:
                Show<ZVCUIMissionAchievement>(id);
                break;
            case RESERVE_OPEN_TYPE.ROT_GUIDE_MISSION:
                // Show would leave an open guide on its old tab, so it is turned to the wanted one
                // first. A closed guide gets the ID from Show.
                ZVCUIMissionGuide.OpenedInstance?.TurnTo(id);
                Show<ZVCUIMissionGuide>(id);
                break;
            case RESERVE_OPEN_TYPE.ROT_RANKING_BOARD:
                ShowRanking(ZVMTempletContainer<ZVMLeaderBoardTemplet>.Find(id));
                break;
            case RESERVE_OPEN_TYPE.ROT_EVENT:
                ZVCUIEvent.Instance?.Open(ZVMEventTabTemplet.Find(id));
                break;
            case RESERVE_OPEN_TYPE.ROT_EVENT_PASS:
                ZVCUIEventPass.OpenOverLobby();
                break;
            default:
                // Reached when nothing is reserved. With ROT_MISSION reserved and an action in
                // openAgain, the mission screen opens and the action is dropped.
                again?.Invoke();
                break;
        }
    }
}
