using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>All about a stage before it is entered: who waits there, what it asks, what it pays and what it costs.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_POPUP_DUNGEON", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupDungeonInfo : Popup<ZVCPopupDungeonInfo>
{
    const string DEFAULT_CHAR_STR = "AB_UNIT_ILLUST_NPC_DESK";

    ZVMStageTemplet m_StageTemplet = null!;
    Action<ZVMStageTemplet>? dOnOKButton;

    public Label m_lbEpisodeTitle = null!;
    public Label m_lbDungeonName = null!;
    public Label m_lbDungeonDesc = null!;
    public Image m_imgPlace = null!;
    public SceneObject m_objPortrait = null!;
    public Image m_imgFace = null!;
    public SceneObject m_ZVM_UI_OPERATION_POPUP_TRAINING_ICON = null!;
    public ZVCUIComToggle m_Tgl_CUT_SCEN_CHECK = null!;
    public SceneObject m_ZVM_UI_OPERATION_POPUP_CHARACTER = null!;
    public IllustrationFrame m_ZVCUINPCSpineIllust = null!;
    public ZVCUIComDungeonMission m_ZVCUIComDungeonMission = null!;
    public ZVCUIComDungeonRewardList m_ZVCUIComDungeonRewardList = null!;
    public BattleConditionList m_BattleConditions = null!;
    public ZVCUIComEnemyList m_ZVCUIComEnemyList = null!;
    public SceneObject m_ZVM_UI_OPERATION_POPUP_EnterLimit = null!;
    public Label m_EnterLimit_TEXT = null!;
    public SceneObject m_BonusType = null!;
    public Image m_BonusType_Icon = null!;
    public SceneObject m_ZVM_UI_OPERATION_POPUP_ZERODUZE = null!;
    public Image m_ZVM_UI_OPERATION_POPUP_ZERODUZE_ICON = null!;
    public Label m_ZVM_UI_OPERATION_POPUP_ZERODUZE_TEXT = null!;
    public SceneObject m_objPhase = null!;
    public Label m_lbPhase = null!;
    public Label m_ZVM_UI_OPERATION_POPUP_BOTTOM_OK_TEXT = null!;
    public PointerTriggers m_eventTriggerBG = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnNext = null!;

    public override string MenuName => "DungeonPopup";

    public static void PreloadInstance() => OpenNewInstanceAsync();

    /// <param name="onOkButton">Runs after the popup has closed.</param>
    /// <param name="isPlaying">The stage is the warfare that is under way.</param>
    public void Open(ZVMStageTemplet? stage, Action<ZVMStageTemplet>? onOkButton, bool isPlaying = false)
    {
        if (stage is null || Operations.User is null)
        {
            return;
        }

        (m_StageTemplet, dOnOKButton) = (stage, onOkButton);
        UIOpened();
        SetHeader(stage);
        SetBattle(stage);
        m_BattleConditions.Show(stage);
        SetEntry(stage);
        m_ZVCUIComDungeonRewardList.CreateRewardSlotDataList(stage);
        m_ZVM_UI_OPERATION_POPUP_BOTTOM_OK_TEXT.Text = GetString(
            isPlaying ? "SI_DP_OPERATION_POPUP_BUTTON_PLAYING" : "SI_DP_OPERATION_POPUP_BUTTON"
        );
        if (stage.m_StageBattleStrID == "ZVM_WARFARE_EP1_1_1")
        {
            ZVCPublisherModule.Notice.OpenPromotionalBanner(ZVCPublisherModule.ZVCPMNotice.eOptionalBannerPlaces.EP1Start, null);
        }
    }

    /// <summary>After a refusal too: the box then goes back to what the player's record has.</summary>
    public void OnRecv(ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_ACK _) => ShowCutsceneOption();

    public override void CloseInternal()
    {
        m_ZVCUINPCSpineIllust.Clear();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_ZVCUIComDungeonRewardList.InitUI();
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBG, Close);
        Bind(m_btnCancel, Close);
        Bind(m_btnNext, OnOK, HotkeyEventType.Confirm);
        ZVCUtil.SetToggleValueChangedDelegate(m_Tgl_CUT_SCEN_CHECK, ZVCPacketSender.Send_ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ);
    }

    void SetHeader(ZVMStageTemplet stage)
    {
        m_lbEpisodeTitle.Text = $"{stage.EpisodeTemplet.GetEpisodeTitle()} · {stage.EpisodeTemplet.GetEpisodeName()}";
        m_lbDungeonName.Text = stage.NumberAndName;
        m_lbDungeonName.Color = stage.IsPractice ? Palette.Info : Palette.Text;
        m_lbDungeonDesc.Text = stage.GetStageDesc();
        m_imgPlace.Sprite = stage.Still;
        m_ZVM_UI_OPERATION_POPUP_TRAINING_ICON.SetActive(stage.IsPractice);
        m_objPhase.SetActive(stage.PhaseTemplet is not null);
        m_lbPhase.Text = GetString("SI_DP_STAGE_PHASE_COUNT", stage.PhaseTemplet?.GetPhaseCount() ?? 0);
    }

    /// <summary>A stage that is told or taught shows who does that, in place of missions and enemies.</summary>
    void SetBattle(ZVMStageTemplet stage)
    {
        var isDungeon = stage.DungeonTempletBase is not null;
        var isTold = isDungeon && !stage.IsDaily && (stage.IsCutscene || stage.IsTutorial);
        var isFought = !isTold && !(isDungeon && !stage.IsDaily && stage.IsPractice);
        m_ZVCUIComDungeonMission.Object.SetActive(isFought && !(isDungeon && stage.IsDaily));
        m_ZVCUIComDungeonMission.SetData(stage.Missions);
        m_ZVCUIComEnemyList.SetData(isFought ? stage : null);
        m_ZVM_UI_OPERATION_POPUP_CHARACTER.SetActive(isTold);
        m_ZVCUINPCSpineIllust.Show(
            !isTold ? ""
            : stage.m_StageCharStr.Length > 0 ? stage.m_StageCharStr
            : DEFAULT_CHAR_STR
        );
        m_imgFace.Sprite = isTold ? null : stage.FaceCard;
        m_objPortrait.SetActive(m_imgFace.Sprite is not null);
        m_Tgl_CUT_SCEN_CHECK.Object.SetActive(stage.HasCutscene && (!isTold || stage.IsTutorial));
        ShowCutsceneOption();
    }

    public override void RefreshPrices() => SetEntry(m_StageTemplet);

    public override void OnPeriodChange()
    {
        base.OnPeriodChange();
        m_ZVCUIComDungeonRewardList.CreateRewardSlotDataList(m_StageTemplet);
    }

    void SetEntry(ZVMStageTemplet stage)
    {
        stage.ShowEnterLimit(m_ZVM_UI_OPERATION_POPUP_EnterLimit, m_EnterLimit_TEXT);
        stage.ShowBonus(m_BonusType, m_BonusType_Icon);
        m_ZVM_UI_OPERATION_POPUP_ZERODUZE.SetActive(stage is { m_StageReqItemID: not 0, m_StageReqItemCount: > 0 });
        if (m_ZVM_UI_OPERATION_POPUP_ZERODUZE.ActiveSelf)
        {
            var canPay = Operations.User!.CheckPrice(stage.EntryCost(), stage.m_StageReqItemID);
            m_ZVM_UI_OPERATION_POPUP_ZERODUZE_TEXT.Text = $"{stage.EntryCost()}";
            m_ZVM_UI_OPERATION_POPUP_ZERODUZE_TEXT.Color = canPay ? Palette.Text : Palette.Harm;
            m_ZVM_UI_OPERATION_POPUP_ZERODUZE_ICON.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(stage.m_StageReqItemID);
        }
    }

    void ShowCutsceneOption() => m_Tgl_CUT_SCEN_CHECK.Select(Operations.User?.m_UserOption.m_bPlayCutscene == true, bForce: true);

    void OnOK() => CloseThen(() => dOnOKButton?.Invoke(m_StageTemplet));
}
