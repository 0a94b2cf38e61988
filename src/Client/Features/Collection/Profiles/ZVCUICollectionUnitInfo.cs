namespace Veltrane.Client;

/// <summary>
/// Somebody's page in the collection: who they are, what they can do, and what players say of them. A second layout shows the units of a
/// past match with what they wore.
/// </summary>
[ScreenLayout("ab_ui_zvm_ui_collection", UI_ASSET_NAME, ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUICollectionUnitInfo : SingleScreen<ZVCUICollectionUnitInfo>
{
    const string UI_ASSET_NAME = "ZVM_UI_COLLECTION_UNIT_INFO";
    const string UI_ASSET_NAME_OTHER = "ZVM_UI_COLLECTION_UNIT_INFO_OTHER";

    ZVCUIUpsideMenu.eMode m_UpsideMenuMode = ZVCUIUpsideMenu.eMode.Normal;

    /// <summary>A copy, which puts on the skins that are looked at.</summary>
    ZVMUnitData m_ZVMUnitData = new();
    List<ZVMEquipItemData>? m_listZVMEquipItemData;
    eCollectionState m_eCurrentState;

    public UnitCarousel m_Carousel = null!;
    public ZVCUICharInfoSummary m_ZVCUICharInfoSummary = null!;
    public Label m_lbVoiceActorName = null!;
    public Image m_imgPlace = null!;

    /// <summary>Over a unit that the player has never had.</summary>
    public SceneObject? m_objNotGet;

    /// <summary>The buttons of the tabs and their panels, from the profile on.</summary>
    public List<ZVCUIComToggle> m_lstTab = [];
    public List<SceneObject> m_lstPanel = [];

    public enum eCollectionState
    {
        CS_NONE,
        CS_PROFILE,
        CS_STATUS,
        CS_TAG,
    }

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => m_UpsideMenuMode;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_UNIT_INFO");

    /// <summary>The one way in.</summary>
    /// <param name="openOption">The units to leaf through.</param>
    /// <param name="listZVMEquipItemData">What the units wore, for those of a match.</param>
    /// <param name="isGauntlet">The layout for the units of a match.</param>
    public static void CheckInstanceAndOpen(
        ZVMUnitData? cZVMUnitData,
        ZVCUIUnitInfo.OpenOption? openOption = null,
        List<ZVMEquipItemData>? listZVMEquipItemData = null,
        eCollectionState eStartingState = eCollectionState.CS_PROFILE,
        bool isGauntlet = false,
        ZVCUIUpsideMenu.eMode upsideMenuMode = ZVCUIUpsideMenu.eMode.Normal
    )
    {
        if (cZVMUnitData is not null)
        {
            ChooseLayout(isGauntlet ? UI_ASSET_NAME_OTHER : UI_ASSET_NAME);
            Instance?.Open(cZVMUnitData, openOption, listZVMEquipItemData, eStartingState, upsideMenuMode);
        }
    }

    public void Open(
        ZVMUnitData cZVMUnitData,
        ZVCUIUnitInfo.OpenOption? openOption,
        List<ZVMEquipItemData>? listZVMEquipItemData,
        eCollectionState eStartingState,
        ZVCUIUpsideMenu.eMode upsideMenuMode
    )
    {
        (m_UpsideMenuMode, m_listZVMEquipItemData, m_eCurrentState) = (upsideMenuMode, listZVMEquipItemData, eCollectionState.CS_NONE);
        var units = openOption?.m_lstUnitData ?? [];
        Object.Show();
        m_Tags?.Reset();
        m_Carousel.SetUnits(units.Contains(cZVMUnitData) ? units : [cZVMUnitData], cZVMUnitData.m_UnitUID, followsArmy: false);
        ChangeState(eStartingState);
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public override void CloseInternal()
    {
        m_Carousel.BannerCleanUp();
        m_SkinPanel?.CleanUp();
        m_SmallFigure?.Close();
        ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        ZVCUIPopupIllustView.CheckInstanceAndClose();
        ZVCUIPopupCollectionAchievement.CheckInstanceAndClose();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_Carousel.Init(ChangeUnit);
        m_ZVCUICharInfoSummary.Init(bShowLevel: false);
        foreach (var (index, tab) in m_lstTab.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(tab, _ => ChangeState((eCollectionState)(index + 1)));
        }

        InitButtons();
    }

    void ChangeState(eCollectionState newStat)
    {
        if (newStat == m_eCurrentState)
        {
            return;
        }

        m_eCurrentState = newStat;
        foreach (var (index, panel) in m_lstPanel.Index())
        {
            var isCurrent = index + 1 == (int)newStat;
            panel.SetActive(isCurrent);
            m_lstTab[index].Select(isCurrent, bForce: true, bImmediate: true);
        }

        if (newStat == eCollectionState.CS_TAG)
        {
            m_Tags?.SetData(m_ZVMUnitData.m_UnitID);
        }
    }

    void ChangeUnit(ZVMUnitData unit)
    {
        m_ZVMUnitData = unit.DeepCopy();
        m_imgPlace.Sprite = StoryPlaces.Of(unit.m_UnitID, unit.m_SkinID) ?? m_imgPlace.Sprite;
        m_ZVCUICharInfoSummary.SetData(m_ZVMUnitData);
        m_ZVCUICharInfoSummary.SetUnitClassRootActive(false);
        m_Stats.SetData(m_ZVMUnitData, m_listZVMEquipItemData);
        m_SkillPanel.SetData(m_ZVMUnitData);
        m_objNotGet?.SetActive(Army?.IsFirstGetUnit(unit.m_UnitID) == true);
        ShowProfile();
        m_Equipment?.SetData(m_ZVMUnitData, m_listZVMEquipItemData ?? []);
        m_lbVoiceActorName.Text = ZVCVoiceActorNameTemplet.FindActorName(m_ZVMUnitData);
        if (ZVCPopupUnitInfoDetail.IsInstanceOpen)
        {
            ShowDetail();
        }
    }

    /// <summary>Looks at a skin, which the player need not own.</summary>
    void ChangeSkin(int skinID)
    {
        if (skinID == 0 || ZVMSkinManager.IsSkinForCharacter(m_ZVMUnitData.m_UnitID, skinID))
        {
            m_ZVMUnitData.m_SkinID = skinID;
            m_Carousel.CurrentView?.SetCharacterIllust(m_ZVMUnitData, skinID);
            m_SmallFigure?.Show(m_ZVMUnitData);
            m_lbVoiceActorName.Text = ZVCVoiceActorNameTemplet.FindActorName(m_ZVMUnitData);
        }
    }
}
