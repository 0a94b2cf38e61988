/*
 * Shows the lobby state of both sides and turns the player's touches into messages. Subclasses
 * supply Left and Right, the Send methods and the drawing of the left squad. RefreshUI reads both
 * states anew and may run at any news. m_curDeckIndex links the steps: RefreshUI takes it from the
 * left state, Choose changes and announces it, and OnTouchBattle checks it and sends it with the
 * ready message.
 */
namespace Veltrane.Client;

/// <summary>Before a match between friends: both choose their squads and say when they are ready.</summary>
public abstract class FriendlyReadyScreen<T> : PrivateMatchScreen<T>
    where T : FriendlyReadyScreen<T>
{
    ZVMDeckIndex m_curDeckIndex = ArenaSquads.First;

    /// <summary>The player's own side; for somebody who watches, the first.</summary>
    public FriendlySide m_Mine = null!;
    public FriendlySide m_Enemy = null!;
    public ZVCUIComStateButton m_btnDeckEdit = null!;
    public ZVCUIComStateButton m_btnBattle = null!;
    public ZVCUIComStateButton m_btnCancelMatch = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string GuideTempletID => "ARTICLE_PVP_PRIVATE";

    protected abstract ZVMPvpGameLobbyUserState? Left { get; }

    protected abstract ZVMPvpGameLobbyUserState? Right { get; }

    /// <summary>
    /// False for somebody who only watches: both squad and battle buttons are hidden, and the left
    /// person is shown as an opponent, too.
    /// </summary>
    protected virtual bool IsPlaying => true;

    protected abstract bool CanEditDeck { get; }

    protected ZVMDeckIndex CurrentDeckIndex => m_curDeckIndex;

    public override void Open() => RefreshUI();

    /// <summary>Called with each news of the other side, too.</summary>
    public void RefreshUI()
    {
        // A side without a state keeps the person and squad last drawn; only its ready mark goes
        // out below, as null does not match isReady: true.
        if (Left is { } left)
        {
            m_curDeckIndex = ArenaSquads.OwnedOrFirst(left.deckIndex);
            m_Mine.SetPerson(left.profileData, isOpponent: !IsPlaying);
            ShowLeftSquad();
        }

        if (Right is { } right)
        {
            m_Enemy.SetPerson(right.profileData, isOpponent: true);
            m_Enemy.SetSquad(right);
        }

        ShowReady(Left is { isReady: true }, Right is { isReady: true });
        // Later news only redraws the screen; it is opened once.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    protected override void InitUI()
    {
        m_Mine.Init();
        m_Enemy.Init();
        m_Mine.m_Squad.BindEdit(OnTouchDeckEdit);
        ZVCUtil.SetBindFunction(m_btnDeckEdit, OnTouchDeckEdit);
        ZVCUtil.SetBindFunction(m_btnBattle, OnTouchBattle);
        ZVCUtil.SetBindFunction(m_btnCancelMatch, OnTouchCancelMatch);
    }

    protected abstract void ShowLeftSquad();

    /// <summary>Tells the others which squad has been chosen.</summary>
    protected abstract void SendChoice(ZVMDeckIndex deckIndex);

    protected abstract void SendReady(ZVMDeckIndex deckIndex);

    protected abstract void SendExit();

    void ShowReady(bool isLeft, bool isRight)
    {
        m_Mine.m_objReady.SetActive(isLeft);
        m_Enemy.m_objReady.SetActive(isRight);
        // Once the player is ready, both buttons vanish, so that the squad announced as ready is
        // not changed from here.
        m_btnDeckEdit.Object.SetActive(IsPlaying && !isLeft);
        m_btnBattle.Object.SetActive(IsPlaying && !isLeft);
    }

    void OnTouchDeckEdit()
    {
        if (!CanEditDeck)
        {
            return;
        }

        m_curDeckIndex = ArenaSquads.OwnedOrFirst(m_curDeckIndex);
        // Choose stores and sends an index as soon as the viewer reports it. The back action reads
        // m_curDeckIndex when it runs, not when the viewer opens, so going back finds the same
        // index and only redraws and closes.
        ArenaSquads.Choose(
            ZVCUIDeckViewer.DeckViewerMode.PrivatePvPReady,
            m_curDeckIndex,
            resources: [],
            OnTouchDeckSelect,
            back: () => OnTouchDeckSelect(m_curDeckIndex),
            look: Choose
        );
    }

    void Choose(ZVMDeckIndex deckIndex)
    {
        m_curDeckIndex = deckIndex;
        SendChoice(deckIndex);
    }

    void OnTouchDeckSelect(ZVMDeckIndex deckIndex)
    {
        // An index already sent through Choose is not sent a second time.
        if (deckIndex != m_curDeckIndex)
        {
            Choose(deckIndex);
        }

        ShowLeftSquad();
        ZVCUIDeckViewer.Instance?.Close();
    }

    void OnTouchBattle()
    {
        // The pattern matches any code but NEC_OK and keeps it in reason for the box; no ready
        // message is sent then.
        if (CheckSelectDeck() is not ZVM_ERROR_CODE.NEC_OK and var reason)
        {
            ZVCPopupOKCancel.OpenOKBox(reason);
        }
        else
        {
            SendReady(m_curDeckIndex);
        }
    }

    /// <summary>
    /// Judges the squad by the rules of NGT_PVP_PRIVATE. User data must be loaded by now.
    /// </summary>
    ZVM_ERROR_CODE CheckSelectDeck() =>
        ZVMMain.IsValidDeck(ZVCScenManager.CurrentUserData()!.m_ArmyData, m_curDeckIndex, ZVM_GAME_TYPE.NGT_PVP_PRIVATE);

    void OnTouchCancelMatch() =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCUtilString.GET_STRING_PRIVATE_PVP_READY_CANCEL_TITLE,
            ZVCUtilString.GET_STRING_PRIVATE_PVP_READY_CANCEL,
            SendExit
        );
}
