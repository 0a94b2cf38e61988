/*
 * Draws one cell of a building list in one of three looks: the empty place, a standing building to
 * manage, or a building on offer with its price and obstacles. The lists that own the cell call
 * Init to bind the click, then one of SetEmpty, SetDataForManage or SetDataForBuild each time the
 * cell is filled. The two building looks share SetDataCommon for icon, texts and level, and all
 * three end up in ShowLook, which switches the roots and resets the lock.
 */
using LevelTemplet = Veltrane.Model.ZVMWorldMapBuildingTemplet.LevelTemplet;

namespace Veltrane.Client;

/// <summary>A building that stands, one that could, or the place for the next.</summary>
public sealed class ZVCUIWorldMapCityBuildingSlot : Component
{
    OnSelectSlot? dOnSelectSlot;

    public ZVCUIComStateButton m_csbtnSlot = null!;
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public Label m_lbLevel = null!;
    public SceneObject m_objMaxLevel = null!;
    public Label m_lbInformation = null!;
    public SceneObject m_objRootManage = null!;
    public SceneObject m_objCanLevelUp = null!;
    public SceneObject m_objEmpty = null!;
    public SceneObject m_objRootBuild = null!;
    public ZVCUIPriceTag m_tagReqBuildPoint = null!;
    public ZVCUIPriceTag m_tagCreditPrice = null!;
    public SceneObject m_objLock = null!;
    public Label m_lbLockReason = null!;
    public EmbeddedLayout m_trEffect = null!;

    /// <param name="buildingID">0 for the empty place.</param>
    public delegate void OnSelectSlot(int buildingID);

    /// <summary>0 for the empty place.</summary>
    public int BuildingID { get; private set; }

    /// <summary>
    /// The handler reads the callback and the ID at the moment of the click, so one binding is
    /// enough although the cell is refilled with other buildings later.
    /// </summary>
    public void Init() => ZVCUtil.SetBindFunction(m_csbtnSlot, () => dOnSelectSlot?.Invoke(BuildingID));

    public void SetEmpty(OnSelectSlot onSelectSlot)
    {
        (BuildingID, dOnSelectSlot) = (0, onSelectSlot);
        // The cell may have shown a building before.
        (m_lbName.Text, m_lbInformation.Text) = ("", "");
        ShowLook(m_objEmpty);
    }

    public void SetDataForManage(ZVMWorldMapCityData cityData, int buildingID, int level, OnSelectSlot onSelectSlot)
    {
        SetDataCommon(ZVMWorldMapManager.GetCityBuildingTemplet(buildingID, level), onSelectSlot);
        ShowLook(m_objRootManage);
        // Any code other than NEC_OK hides the level-up mark; the reason itself is not shown here.
        var code = ZVMWorldMapManager.CanLevelUpBuilding(ZVCScenManager.CurrentUserData(), cityData.cityID, buildingID);
        m_objCanLevelUp.SetActive(code == ZVM_ERROR_CODE.NEC_OK);
    }

    public void SetDataForBuild(
        ZVMWorldMapCityData cityData,
        int cityBuildPointLeft,
        ZVMWorldMapBuildingTemplet buildingTemplet,
        OnSelectSlot onSelectSlot
    )
    {
        if (buildingTemplet.GetLevelTemplet(1) is not { } first)
        {
            return;
        }

        SetDataCommon(first, onSelectSlot);
        ShowLook(m_objRootBuild);
        m_tagReqBuildPoint.SetDataByHaveCount(first.reqBuildingPoint, cityBuildPointLeft);
        m_tagCreditPrice.SetData(ZVMMain.IMI_CREDIT, first.GetCreditCost());
        // This must follow ShowLook, which hides the lock for every look.
        m_objLock.SetActive(!CanBuild(cityData, first, out var reason));
        m_lbLockReason.Text = reason;
    }

    /// <summary>Marks that something has just been built there.</summary>
    public void SetFx(bool bShow)
    {
        m_trEffect.Show("");
        if (bShow)
        {
            m_trEffect.Show("AB_FX_UI_BRANCH_BUILD");
            ZVCSoundManager.PlaySound("FX_UI_CONTRACT_SLOT_OPEN", 1, 0, 0);
        }
    }

    /// <param name="reason">A line for each obstacle.</param>
    static bool CanBuild(ZVMWorldMapCityData cityData, LevelTemplet targetBuildingLevelTemplet, out string reason)
    {
        // Only unmet needs are kept, so an empty list means that nothing is in the way.
        var obstacles = BuildingNeed
            .Of(cityData, targetBuildingLevelTemplet, isBrief: true)
            .Where(static need => !need.IsMet)
            .Select(static need => need.Text)
            .ToList();
        // A city holds a building once. This obstacle is put in front so that it is the first line
        // the player reads.
        if (cityData.GetBuildingData(targetBuildingLevelTemplet.id) is not null)
        {
            obstacles.Insert(0, ZVCUtilString.GET_STRING_WORLDMAP_BUILDING_ALREADY_BUILD);
        }

        // Obstacles without text are left out of the reason but still block building: one with
        // text and one without give a single line, and the result is false.
        reason = string.Join('\n', obstacles.Where(static text => text.Length > 0));
        return obstacles.Count == 0;
    }

    void SetDataCommon(LevelTemplet? levelTemplet, OnSelectSlot onSelectSlot)
    {
        if (levelTemplet is not { } building)
        {
            Log.Debug("ZVMWorldMapBuildingTemplet.LevelTemplet is null");
            return;
        }

        (BuildingID, dOnSelectSlot) = (building.id, onSelectSlot);
        (m_imgIcon.Sprite, m_lbName.Text, m_lbInformation.Text) = (building.GetPicture(), building.GetName(), building.GetInfo());
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", building.level);
        // The highest level is recognised by the lack of a templet for the next: a building at
        // level 5 gets the mark when there is none for level 6.
        m_objMaxLevel.SetActive(ZVMWorldMapManager.GetCityBuildingTemplet(building.id, building.level + 1) is null);
    }

    /// <summary>
    /// The argument has to be one of the three roots, since it is compared with each of them; any
    /// other object would turn all three off.
    /// </summary>
    void ShowLook(SceneObject look)
    {
        m_objRootManage.SetActive(look == m_objRootManage);
        m_objRootBuild.SetActive(look == m_objRootBuild);
        m_objEmpty.SetActive(look == m_objEmpty);
        m_objLock.Hide();
    }
}
