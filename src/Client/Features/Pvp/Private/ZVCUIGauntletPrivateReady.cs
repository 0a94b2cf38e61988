namespace Veltrane.Client;

/// <summary>Before a match between friends: both choose their squads and say when they are ready.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateReady : PrivateMatchScreen<ZVCUIGauntletPrivateReady>
{
    static readonly ZVMDeckIndex firstSquad = new(ZVM_DECK_TYPE.NDT_PVP, 0);

    ZVMDeckIndex m_curDeckIndex = firstSquad;

    public FriendlySide m_Mine = null!;
    public FriendlySide m_Enemy = null!;
    public ZVCUIComStateButton m_btnDeckEdit = null!;
    public ZVCUIComStateButton m_btnBattle = null!;
    public ZVCUIComStateButton m_btnCancelMatch = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string GuideTempletID => "ARTICLE_PVP_PRIVATE";

    public ZVMDeckIndex GetLastDeckIndex() => m_curDeckIndex;

    public override void Open() => RefreshUI();

    /// <summary>Also with each news of the other side.</summary>
    public void RefreshUI()
    {
        var (mine, theirs) = (ZVCPrivatePVPMgr.GetMyPvpGameLobbyUserState(), ZVCPrivatePVPMgr.GetTargetPvpGameLobbyUserState());
        if (mine is not null)
        {
            m_curDeckIndex = OwnedOrFirst(mine.deckIndex);
            m_Mine.SetPerson(mine.profileData, isOpponent: false);
            ShowSquad();
        }

        if (theirs is not null)
        {
            m_Enemy.SetPerson(theirs.profileData, isOpponent: true);
            m_Enemy.SetSquad(theirs);
        }

        ShowReady(mine is { isReady: true }, theirs is { isReady: true });
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    /// <summary>The server takes it as leaving.</summary>
    public override void OnBackButton() => ZVCPrivatePVPMgr.SendInviteCancel();

    protected override void InitUI()
    {
        m_Mine.Init();
        m_Enemy.Init();
        m_Mine.m_Squad.Unit.ForEach(slot => ZVCUtil.SetBindFunction(slot.m_ZVCUIComButton, OnTouchDeckEdit));
        ZVCUtil.SetBindFunction(m_btnDeckEdit, OnTouchDeckEdit);
        ZVCUtil.SetBindFunction(m_btnBattle, OnTouchBattle);
        ZVCUtil.SetBindFunction(m_btnCancelMatch, OnTouchCancelMatch);
        Object.Hide();
    }

    static ZVMDeckIndex OwnedOrFirst(ZVMDeckIndex index) =>
        ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckData(index) is null ? firstSquad : index;

    void ShowSquad()
    {
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            m_Mine.SetSquad(user.m_ArmyData, m_curDeckIndex);
        }
    }

    void ShowReady(bool isMine, bool isTheirs)
    {
        m_Mine.m_objReady.SetActive(isMine);
        m_Enemy.m_objReady.SetActive(isTheirs);
        m_btnDeckEdit.Object.SetActive(!isMine);
        m_btnBattle.Object.SetActive(!isMine);
    }

    void OnTouchDeckEdit()
    {
        if (!ZVCPrivatePVPMgr.CanEditDeck)
        {
            return;
        }

        m_curDeckIndex = OwnedOrFirst(m_curDeckIndex);
        ZVCUIDeckViewer.Instance?.Open(
            new ZVCUIDeckViewer.DeckViewerOption
            {
                MenuName = MenuName,
                eDeckviewerMode = ZVCUIDeckViewer.DeckViewerMode.PrivatePvPReady,
                dOnSideMenuButtonConfirm = OnTouchDeckSelect,
                dOnBackButton = () => OnTouchDeckSelect(m_curDeckIndex),
                dOnChangeDeckIndex = Choose,
                DeckIndex = m_curDeckIndex,
                SelectLeaderUnitOnOpen = true,
                upsideMenuShowResourceList = [],
                StageBattleStrID = "",
            }
        );
    }

    void Choose(ZVMDeckIndex deckIndex)
    {
        m_curDeckIndex = deckIndex;
        ZVCPrivatePVPMgr.Send_ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ(deckIndex);
    }

    void OnTouchDeckSelect(ZVMDeckIndex deckIndex)
    {
        if (deckIndex != m_curDeckIndex)
        {
            Choose(deckIndex);
        }

        ShowSquad();
        ZVCUIDeckViewer.Instance?.Close();
    }

    void OnTouchBattle()
    {
        if (CheckSelectDeck() is not ZVM_ERROR_CODE.NEC_OK and var reason)
        {
            ZVCPopupOKCancel.OpenOKBox(reason);
        }
        else
        {
            ZVCPrivatePVPMgr.SendDeckSelectComplete(m_curDeckIndex);
        }
    }

    ZVM_ERROR_CODE CheckSelectDeck() =>
        ZVMMain.IsValidDeck(ZVCScenManager.CurrentUserData()!.m_ArmyData, m_curDeckIndex, ZVM_GAME_TYPE.NGT_PVP_PRIVATE);

    static void OnTouchCancelMatch() =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCUtilString.GET_STRING_PRIVATE_PVP_READY_CANCEL_TITLE,
            ZVCUtilString.GET_STRING_PRIVATE_PVP_READY_CANCEL,
            ZVCPrivatePVPMgr.SendReadyCancel
        );
}
