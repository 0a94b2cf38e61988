namespace Veltrane.Client;

/// <summary>Somebody who could live in the room.</summary>
public sealed class ZVCUIOfficeMemberEditSlot : Component
{
    public Label m_lbUnitId = null!;
    public Label m_lbUnitName = null!;
    public Image m_imgUnitGradeBg = null!;
    public Image m_imgUnitFace = null!;
    public SceneObject m_objRoyalty = null!;
    public Image m_imgRoyaltyGauge = null!;
    public SceneObject m_objRoyaltyMax = null!;
    public SceneObject m_objLifeTimeContract = null!;

    /// <summary>Lives in another room.</summary>
    public SceneObject m_objMovedIn = null!;

    public SceneObject m_objSkin = null!;
    public Image m_imgSkin = null!;
    public SceneObject m_objSelected = null!;
    public Label m_lbSelectedNumber = null!;
    public ZVCUIComStateButton m_csbtnSelectSlot = null!;

    public int UnitId { get; private set; }

    public void SetData(List<long> unitAssignedList, ZVMUnitData unitData, int roomId, Action<long> onSelectSlot)
    {
        UnitId = unitData.m_UnitID;
        var unit = ZVMUnitManager.GetUnitTempletBase(unitData);
        m_lbUnitId.Text = ZVCCollectionManager.GetEmployeeNumber(UnitId);
        m_imgRoyaltyGauge.FillAmount = (float)unitData.loyalty / ZVMConst.Unit.LoyaltyMax;
        m_objRoyaltyMax.SetActive(unitData.loyalty >= ZVMConst.Unit.LoyaltyMax);
        m_objLifeTimeContract.SetActive(unitData.isPermanentContract);
        m_objSelected.SetActive(unitAssignedList.Contains(unitData.m_UnitUID));
        m_lbSelectedNumber.Text = $"{unitAssignedList.IndexOf(unitData.m_UnitUID) + 1:D2}";
        m_objMovedIn.SetActive(unitData.officeRoomId > 0 && unitData.officeRoomId != roomId);
        if (unit is not null)
        {
            m_lbUnitName.Text = unit.GetUnitName();
            m_imgUnitGradeBg.Color = Palette.OfGrade((int)unit.m_ZVM_UNIT_GRADE);
            m_imgUnitFace.Sprite = ZVCResourceUtility.GetOrLoadMinimapFaceIcon(unit);
            m_objRoyalty.SetActive(unit.IsUnitStyleType());
        }

        var skin = ZVMSkinManager.GetSkinTemplet(unitData.m_SkinID, UnitId);
        var picture = skin is null ? null : ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, skin);
        m_imgSkin.Sprite = picture;
        m_objSkin.SetActive(picture is not null);
        ZVCUtil.SetButtonClickDelegate(m_csbtnSelectSlot, () => onSelectSlot(unitData.m_UnitUID));
    }
}
