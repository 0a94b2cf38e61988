/*
 * Opens the squad screen over the map and lands a friend's squad chosen there. OpenDeckView stores
 * mode and deck, asks for the friend list if this visit needs it, and otherwise builds the options
 * and opens the viewer. The viewer calls back into BatchSupporter and CheckSupport for lent
 * squads. m_bOpenDeckView links this to Hide: DeckViewOption sets it so that the map object stays
 * active once, and Hide clears it.
 */
using static Veltrane.Model.ZVM_WARFARE_SPAWN_POINT_TYPE;

namespace Veltrane.Client;

// The squad screen over the map, and who lends a squad.
public sealed partial class ZVCWarfareGame
{
    /// <summary>Who lends squads is asked once a visit.</summary>
    bool m_bFirstOpenDeck = true;

    ZVCUIDeckViewer.DeckViewerMode m_lastDeckView;

    /// <summary>
    /// Null means that the first available squad is looked up when the screen opens.
    /// </summary>
    ZVMDeckIndex? firstDeck;

    /// <summary>The map stays to be seen below.</summary>
    bool m_bOpenDeckView;

    public override void Hide()
    {
        IsHidden = true;
        if (!m_bOpenDeckView)
        {
            // Only then: whoever is just leaving the map would stay on it for ever, were it switched off and on again.
            Object.Hide();
        }

        // Good for one Hide; the next squad screen sets it again through DeckViewOption.
        m_bOpenDeckView = false;
        HideEffects();
        m_unitMgr.HideFX();
        m_ZVCWarfareGameHUD.Close();
        ZVCCamera.EnableBlur(true, 2);
    }

    public override void UnHide()
    {
        base.UnHide();
        m_ZVCWarfareGameHUD.ComeBack();
        ZVCCamera.EnableBlur(false);
        // The number of placed squads matters only before the start, so the HUD gets it back only
        // then.
        if (GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_STOP })
        {
            m_ZVCWarfareGameHUD.SetBatchedShipCount(PlacedSquads);
        }
    }

    public override void OnCompanyBuffUpdate(ZVMUserData userData) => m_ZVCWarfareGameHUD.UpdateStagePlayState();

    public void BatchSupporter(long friendCode)
    {
        // CheckSupport has already told the log why not. The second lookup is there to get the
        // supporter's data.
        if (!CheckSupport(friendCode) || ZVCWarfareManager.FindSupporter(friendCode) is not { } supporter)
        {
            return;
        }

        var tile = ClickedTile;
        Occupy(tile);
        Replay(m_NUM_WARFARE_FX_SHIP_DIVE, PositionOf(tile));
        ZVCUIDeckViewer.CheckInstanceAndClose();
        GetZVMWarfareGameData()?.supportUnitData = supporter;
        // A lent squad has no deck of the player's, so it lands with no deck index and is known by
        // the friend code.
        FlyIn(Land(ZVMDeckIndex.None, tile, friendCode));
        UpdatePlacement();
    }

    public bool CheckSupport(long friendCode)
    {
        if (Rules is not { MapTemplet: { } map } warfare)
        {
            return false;
        }

        // The first reason that applies wins, and an empty text means yes. The order matters: the
        // map's own limits come before the friend and the tile. One dive point and one assault
        // point make 2, which is enough; a single point would leave no room beside the player's
        // own squad.
        var why =
            !warfare.m_bFriendSummon ? "친구 소대 사용 불가능한 맵"
            : map.GetSpawnPointCountByType(NWSPT_DIVE) + map.GetSpawnPointCountByType(NWSPT_ASSAULT) < 2 ? "출격 포인트 = 서포터 자리 없음"
            : IsSupporterPlaced ? "이미 서포터가 배치되어 있음"
            : ZVCWarfareManager.FindSupporter(friendCode) is null ? $"친구 없음 {friendCode}"
            : map.GetTile(ClickedTile)?.m_ZVM_WARFARE_SPAWN_POINT_TYPE != NWSPT_DIVE ? "게스트/친구 소대는 강습지점에 착륙 불가"
            : "";
        if (why.Length > 0)
        {
            Log.Debug(why);
        }

        return why.Length == 0;
    }

    /// <param name="deck">The squad to begin with: by default the first that is free.</param>
    void OpenDeckView(ZVCUIDeckViewer.DeckViewerMode mode, ZVMDeckIndex? deck = null)
    {
        (m_lastDeckView, firstDeck) = (mode, deck);
        // On the first opening of a map that allows friends, only the request goes out and the
        // screen does not open in this call. Mode and deck are therefore kept in fields, from
        // which OpenDeckView() can go on later.
        if (m_bFirstOpenDeck && Rules is { m_bFriendSummon: true })
        {
            ZVCPacketSender.Send_ZVMPacket_WARFARE_FRIEND_LIST_REQ();
        }
        else
        {
            OpenDeckView();
        }
    }

    void OpenDeckView()
    {
        m_bFirstOpenDeck = false;
        // If no squad is available, a negative index is raised to slot 0. A stage without a
        // required item shows IMI_ZERODUZE as its cost.
        var option = DeckViewOption(m_lastDeckView) with
        {
            dOnSideMenuButtonConfirm = OnClickWarfareBatch,
            dCheckSideMenuButton = CheckWarfareBatch,
            dOnChangeDeckUnit = OnChangeDeckUnit,
            DeckIndex = firstDeck ?? new(ZVM_DECK_TYPE.NDT_NORMAL, Math.Max(0, Army.GetAvailableDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL))),
            CostItemID = Rules?.StageTemplet is { m_StageReqItemID: > 0 } stage ? stage.m_StageReqItemID : ZVMMain.IMI_ZERODUZE,
        };
        // The viewer gets the same check that BatchSupporter runs, so what it offers and what may
        // land agree.
        if (Rules is { m_bFriendSummon: true })
        {
            (option.bUsableSupporter, option.lstSupporter) = (true, ZVCWarfareManager.SupporterList);
            (option.dOnSelectSupporter, option.dIsValidSupport) = (BatchSupporter, CheckSupport);
        }

        ZVCUIDeckViewer.Instance?.Open(option);
    }

    /// <summary>What landing and recovery have in common.</summary>
    ZVCUIDeckViewer.DeckViewerOption DeckViewOption(ZVCUIDeckViewer.DeckViewerMode mode)
    {
        // Has to be set before the viewer opens, or a Hide that follows would switch the map off.
        m_bOpenDeckView = true;
        return new()
        {
            MenuName = ZVCUtilString.GET_STRING_MENU_NAME_WARFARE,
            eDeckviewerMode = mode,
            upsideMenuShowResourceList = RESOURCE_LIST,
            bOpenAlphaAni = true,
            StageBattleStrID = Rules?.StageTemplet?.m_StageBattleStrID,
            dOnHide = () => SetActiveForDeckView(false),
            dOnUnhide = () => SetActiveForDeckView(true),
        };
    }

    void SetActiveForDeckView(bool bSet)
    {
        // The viewer may call back when another scene is already shown; the map must not be
        // switched on or off then.
        if (ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_WARFARE_GAME)
        {
            Object.SetActive(bSet);
        }
    }
}
