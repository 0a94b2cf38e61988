namespace Veltrane.Client;

/// <summary>Trains an operator's skills by using up another operator.</summary>
[ScreenLayout("ab_ui_zvm_ui_operator_info", "ZVM_UI_OPERATOR_INFO_POPUP_SKILL", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIOperatorInfoPopupSkill : SingleScreen<ZVCUIOperatorInfoPopupSkill>
{
    /// <summary>Seconds that the cards flash before the result comes.</summary>
    const float ResultDelay = 1;

    static readonly int[] Resources = [ZVMMain.IMI_CREDIT, ZVMMain.IMI_INFORMATION, ZVMMain.IMI_QUARTZ];

    ZVMOperator m_BaseOperator = new();

    /// <summary>None while no material is chosen.</summary>
    OperatorTraining? training;

    public ZVCUIOperatorSelectListSlot m_BaseSlot = null!;
    public ZVCUIOperatorSelectListSlot m_MaterialSlot = null!;
    public SceneObject m_objNoMaterial = null!;
    public TrainingChance m_Main = null!;
    public TrainingChance m_Sub = null!;
    public ZVCUIComToggle m_tglImplant = null!;
    public ZVCUIComStateButton m_btnMerge = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public Image m_imgCost = null!;
    public Label m_lbCost = null!;

    /// <summary>The flash over the cards; it also keeps the player's hands off until the result has come.</summary>
    public SceneObject m_objMergeFX = null!;

    public enum SLOT_ANI_TYPE
    {
        NONE,
        ENHANCE_LOOP,
        ENHANCE_OUT,
        SKILL_ON,
        SKILL_ON_OUT,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_PF_OPERATOR_SKILL_TRANSPORT");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => Resources;

    public override string GuideTempletID => "ARTICLE_OPERATOR_COMPOSE";

    public void Open(ZVMOperator? baseOperator)
    {
        if (baseOperator is not null)
        {
            Begin(baseOperator);
            m_objMergeFX.Hide();
            UIOpened();
        }
    }

    public void OnRecv(List<TrainingResult> results)
    {
        Begin(ZVCOperatorUtil.GetOperatorData(m_BaseOperator.uid) ?? m_BaseOperator);
        m_objMergeFX.Show();
        ZVCSoundManager.PlaySound("FX_UI_UNIT_ENCHANT_START", 1, 0, 0);
        CallLater(
            () =>
            {
                m_objMergeFX.Hide();
                ZVCOperatorInfoPopupSkillResult.Instance?.Open(m_BaseOperator.uid, results);
            },
            ResultDelay
        );
    }

    public override void RefreshPrices() => UpdateCostItem();

    /// <summary>Nobody leaves before he has been told how it went.</summary>
    public override void OnBackButton()
    {
        if (!m_objMergeFX.ActiveSelf)
        {
            base.OnBackButton();
        }
    }

    public override bool OnHomeButton() => !m_objMergeFX.ActiveSelf;

    public override void CloseInternal()
    {
        CancelCalls();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        InitList();
        ZVCUtil.SetBindFunction(m_btnCancel, () => Choose(null));
        ZVCUtil.SetBindFunction(m_btnMerge, OnClickUnitTransfer);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglImplant, OnClickPassiveSkillTransfer);
    }

    static bool IsAtMaximum(ZVMOperatorSkill? skill) => skill is not null && ZVCOperatorUtil.IsMaximumSkillLevel(skill.id, skill.level);

    void Begin(ZVMOperator host)
    {
        m_BaseOperator = host;
        var deck = ZVCScenManager.CurrentUserData()?.m_ArmyData.GetOperatorDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, host.uid);
        m_BaseSlot.SetData(host, deck ?? ZVMDeckIndex.None, false, null);
        m_Pupil.SetCharacterIllust(host);
        UpdateMatUnitList();
        Choose(null);
        UpdateCostItem();
    }

    void Choose(ZVMOperator? material)
    {
        training = material is null ? null : new(m_BaseOperator, material);
        m_objNoMaterial.SetActive(material is null);
        m_btnCancel.Object.SetActive(material is not null);
        // Hidden first, so that the card slides in for each choice.
        m_MaterialSlot.Object.Parent?.Hide();
        m_MaterialSlot.Object.Parent?.SetActive(material is not null);
        m_MaterialSlot.SetData(material, ZVMDeckIndex.None, false, null);
        m_btnMerge.SetLock(material is null);
        m_tglImplant.Select(m_tglImplant.m_bSelect && training is { CanTransfer: true }, bForce: true);
        m_LoopScroll.Refresh();
        UpdateSkillUI();
    }

    void UpdateSkillUI()
    {
        var (main, sub) = (m_BaseOperator.mainSkill, m_BaseOperator.subSkill);
        if (training is { RaisesMain: true })
        {
            m_Main.ShowChance(main, ZVCOperatorUtil.GetEnhanceSuccessfulRate(training.Material));
        }
        else
        {
            m_Main.ShowReject(
                main,
                WhyNot(
                    main,
                    "SI_PF_OPERATOR_POPUP_SKILL_ENHACE_REJECT_DESC_MAIN_SKILL_MAX_LEVEL",
                    "SI_PF_OPERATOR_POPUP_SKILL_ENHACE_REJECT_DESC_MAIN_SKILL_NOT_MATCH"
                )
            );
        }

        if (training is { RaisesSub: true })
        {
            m_Sub.ShowChance(sub, ZVCOperatorUtil.GetEnhanceSuccessfulRate(training.Material));
        }
        else if (training is not null && m_tglImplant.m_bSelect)
        {
            m_Sub.ShowChance(sub, ZVCOperatorUtil.GetTransferSuccessfulRate(training.Material), training.Material.subSkill);
        }
        else
        {
            m_Sub.ShowReject(
                sub,
                WhyNot(
                    sub,
                    "SI_PF_OPERATOR_POPUP_SKILL_ENHACE_REJECT_DESC_SUB_SKILL_MAX_LEVEL",
                    "SI_PF_OPERATOR_POPUP_SKILL_ENHACE_REJECT_DESC_SUB_SKILL_NOT_MATCH"
                )
            );
        }
    }

    string WhyNot(ZVMOperatorSkill? skill, string maxKey, string mismatchKey) =>
        training is null ? "SI_OPERATOR_CHANCE_UNKNOWN"
        : IsAtMaximum(skill) ? maxKey
        : mismatchKey;

    void UpdateCostItem()
    {
        if (OperatorTraining.PriceFor(m_BaseOperator.id) is { } price)
        {
            m_imgCost.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(price.itemId);
            Bill.ShowPrice(m_lbCost, price.itemCount, price.itemId);
        }
    }

    void OnClickPassiveSkillTransfer(bool isOn)
    {
        if (isOn && training is not { CanTransfer: true })
        {
            m_tglImplant.Select(false, bForce: true);
            Prompts.Say("SI_PF_OPERATOR_PASSIVE_SKILL_TRANSFER_BLOCK");
        }

        UpdateSkillUI();
    }

    void OnClickUnitTransfer()
    {
        if (training is not var (host, material) || OperatorTraining.PriceFor(host.id) is not { } price)
        {
            return;
        }

        var transfers = m_tglImplant.m_bSelect;
        if (!Bill.CanPay((price.itemId, price.itemCount)))
        {
            Bill.OfferMissing((price.itemId, price.itemCount));
        }
        else if (ZVCOperatorUtil.IsLock(material.uid))
        {
            Prompts.Tell("SI_PF_OPERATOR_IMPLANT_BLOCK_LOCK_UNIT");
        }
        else if (!training.RaisesMain && !training.RaisesSub && !transfers)
        {
            Prompts.Tell(training.CanTransfer ? "SI_PF_OPERATOR_IMPLANT_TRY_NOTHING" : "SI_PF_OPERATOR_IMPLANT_BLOCK_NOT_POSSIBLE");
        }
        else
        {
            ZVCUIOperatorPopupConfirm.Instance?.Open(
                material.uid,
                host.id,
                () => ZVCPacketSender.Send_ZVMPacket_OPERATOR_ENHANCE_REQ(host.uid, material.uid, transfers)
            );
        }
    }
}
