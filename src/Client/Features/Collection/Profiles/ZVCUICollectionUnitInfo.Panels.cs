/*
 * Wires the buttons and fills the profile of the unit in m_ZVMUnitData. InitUI runs InitButtons;
 * ChangeUnit puts a new copy into the field and then calls ShowProfile. The handlers read the
 * field when clicked, so they need no new binding for the next unit. Server replies enter through
 * the public methods and are passed on to the tags. A nullable widget may be absent from a layout,
 * and calls on it are then skipped.
 */
using static Veltrane.Client.ZVCUICollectionUnitInfo.eCollectionState;

namespace Veltrane.Client;

// What stands on the panels. The layout for matches has equipment in place of the profile, skins and tags.
public sealed partial class ZVCUICollectionUnitInfo
{
    public Label? m_lbIntroduce;
    public ScrollView? m_srUnitIntroduce;
    public SmallFigure? m_SmallFigure;
    public ZVCUIUnitInfoSkillPanel m_SkillPanel = null!;
    public ProfileStats m_Stats = null!;
    public ZVCUIUnitInfoSkinPanel? m_SkinPanel;
    public UnitTags? m_Tags;
    public WornEquipment? m_Equipment;
    public ZVCUIComStateButton? m_btnVoice;
    public SceneObject? m_objNoVoice;
    public ZVCUIComStateButton? m_btnLifetime;
    public ZVCUIComStateButton? m_btnMissions;
    public SceneObject? m_objMissionDot;
    public ZVCUIComStateButton? m_btnReview;
    public ZVCUIComStateButton? m_btnPractice;
    public ZVCUIComStateButton? m_btnDetail;
    public ZVCUIComStateButton? m_btnAllTags;
    public ZVCUIComStateButton m_btnIllust = null!;
    public ZVCUIComStateButton m_btnGuide = null!;
    public string m_GuideStrID = "";

    /// <summary>
    /// Null without user data; the callers compare the answer with true, which turns that into
    /// false.
    /// </summary>
    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>The player has the unit under a lifetime contract, which can be seen and heard again.</summary>
    bool IsDevoted =>
        Army?.SearchUnitByID(ZVM_UNIT_TYPE.NUT_NORMAL, m_ZVMUnitData.m_UnitID, ZVMArmyData.UNIT_SEARCH_OPTION.Devotion, 0) == true;

    /// <summary>
    /// The dot does not follow the missions by itself: besides ShowProfile, whoever changes a
    /// reward has to call this.
    /// </summary>
    public void UpdateUnitMissionRedDot() =>
        m_objMissionDot?.SetActive(ZVCUnitMissionManager.HasRewardEnableMission(m_ZVMUnitData.m_UnitID));

    public void OnSkinBuy(int skinID) => m_SkinPanel?.OnSkinBuy(skinID);

    public void OnRecvReviewTagListAck(ZVMPacket_UNIT_REVIEW_TAG_LIST_ACK sPacket) => m_Tags?.OnRecv(sPacket);

    /// <summary>
    /// A new vote keeps the place in the list, while a cancelled one goes back to its start.
    /// </summary>
    public void OnRecvReviewTagVoteAck(ZVMPacket_UNIT_REVIEW_TAG_VOTE_ACK sPacket) => m_Tags?.OnVoted(sPacket.unitID, resetsScroll: false);

    public void OnRecvReviewTagVoteCancelAck(ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_ACK sPacket) =>
        m_Tags?.OnVoted(sPacket.unitID, resetsScroll: true);

    void InitButtons()
    {
        m_SkillPanel.Init();
        m_SkillPanel.SetOpenPopupWhenSelected();
        // ChangeSkin puts the chosen skin on the unit copy, so picture, voice and practice below
        // open with the skin that is being looked at.
        m_SkinPanel?.Init(ChangeSkin);
        m_Tags?.Init();
        m_Equipment?.Init();
        ZVCUtil.SetBindFunction(m_btnIllust, () => ZVCUIPopupIllustView.Instance?.Open(m_ZVMUnitData));
        ZVCUtil.SetBindFunction(m_btnGuide, () => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID));
        // IsDevoted is worked out at the click, so a contract made while the page is open counts.
        ZVCUtil.SetBindFunction(
            m_btnVoice,
            () => ZVCUIPopupVoice.Instance?.Open(m_ZVMUnitData.m_UnitID, m_ZVMUnitData.m_SkinID, IsDevoted)
        );
        ZVCUtil.SetBindFunction(m_btnLifetime, OnReplayLifetime);
        ZVCUtil.SetBindFunction(m_btnMissions, () => ZVCUIPopupCollectionAchievement.Instance?.Open(m_ZVMUnitData.m_UnitID));
        ZVCUtil.SetBindFunction(m_btnReview, () => ZVCUIUnitReview.Instance?.OpenUI(m_ZVMUnitData.m_UnitID));
        ZVCUtil.SetBindFunction(m_btnPractice, () => ProfilePractice.Ask(m_ZVMUnitData));
        // Takes the same way as a click on the tab, so the toggle lights up and the tags are
        // loaded.
        ZVCUtil.SetBindFunction(m_btnAllTags, () => ChangeState(CS_TAG));
        ZVCUtil.SetBindFunction(m_btnDetail, OpenUnitInfoDetailPopup);
        // This button and the next are decided once at set-up; leafing to another unit does not
        // change them.
        m_btnReview?.Object.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.UNIT_REVIEW_SYSTEM));
        m_btnMissions?.Object.SetActive(ZVCUnitMissionManager.GetOpenTagCollectionMission());
    }

    /// <summary>
    /// Needs the new copy in m_ZVMUnitData. It runs whichever tab is open, so the profile is up to
    /// date when the player returns to it.
    /// </summary>
    void ShowProfile()
    {
        var unitID = m_ZVMUnitData.m_UnitID;
        m_srUnitIntroduce?.NormalizedPosition = new(0, 1);
        m_lbIntroduce?.Text = ZVCCollectionManager.GetUnitTemplet(unitID)?.GetUnitIntro() ?? "";
        m_SmallFigure?.Show(m_ZVMUnitData);
        m_SkinPanel?.SetData(m_ZVMUnitData, resetSkin: true);
        var hasVoice = ZVCUIVoiceManager.UnitHasVoice(ZVMUnitManager.GetUnitTempletBase(unitID));
        m_btnVoice?.Object.SetActive(hasVoice);
        m_objNoVoice?.SetActive(!hasVoice);
        // Both must hold: the unit counts as collected, and the army has one under contract.
        m_btnLifetime?.Object.SetActive(Army?.IsCollectedUnit(unitID) == true && IsDevoted);
        // May send a request if the tags of this unit are not cached yet, even though the tag tab
        // is closed; the first tags also stand beside the story.
        m_Tags?.SetData(unitID);
        UpdateUnitMissionRedDot();
        // A missions popup that is already open moves on to the new unit; a closed one stays
        // closed.
        if (ZVCUIPopupCollectionAchievement.IsInstanceOpen)
        {
            ZVCUIPopupCollectionAchievement.Instance?.Open(unitID);
        }
    }

    void OnReplayLifetime() =>
        Prompts.Ask("SI_DP_LOYALTY_LIFETIME_RECALL", () => ZVCUILifetime.Instance?.Open(m_ZVMUnitData, replay: true));

    void OpenUnitInfoDetailPopup()
    {
        // The button works both ways: a second click closes the popup.
        if (ZVCPopupUnitInfoDetail.IsInstanceOpen)
        {
            ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        }
        else
        {
            ShowDetail();
        }
    }

    /// <summary>
    /// ChangeUnit calls this too while the popup is open, so that it shows the new unit. Where no
    /// equipment was given, the popup gets an empty list instead of null.
    /// </summary>
    void ShowDetail() =>
        ZVCPopupUnitInfoDetail.InstanceOpen(
            m_ZVMUnitData,
            ZVCPopupUnitInfoDetail.UnitInfoDetailType.gauntlet,
            m_listZVMEquipItemData ?? []
        );
}
