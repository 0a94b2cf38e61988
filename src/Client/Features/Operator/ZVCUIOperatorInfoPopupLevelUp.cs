using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The panel of an operator's file in which materials and credits become levels.</summary>
public sealed class ZVCUIOperatorInfoPopupLevelUp : Component
{
    readonly List<MiscItemData> m_lstMaterials = [];

    /// <summary>A copy: the army's record is the new one by the time that a level-up is celebrated.</summary>
    ZVMOperator m_OperatorData = new();
    OnStart? dOnStart;

    public List<NegotiationMaterialRow> m_lstMaterialRow = [];
    public Label m_lbLevel = null!;
    public Label m_lbNextLevel = null!;
    public Label m_lbExp = null!;
    public Label m_lbEarnExp = null!;
    public Image m_imgGauge = null!;
    public Image m_imgPreviewGauge = null!;
    public List<StatComparison> m_lstStat = [];
    public Label m_lbCredit = null!;
    public ZVCUIComStateButton m_btnStart = null!;
    public GrowthBanner m_Banner = null!;

    public delegate void OnStart(List<MiscItemData> materials);

    int Gain => ZVCOperatorUtil.CalcNegotiationTotalExp(m_lstMaterials);

    int Credit => ZVCOperatorUtil.CalcNegotiationCostCredit(m_lstMaterials);

    int Chosen => m_lstMaterials.Sum(static material => material.count);

    int ExpToCap =>
        ZVCOperatorUtil.CalculateNeedExpForUnitMaxLevel(
            m_OperatorData,
            ZVMUnitTempletBase.Find(m_OperatorData.id)?.m_ZVM_UNIT_GRADE ?? default
        );

    public void Init(OnStart onStart)
    {
        dOnStart = onStart;
        ZVCUtil.SetBindFunction(m_btnStart, OnConfirm);
        foreach (var (row, offered) in m_lstMaterialRow.Zip(ZVMCommonConst.OperatorConstTemplet.list))
        {
            if (offered is null)
            {
                Log.Error("오퍼레이터 연봉 협상의 소모 재화가 부족합니다.");
                return;
            }

            var material = new MiscItemData { itemId = offered.itemId };
            m_lstMaterials.Add(material);
            row.Init(offered.itemId, offered.exp, (change, isRepeat) => OnChangeCount(material, change, isRepeat));
        }
    }

    /// <summary>The choice begins anew.</summary>
    public void SetData(ZVMOperator operatorData, bool celebrates)
    {
        if (
            celebrates
            && operatorData.uid == m_OperatorData.uid
            && (operatorData.level, operatorData.exp) != (m_OperatorData.level, m_OperatorData.exp)
        )
        {
            OnPlayFX(m_OperatorData, operatorData);
        }

        m_OperatorData = operatorData.DeepCopy();
        m_lstMaterials.ForEach(static material => material.count = 0);
        RefreshUI();
    }

    public void RefreshUI()
    {
        foreach (var (row, material) in m_lstMaterialRow.Zip(m_lstMaterials))
        {
            row.SetData(material);
        }

        var after = m_OperatorData.DeepCopy();
        ZVCOperatorUtil.CalculateFutureOperatorExpAndLevel(m_OperatorData, Gain, out after.level, out after.exp);
        UpdateExpUI(m_OperatorData, after);
        OperatorStats.Compare(m_lstStat, m_OperatorData, after);
        Bill.ShowPrice(m_lbCredit, Credit);
        m_btnStart.SetLock(Chosen == 0);
    }

    static float ProgressOf(ZVMOperator one) =>
        ZVCOperatorUtil.IsMaximumLevel(one.level) ? 1 : (float)one.exp / Math.Max(ZVCOperatorUtil.GetRequiredExp(one), 1);

    void UpdateExpUI(ZVMOperator now, ZVMOperator after)
    {
        var (isGrown, rises, earned) = (ZVCOperatorUtil.IsMaximumLevel(now.level), after.level > now.level, Math.Min(Gain, ExpToCap));
        m_lbLevel.Text = $"{now.level}";
        (m_lbNextLevel.Text, m_lbNextLevel.Color) = ($"{after.level}", rises ? Palette.Good : Palette.Muted);
        m_lbExp.Text = ZVCOperatorUtil.IsMaximumLevel(after.level)
            ? GetString("SI_CARD_MAX")
            : $"{after.exp:N0} / {ZVCOperatorUtil.GetRequiredExp(after):N0}";
        m_lbEarnExp.Text = isGrown ? "" : GetString("SI_DP_EXP_PLUS_ONE_PARAM", $"{earned:N0}");
        m_lbEarnExp.Color = ZVCOperatorUtil.IsMaximumLevel(after.level) ? Palette.Harm : Palette.Gold;
        m_imgGauge.FillAmount = rises ? 0 : ProgressOf(now);
        m_imgPreviewGauge.FillAmount = ProgressOf(after);
    }

    /// <summary>Only a plus can be refused, and only its first refusal is worth a word. False ends a hold.</summary>
    bool OnChangeCount(MiscItemData material, int change, bool isRepeat)
    {
        var refusal =
            change < 0 ? null
            : Gain >= ExpToCap ? "SI_DP_MAX_LEVEL_LOYALTY"
            : Chosen >= ZVMCommonConst.Negotiation.MaxMaterialUsageLimit
                ? nameof(ZVM_ERROR_CODE.NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT)
            : material.count >= Holdings.Count(material.itemId) ? "SI_DP_NOT_ENOUGH_NEGOTIATE_MATERIALS"
            : null;
        if (refusal is null)
        {
            material.count = Math.Max(material.count + change, 0);
            RefreshUI();
        }
        else if (!isRepeat)
        {
            ZVCPopupMessageManager.AddPopupMessage(GetString(refusal));
        }

        return refusal is null && material.count > 0;
    }

    void OnConfirm()
    {
        if (Chosen == 0)
        {
            Prompts.Say("SI_DP_NOT_ENOUGH_NEGOTIATE_MATERIALS");
        }
        else if (!Bill.CanPay((ZVMMain.IMI_CREDIT, Credit)))
        {
            Bill.OfferMissing((ZVMMain.IMI_CREDIT, Credit));
        }
        else
        {
            dOnStart?.Invoke(m_lstMaterials);
        }
    }

    void OnPlayFX(ZVMOperator before, ZVMOperator after)
    {
        var isLevelUp = after.level > before.level;
        foreach (var (row, material) in m_lstMaterialRow.Zip(m_lstMaterials))
        {
            row.ShowEffect(material.count > 0);
        }

        ZVCSoundManager.PlaySound("FX_UI_UNIT_GET_MAIN_SSR", 1, 0, 0);
        if (isLevelUp)
        {
            ZVCSoundManager.PlaySound("FX_UI_ACCOUNT_LEVEL_UP", 1, 0, 0);
        }

        m_Banner.Play(
            GetString(isLevelUp ? "SI_OPERATOR_LEVELLED" : "SI_OPERATOR_LEARNED"),
            isLevelUp,
            isLevelUp ? ("SI_PF_GROWTH_LEVEL", before.level, after.level) : ("SI_PF_GROWTH_EXP", before.exp, after.exp),
            ("SI_PF_GROWTH_POWER", before.CalculateOperatorOperationPower(), after.CalculateOperatorOperationPower())
        );
    }
}
