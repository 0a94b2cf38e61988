namespace Veltrane.Client;

/// <summary>An operator's file: the illustration, and beside it either stats and skills or the panel in which levels are bought.</summary>
[ScreenLayout("ab_ui_zvm_ui_operator_info", "ZVM_UI_OPERATOR_INFO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIOperatorInfo : SingleScreen<ZVCUIOperatorInfo>
{
    TAB_STATE m_State;
    ZVMOperator m_OperatorData = new();
    List<long> leafed = [];

    public UnitCarousel m_Carousel = null!;
    public ZVCUIOperatorSummary m_Summary = null!;
    public SceneObject m_objInfo = null!;
    public SceneObject m_ZVM_UI_OPERATOR_INFO_CONTROL = null!;
    public ZVCUIOperatorInfoPopupLevelUp m_ZVM_UI_OPERATOR_INFO_POPUP_LEVELUP = null!;
    public Label m_lbPower = null!;
    public List<Label> m_lstStat = [];
    public OperatorCommandPanel m_Command = null!;
    public ZVCUIOperatorSkill m_PassiveSkill = null!;
    public Label m_lbVoiceActor = null!;
    public ZVCUIComToggle m_tglLock = null!;
    public ZVCUIComStateButton m_btnSkillUp = null!;
    public ZVCUIComStateButton m_btnLevelUp = null!;
    public List<ZVCUIComStateButton> m_lstSkillInfo = [];
    public ZVCUIComStateButton m_btnVoice = null!;
    public ZVCUIComStateButton m_btnReview = null!;
    public ZVCUIComStateButton m_btnIllust = null!;

    public enum TAB_STATE
    {
        NONE,
        INFO,
        LEVEL_UP,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_PF_OPERATOR_INFO_MENU_NAME");

    public override string GuideTempletID => "ARTICLE_OPERATOR_INFO";

    public void Open(ZVMOperator operatorData, OpenOption? openOption = null)
    {
        leafed = openOption?.m_lstOperatorUID is { } uids && uids.Contains(operatorData.uid) ? [.. uids] : [operatorData.uid];
        ChangeOperator(operatorData);
        UpdateState(TAB_STATE.INFO);
        UIOpened();
        InitBanner();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.OperatorEnhance);
    }

    public void ChangeOperator(ZVMOperator operatorData) => UpdateUnitInfo(operatorData, celebrates: false);

    public override void OnOperatorUpdate(ZVMUserData.eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData)
    {
        if (eEventType == ZVMUserData.eChangeNotifyType.Remove && leafed.Remove(uid))
        {
            InitBanner();
        }
        else if (operatorData is not null && uid == m_OperatorData.uid)
        {
            UpdateUnitInfo(operatorData, celebrates: m_State == TAB_STATE.LEVEL_UP);
        }
    }

    public override void RefreshPrices() => m_ZVM_UI_OPERATOR_INFO_POPUP_LEVELUP.RefreshUI();

    public override void OnBackButton()
    {
        if (m_State == TAB_STATE.LEVEL_UP)
        {
            UpdateState(TAB_STATE.INFO);
        }
        else
        {
            base.OnBackButton();
        }
    }

    public override void CloseInternal()
    {
        m_Carousel.BannerCleanUp();
        m_State = TAB_STATE.NONE;
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_Carousel.Init(SelectCharacter);
        m_ZVM_UI_OPERATOR_INFO_POPUP_LEVELUP.Init(materials =>
            ZVCPacketSender.Send_ZVMPacket_OPERATOR_LEVELUP_REQ(m_OperatorData.uid, materials)
        );
        m_lstSkillInfo.ForEach(button => ZVCUtil.SetBindFunction(button, () => ZVCUIOperatorPopUpSkill.Instance?.Open(m_OperatorData)));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglLock, OnClickLock);
        ZVCUtil.SetBindFunction(m_btnLevelUp, () => UpdateState(TAB_STATE.LEVEL_UP));
        ZVCUtil.SetBindFunction(m_btnSkillUp, () => ZVCUIOperatorInfoPopupSkill.Instance?.Open(m_OperatorData));
        ZVCUtil.SetBindFunction(m_btnVoice, () => ZVCUIPopupVoice.Instance?.Open(m_OperatorData.id, 0, false));
        ZVCUtil.SetBindFunction(m_btnReview, () => ZVCUIUnitReview.Instance?.OpenUI(m_OperatorData.id));
        ZVCUtil.SetBindFunction(m_btnIllust, () => ZVCUIPopupIllustView.Instance?.Open(m_OperatorData));
        m_btnReview.Object.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.UNIT_REVIEW_SYSTEM));
    }

    /// <summary>The carousel draws units; all that it needs of one is the kind and the uid.</summary>
    void InitBanner()
    {
        var owned = leafed.Select(ZVCOperatorUtil.GetOperatorData).OfType<ZVMOperator>();
        m_Carousel.SetUnits(
            [.. owned.Select(static one => new ZVMUnitData { m_UnitID = one.id, m_UnitUID = one.uid })],
            m_OperatorData.uid
        );
    }

    void SelectCharacter(ZVMUnitData figure)
    {
        if (figure.m_UnitUID != m_OperatorData.uid && ZVCOperatorUtil.GetOperatorData(figure.m_UnitUID) is { } one)
        {
            ChangeOperator(one);
        }
    }

    void UpdateState(TAB_STATE state)
    {
        m_State = state;
        m_objInfo.SetActive(state == TAB_STATE.INFO);
        m_ZVM_UI_OPERATOR_INFO_CONTROL.SetActive(state == TAB_STATE.INFO);
        m_ZVM_UI_OPERATOR_INFO_POPUP_LEVELUP.Object.SetActive(state == TAB_STATE.LEVEL_UP);
        m_ZVM_UI_OPERATOR_INFO_POPUP_LEVELUP.SetData(m_OperatorData, celebrates: false);
    }

    void UpdateUnitInfo(ZVMOperator one, bool celebrates)
    {
        m_OperatorData = one;
        var kind = ZVMUnitTempletBase.Find(one.id);
        var hasVoice = ZVCUIVoiceManager.UnitHasVoice(kind);
        m_Summary.SetData(one);
        m_ZVM_UI_OPERATOR_INFO_POPUP_LEVELUP.SetData(one, celebrates);
        m_lbPower.Text = $"{one.CalculateOperatorOperationPower():N0}";
        OperatorStats.Write(m_lstStat, one);
        m_Command.SetData(one.id, one.mainSkill?.level ?? 1);
        m_PassiveSkill.SetData(one.subSkill);
        m_tglLock.Select(one.bLock, bForce: true, bImmediate: true);
        m_lbVoiceActor.Text = ZVCVoiceActorNameTemplet.FindActorName(kind);
        m_btnVoice.SetLock(!hasVoice);
    }

    /// <summary>The toggle follows the record, so that a refused request leaves it right.</summary>
    void OnClickLock(bool value)
    {
        m_tglLock.Select(m_OperatorData.bLock, bForce: true, bImmediate: true);
        ZVCPacketSender.Send_ZVMPacket_OPERATOR_LOCK_REQ(m_OperatorData.uid, value);
    }
}
