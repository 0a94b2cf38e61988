/*
 * Shows one building in a popup that serves two purposes: OpenForBuild offers a new building, and
 * OpenForManagement offers the next level or removal of one that stands. Both store their
 * callbacks, fill the common part through SetDataCommon, then set the cost, the button and the
 * alert from the row to be paid for, and open last. The buttons only pass the building's ID to the
 * stored callbacks; the popup itself sends nothing and changes no data.
 */
using LevelTemplet = Veltrane.Model.ZVMWorldMapBuildingTemplet.LevelTemplet;

namespace Veltrane.Client;

/// <summary>One building, to be built, raised or pulled down: what it adds, what the next step takes, and what is still in its way.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_BUILDING_INFO_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldMapBuildingInfo : Popup<ZVCPopupWorldMapBuildingInfo>
{
    /// <summary>
    /// Set by SetDataCommon on every opening and read when a button is pressed, so the callbacks
    /// get the building now on show.
    /// </summary>
    int m_BuildingID;
    OnButton? dOnBuild;
    OnButton? dOnDestory;

    public ZVCUIComStateButton m_csbtnClose = null!;
    public Image m_imgBuilding = null!;
    public Label m_lbBuildingPoint = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbMaxLevel = null!;
    public Label m_lbDescription = null!;
    public Label m_lbInformation = null!;

    /// <summary>What the next level brings.</summary>
    public Label m_lbNext = null!;
    public ZVCUIComStateButton m_csbtnBuild = null!;
    public Label m_lbBuild = null!;
    public ZVCUIComStateButton m_csbtnDestory = null!;
    public SceneObject m_objBuildCost = null!;
    public ZVCUIItemCostSlot m_tagBuildPoint = null!;
    public ZVCUIItemCostSlot m_tagCredit = null!;
    public SceneObject m_objRootAlert = null!;
    public Label m_lbAlert = null!;

    public delegate void OnButton(int buildingID);

    static ZVMUserData User => ZVCScenManager.CurrentUserData()!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_WORLDMAP_BUILDING");

    /// <summary>
    /// The same row is both shown and paid for here, as nothing stands yet. There is no callback
    /// for removal, and its button is hidden to match.
    /// </summary>
    public void OpenForBuild(int cityID, LevelTemplet first, int currentBuildPoint, OnButton onBuild)
    {
        (dOnBuild, dOnDestory) = (onBuild, null);
        SetDataCommon(first, currentBuildPoint);
        m_lbNext.Text = "";
        m_csbtnDestory.Object.Hide();
        m_lbBuild.Text = ZVCUtilString.GET_STRING_WORLDMAP_BUILDING_BUILD;
        SetCost(first, currentBuildPoint);
        SetBuildButtonAndAlert(cityID, first, ZVMWorldMapManager.CanBuild(User, cityID, first.id));
        UIOpened();
    }

    /// <param name="current">The building at the level at which it stands.</param>
    public void OpenForManagement(int cityID, LevelTemplet current, int currentBuildPoint, OnButton onLevelUp, OnButton onRemove)
    {
        (dOnBuild, dOnDestory) = (onLevelUp, onRemove);
        // Shows the level that stands, while cost, alert and button below go by the next one.
        SetDataCommon(current, currentBuildPoint);
        // The city's command building cannot be pulled down from here, so its button is hidden.
        m_csbtnDestory.Object.SetActive(current.id != ZVMWorldMapManager.CITY_COMMAND_BUILDING_ID);
        m_lbBuild.Text = ZVCStringTable.GetString("SI_DP_LEVEL_UP");
        // For a building at level 3 this is the row of level 4. If there is none, the text for the
        // next level stays empty, the cost and the alert are hidden and the build button is
        // locked.
        var next = ZVMWorldMapManager.GetCityBuildingTemplet(current.id, current.level + 1);
        m_lbNext.Text = next is null ? "" : $"{ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", next.level)}: {next.GetInfo()}";
        SetCost(next, currentBuildPoint);
        SetBuildButtonAndAlert(cityID, next, ZVMWorldMapManager.CanLevelUpBuilding(User, cityID, current.id));
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        // The callback is read from the field at each press, so one binding serves both ways of
        // opening. Binding the delegate itself would keep whatever it held when InitUI ran.
        Bind(m_csbtnBuild, () => dOnBuild?.Invoke(m_BuildingID), HotkeyEventType.Confirm);
        Bind(m_csbtnDestory, () => dOnDestory?.Invoke(m_BuildingID));
    }

    void SetDataCommon(LevelTemplet building, int points)
    {
        m_BuildingID = building.id;
        (m_imgBuilding.Sprite, m_lbName.Text) = (building.GetPicture(), building.GetName());
        (m_lbDescription.Text, m_lbInformation.Text) = (building.GetDesc(), building.GetInfo());
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", building.level);
        m_lbMaxLevel.Text = ZVCStringTable.GetString(
            "SI_DP_WORLDMAP_BUILDING_MAX_LEVEL_ONE_PARAM",
            ZVMWorldMapBuildingTemplet.Find(building.id)?.FindMaxLevel() ?? 0
        );
        m_lbBuildingPoint.Text = $"{points}";
    }

    /// <param name="row">Null at the highest level.</param>
    void SetCost(LevelTemplet? row, int points)
    {
        m_objBuildCost.SetActive(row is not null);
        // Comparing null with 0 gives false, so the slot is hidden at the highest level too. A row
        // that asks for 0 points hides only this slot and still shows the credits.
        m_tagBuildPoint.Object.SetActive(row?.reqBuildingPoint > 0);
        if (row is not null)
        {
            m_tagBuildPoint.SetData(ZVMMain.IMI_BUILD_POINT, row.reqBuildingPoint, points);
            // Credits are read from the user at this moment, while the building points are those
            // the caller handed in.
            m_tagCredit.SetData(ZVMMain.IMI_CREDIT, row.GetCreditCost(), User.GetCredit());
        }
    }

    /// <param name="row">Null at the highest level.</param>
    void SetBuildButtonAndAlert(int cityID, LevelTemplet? row, ZVM_ERROR_CODE code)
    {
        // The lock follows the code from ZVMWorldMapManager, not the needs listed below, so the
        // button can be locked although every listed need is met, for instance by a condition that
        // is not among them.
        m_csbtnBuild.SetLock(row is null || code != ZVM_ERROR_CODE.NEC_OK);
        m_objRootAlert.SetActive(row is not null);
        if (row is not null && User.m_WorldmapData.GetCityData(cityID) is { } city)
        {
            // Needs without text come from gaps in the tables and are dropped, so that no bare
            // dash appears in the list.
            var needs = BuildingNeed.Of(city, row, isBrief: false).Where(static need => need.Text.Length > 0);
            // Met needs are listed too, in the normal colour. In a city of level 3, a need for
            // level 5 is shown in the warning colour and one for level 2 is not.
            m_lbAlert.Text = string.Join('\n', needs.Select(static need => need.IsMet ? $"- {need.Text}" : GetRedString($"- {need.Text}")));
        }
    }

    static string GetRedString(string str) => $"<color=harm>{str}</color>";
}
