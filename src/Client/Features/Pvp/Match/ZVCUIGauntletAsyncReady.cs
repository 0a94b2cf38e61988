using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>Before an attack on a defence squad: theirs and ours, and the way to another of ours.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_ASYNC_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletAsyncReady : SingleScreen<ZVCUIGauntletAsyncReady>
{
    static readonly int[] houseResources = [ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];
    static readonly int[] resources = [ZVMMain.IMI_ASYNC_PVP_TICKET, .. houseResources];

    public GauntletReadySide m_Mine = null!;
    public GauntletReadySide m_Enemy = null!;
    public ZVCUIComStateButton m_btnDeckEdit = null!;
    public ZVCUIComStateButton m_btnBattle = null!;

    /// <summary>Hidden for house opponents, who cost no ticket.</summary>
    public SceneObject m_objBattleTicket = null!;
    public Label m_txtGetScore = null!;
    public GauntletPoints m_Points = null!;

    /// <summary>Who fights there in place of the opponent.</summary>
    public SceneObject m_objGAUNTLET_ASYNC_READY_INFO_DESC = null!;

    AsyncPvpTarget? m_target;
    NpcPvpTarget? m_targetNpc;
    ZVM_GAME_TYPE m_gameType = NGT_PVP_STRATEGY;
    ZVMDeckIndex m_curDeckIndex;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override string GuideTempletID => "ARTICLE_PVP_ASYNC";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => IsHouse ? houseResources : resources;

    bool IsHouse => m_gameType == NGT_PVP_STRATEGY_NPC;

    public void Open(AsyncPvpTarget? target, ZVMDeckIndex lastDeckIndex, ZVM_GAME_TYPE gameType)
    {
        if (target is null)
        {
            Log.Error("ZVCUIGauntletAsyncReady target 없는데 왜 ?");
            return;
        }

        (m_target, m_gameType) = (target, gameType);
        Open(lastDeckIndex);
    }

    public void Open(NpcPvpTarget? target, ZVMDeckIndex lastDeckIndex, ZVM_GAME_TYPE gameType)
    {
        if (target is null)
        {
            Log.Error("ZVCUIGauntletAsyncReady.Open - NpcPvpTarget is null");
            return;
        }

        (m_targetNpc, m_gameType) = (target, gameType);
        Open(lastDeckIndex);
    }

    public ZVMDeckIndex GetLastDeckIndex() => m_curDeckIndex;

    public override void OnBackButton()
    {
        base.OnBackButton();
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ReserveFor(m_gameType);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
    }

    /// <summary>Also with an error code, which the common check has not shown.</summary>
    public void OnRecv(ZVMPacket_ASYNC_PVP_START_GAME_ACK reply)
    {
        var scenes = ZVCScenManager.GetScenManager();
        switch (reply.errorCode)
        {
            case ZVM_ERROR_CODE.NEC_OK:
                var match = scenes?.Get_ZVC_SCEN_GAUNTLET_MATCH();
                match?.SetReservedGameType(m_gameType);
                match?.SetReservedAsyncTarget(IsHouse ? null : m_target);
                match?.SetReservedAsyncTarget(IsHouse ? m_targetNpc : null);
                ZVC_SCEN_GAUNTLET_MATCH.SetDeckIndex(m_curDeckIndex.m_iIndex);
                scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH);
                break;
            case ZVM_ERROR_CODE.NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET:
                scenes?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReserved_ZVM_ERROR_CODE(reply.errorCode);
                OnBackButton();
                break;
            default:
                ZVCPopupOKCancel.OpenOKBox(reply.errorCode, ShowEnemy);
                break;
        }
    }

    protected override void InitUI()
    {
        m_Mine.Init();
        m_Enemy.Init();
        ZVCUtil.SetBindFunction(m_btnDeckEdit, OnTouchDeckEdit);
        ZVCUtil.SetBindFunction(m_btnBattle, OnTouchBattle);
        m_Mine.BindEdit(OnTouchDeckEdit);
    }

    void Open(ZVMDeckIndex lastDeckIndex)
    {
        m_curDeckIndex = ArenaSquads.OwnedOrFirst(lastDeckIndex);
        ShowOwn();
        ShowEnemy();
        m_objBattleTicket.SetActive(!IsHouse);
        m_Points.ShowSparring(IsHouse);
        m_objGAUNTLET_ASYNC_READY_INFO_DESC.SetActive(m_gameType is NGT_ASYNC_PVP or NGT_PVP_STRATEGY);
        UIOpened();
    }

    void ShowOwn()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        var (state, season) = (user.m_AsyncData, StrategyScore.Season);
        var (isCurrent, score) = (state.SeasonID == season?.Key, ZVCUtil.GetFinalPVPScore(state, NGT_ASYNC_PVP));
        m_Mine.m_Who.Set(user.m_UserNickName, user.m_UserLevel, user.m_FriendCode, ZVCUIGauntletMatch.OwnGuild, isOpponent: false);
        m_Mine.SetStanding(
            isCurrent ? season?.GetTier(state.LeagueTierID) : season?.GetTierByScore(score),
            score,
            isCurrent ? state.Rank : 0
        );
        m_Mine.SetSquad(user.m_ArmyData, m_curDeckIndex);
    }

    /// <summary>Called after a refusal, too, whose list may have new data about the opponent.</summary>
    void ShowEnemy()
    {
        if (IsHouse)
        {
            m_Enemy.m_Who.Set(m_targetNpc!.userNickName, m_targetNpc.userLevel, 0, null);
            m_Enemy.SetStanding(null, null, 0);
            m_Enemy.SetSquad(m_targetNpc.asyncDeck, showsBans: false);
            m_txtGetScore.Text = $"+{StrategyScore.PayOf(m_targetNpc)}";
            return;
        }

        var offered = ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.AsyncTargetList;
        var target = offered?.Find(one => one.userFriendCode == m_target!.userFriendCode) ?? m_target!;
        m_Enemy.m_Who.Set(target.userNickName, target.userLevel, target.userFriendCode, target.guildData);
        m_Enemy.SetStanding(StrategyScore.Season?.GetTier(target.tier), target.score, target.rank);
        m_Enemy.SetSquad(target.asyncDeck, showsBans: m_gameType is NGT_PVP_STRATEGY or NGT_PVP_STRATEGY_REVENGE);
        m_txtGetScore.Text = StrategyScore.WorthOf(target.score) is { } worth ? $"+{worth}" : "";
    }

    void OnTouchDeckEdit() =>
        ArenaSquads.Choose(
            ZVCUIDeckViewer.DeckViewerMode.AsyncPvPBattleStart,
            m_curDeckIndex,
            UpsideMenuShowResourceList,
            OnTouchDeckSelect,
            back: () => OnTouchDeckSelect(m_curDeckIndex)
        );

    void OnTouchDeckSelect(ZVMDeckIndex deckIndex)
    {
        m_curDeckIndex = deckIndex;
        ShowOwn();
        ZVCUIDeckViewer.Instance?.Close();
    }

    void OnTouchBattle()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        if (ZVMMain.IsValidDeck(user.m_ArmyData, m_curDeckIndex, NGT_ASYNC_PVP) is not ZVM_ERROR_CODE.NEC_OK and var reason)
        {
            // The first time there is no squad at all.
            Prompts.FailText(ZVCStringTable.GetString(reason), OnTouchDeckEdit);
        }
        else if (IsHouse)
        {
            SendBattleStartReq();
        }
        else if (!user.CheckPrice(1, ZVMMain.IMI_ASYNC_PVP_TICKET))
        {
            ZVCShopManager.OpenItemLackPopup(ZVMMain.IMI_ASYNC_PVP_TICKET, 1);
        }
        else if (user.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_PVP_CHARGE_POINT) < ZVMPvpCommonConst.Instance.ASYNC_PVP_WIN_POINT)
        {
            Prompts.AskText(ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_TICKET_USE_POPUP_TEXT, SendBattleStartReq);
        }
        else if (m_gameType == NGT_PVP_STRATEGY && !user.m_ArmyData.IsAllUnitsEquipedAllGears(m_curDeckIndex))
        {
            Prompts.WarnText(ZVCUtilString.GET_STRING_GAUNTLET_DECK_UNIT_NOT_ALL_EQUIPED_GEAR_DESC, SendBattleStartReq);
        }
        else
        {
            SendBattleStartReq();
        }
    }

    void SendBattleStartReq() =>
        ZVCPacketSender.Send_ZVMPacket_ASYNC_PVP_START_GAME_REQ(
            IsHouse ? m_targetNpc!.userFriendCode : m_target!.userFriendCode,
            m_curDeckIndex.m_iIndex,
            m_gameType
        );
}
