/*
 * Shows one operator at a time out of a list to leaf through. Open settles the list and hands the
 * carousel a unit for each entry; the carousel's callback finds the operator by uid, and SetData
 * fills the page. Profile and status are filled together, so the tabs only switch panels. The
 * button handlers read m_ZVMOperator when clicked and so follow whoever is shown.
 */
using static Veltrane.Client.ZVCUICollectionOperatorInfo.eCollectionState;

namespace Veltrane.Client;

/// <summary>An operator's page in the collection, and that of an operator of a past match.</summary>
[ScreenLayout("ab_ui_zvm_ui_collection", "ZVM_UI_COLLECTION_OPERATOR_INFO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUICollectionOperatorInfo : SingleScreen<ZVCUICollectionOperatorInfo>
{
    /// <summary>
    /// Written in Open before UIOpened, so the property below already answers for the new call.
    /// </summary>
    ZVCUIUpsideMenu.eMode m_UpsideMenuMode = ZVCUIUpsideMenu.eMode.Normal;
    ZVMOperator m_ZVMOperator = new();
    List<ZVMOperator> leafed = [];
    bool m_isGauntlet;

    public UnitCarousel m_Carousel = null!;
    public ZVCUIOperatorSummary m_Summary = null!;
    public ZVCUIComToggle m_tglProfile = null!;
    public ZVCUIComToggle m_tglStatus = null!;
    public SceneObject m_objProfile = null!;
    public SceneObject m_objStatus = null!;
    public ScrollView m_srIntroduce = null!;
    public Label m_lbIntroduce = null!;
    public Label m_lbPower = null!;
    public List<Label> m_lstStat = [];
    public OperatorCommandPanel m_Command = null!;
    public ZVCUIOperatorSkill m_SubSkill = null!;
    public Label m_lbVoiceActor = null!;
    public SceneObject m_objNotGet = null!;
    public ZVCUIComStateButton m_btnVoice = null!;
    public SceneObject m_objNoVoice = null!;
    public ZVCUIComStateButton m_btnReview = null!;
    public ZVCUIComStateButton m_btnIllust = null!;
    public ZVCUIComStateButton m_btnSkillInfo = null!;

    public enum eCollectionState
    {
        CS_NONE,
        CS_PROFILE,
        CS_STATUS,
    }

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => m_UpsideMenuMode;

    /// <summary>Recruitment opens this screen on top of its popups.</summary>
    public override bool WillCloseUnderPopupOnOpen => false;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_UNIT_INFO");

    /// <param name="openOption">The operators to leaf through.</param>
    /// <param name="isGauntlet">The operator of a match, whose experience is nobody's business.</param>
    public void Open(
        ZVMOperator? operatorData,
        ZVCUIOperatorInfo.OpenOption? openOption = null,
        eCollectionState startingState = CS_PROFILE,
        ZVCUIUpsideMenu.eMode upsideMenuMode = ZVCUIUpsideMenu.eMode.Normal,
        bool isGauntlet = false
    )
    {
        // Leaves before anything is changed, so a page that is already open keeps its operator.
        if (operatorData is null)
        {
            return;
        }

        (m_UpsideMenuMode, m_isGauntlet) = (upsideMenuMode, isGauntlet);
        // A list that lacks this operator is dropped, or the carousel would be told to start at a
        // uid that it does not have: with A and B listed and C opened, only C is leafed through.
        // The list must be in place before SetUnits, because the callback searches it.
        leafed = openOption?.m_lstOperatorData is { } listed && listed.Contains(operatorData) ? listed : [operatorData];
        Object.Show();

        // The carousel draws units; all that it needs of one is the kind and the uid.
        m_Carousel.SetUnits(
            leafed.ConvertAll(static one => new ZVMUnitData { m_UnitID = one.id, m_UnitUID = one.uid }),
            operatorData.uid,
            followsArmy: false
        );
        ChangeState(startingState);
        // Open may be called while the screen is up; then only its contents change.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public override void CloseInternal()
    {
        m_Carousel.BannerCleanUp();
        // The picture view is opened from this page and would otherwise outlive it.
        ZVCUIPopupIllustView.CheckInstanceAndClose();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        // A uid that is not in the list gives null, which SetData ignores, so the page stays as it
        // was. If uids repeat, the first match is shown.
        m_Carousel.Init(figure => SetData(leafed.Find(one => one.uid == figure.m_UnitUID)));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglProfile, _ => ChangeState(CS_PROFILE));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglStatus, _ => ChangeState(CS_STATUS));
        ZVCUtil.SetBindFunction(m_btnIllust, () => ZVCUIPopupIllustView.Instance?.Open(m_ZVMOperator));
        ZVCUtil.SetBindFunction(m_btnReview, () => ZVCUIUnitReview.Instance?.OpenUI(m_ZVMOperator.id));
        ZVCUtil.SetBindFunction(m_btnVoice, () => ZVCUIPopupVoice.Instance?.Open(m_ZVMOperator.id, 0, false));
        ZVCUtil.SetBindFunction(m_btnSkillInfo, () => ZVCUIOperatorPopUpSkill.Instance?.OpenForCollection(m_ZVMOperator.id));
        // Checked once at set-up, as it depends on the review system and not on the operator.
        m_btnReview.Object.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.UNIT_REVIEW_SYSTEM));
    }

    /// <summary>
    /// Sets the toggles too, so a state that comes from Open rather than a click lights the right
    /// tab. CS_NONE hides both panels.
    /// </summary>
    void ChangeState(eCollectionState newStat)
    {
        m_tglProfile.Select(newStat == CS_PROFILE, bForce: true, bImmediate: true);
        m_tglStatus.Select(newStat == CS_STATUS, bForce: true, bImmediate: true);
        m_objProfile.SetActive(newStat == CS_PROFILE);
        m_objStatus.SetActive(newStat == CS_STATUS);
    }

    void SetData(ZVMOperator? one)
    {
        if (one is null)
        {
            return;
        }

        m_ZVMOperator = one;
        var kind = ZVMUnitTempletBase.Find(one.id);
        var hasVoice = ZVCUIVoiceManager.UnitHasVoice(kind);
        m_Summary.SetData(one);
        m_Summary.ShowLevelExpGauge(!m_isGauntlet);
        // Back to the top of the text, or the next operator's introduction would start where the
        // last one was left.
        m_srIntroduce.NormalizedPosition = new(0, 1);
        m_lbIntroduce.Text = ZVCCollectionManager.GetUnitTemplet(one.id)?.GetUnitIntro() ?? "";
        m_lbPower.Text = $"{one.CalculateProfilePower():N0}";
        OperatorStats.Write(m_lstStat, one);
        // Without a main skill the command is shown at level 1.
        m_Command.SetData(one.id, one.mainSkill?.level ?? 1);
        // A missing sub skill and one with id 0 are both hidden.
        m_SubSkill.Object.SetActive(one.subSkill is { id: not 0 });
        m_SubSkill.SetData(one.subSkill);
        m_lbVoiceActor.Text = ZVCCollectionManager.GetVoiceActorName(one.id);
        m_btnVoice.Object.SetActive(hasVoice);
        m_objNoVoice.SetActive(!hasVoice);
        // Without user data the comparison is with null, and the mark stays hidden.
        m_objNotGet.SetActive(ZVCScenManager.CurrentUserData()?.m_ArmyData.IsFirstGetUnit(one.id) == true);
    }
}
