namespace Veltrane.Client;

/// <summary>Lies over a paused battle. The field below can still be dragged, to look around.</summary>
public sealed class ZVCGameHudPause : Component
{
    Action? m_dOnClickContinue;

    public ZVCUIComStateButton m_csbtnOption = null!;
    public Label m_lbOption = null!;
    public ZVCUIComStateButton m_csbtnContinue = null!;

    public bool IsOpen() => Object.ActiveSelf;

    public void Open(Action? dOnClickContinue)
    {
        SetOnClickContinue(dOnClickContinue);
        Object.Show();
        m_lbOption.Text = ZVCStringTable.GetString(ZVCReplayMgr.IsPlayingReplay() ? "SI_HUD_LEAVE" : "SI_HUD_GIVE_UP");
        m_csbtnOption.Object.SetActive(BattleStage.Game?.GetGameData() is { } game && CanGiveUp(game));
    }

    public void Close() => Object.Hide();

    public void SetOnClickContinue(Action? dOnClickContinue) => m_dOnClickContinue = dOnClickContinue;

    public void OnClickContinue() => m_dOnClickContinue?.Invoke();

    protected override void OnCreated()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnOption, OnClickOption);
        ZVCUtil.SetButtonClickDelegate(m_csbtnContinue, OnClickContinue);
    }

    static bool CanGiveUp(ZVMGameData game) =>
        game.m_ZVM_GAME_TYPE != ZVM_GAME_TYPE.NGT_TUTORIAL || ZVCTutorialManager.CanGiveupDungeon(game.m_DungeonID);

    // TODO(ZVCUIGameOption): this button opens the options (REPLAY in a replay, else DUNGEON), and giving up moves there
    static void OnClickOption()
    {
        if (BattleStage.Game is { } game && game.GetGameData()?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE)
        {
            game.GetGameHud().PracticeGoBack();
            return;
        }

        if (ZVCReplayMgr.IsPlayingReplay())
        {
            ZVCPopupOKCancel.OpenOKCancelBox(
                ZVCUtilString.GET_STRING_REPLAY_OPTION_LEAVE_TITLE,
                ZVCUtilString.GET_STRING_REPLAY_OPTION_LEAVE_DESC,
                static () => ZVCReplayMgr.GetZVCReplaMgr()?.LeavePlaying()
            );
            return;
        }

        if (ZVCRepeatOperaion.Current?.CheckRepeatOperationRealStop() == true)
        {
            return;
        }

        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCStringTable.GetString("SI_HUD_GIVE_UP"),
            ZVCUtilString.GET_STRING_OPTION_MISSION_GIVE_UP_WARNING,
            ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ
        );
    }
}
