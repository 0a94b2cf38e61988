/*
 * Fills a slot with a unit, operator, ship or skin. The SetUnitData overloads turn their input
 * into a SlotData and meet in ShowUnit, which SetUnitCountData also uses with an amount in place
 * of the level. Both fillers call Begin first, then look up the templet, and fall back to SetEmpty
 * if there is none.
 */
namespace Veltrane.Client;

// Units, operators, ships and skins.
public partial class ZVCUISlot
{
    public void SetUnitData(ZVMUnitData unitData, bool bShowName, bool bShowLevel, bool bEnableLayoutElement, OnClick? onClick) =>
        SetUnitData(SlotData.MakeUnitData(unitData), bShowName, bShowLevel, bEnableLayoutElement, onClick);

    public void SetUnitData(ZVMOperator operatorData, bool bShowName, bool bShowLevel, bool bEnableLayoutElement, OnClick? onClick) =>
        SetUnitData(SlotData.MakeUnitData(operatorData), bShowName, bShowLevel, bEnableLayoutElement, onClick);

    public void SetUnitData(
        int unitID,
        int level,
        int skinID,
        bool bShowName,
        bool bShowLevel,
        bool bEnableLayoutElement,
        OnClick? onClick
    ) => SetUnitData(SlotData.MakeUnitData(unitID, level, skinID), bShowName, bShowLevel, bEnableLayoutElement, onClick);

    /// <summary>
    /// Takes Count as the level, so data in the UnitCount mode belongs in SetUnitCountData.
    /// </summary>
    public void SetUnitData(SlotData data, bool bShowName, bool bShowLevel, bool bEnableLayoutElement, OnClick? onClick) =>
        ShowUnit(
            data,
            bShowName,
            bShowLevel ? ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", data.Count) : "",
            bEnableLayoutElement,
            onClick
        );

    public void SetUnitCountData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick) =>
        ShowUnit(data, bShowName, CountText(data, bShowCount), bEnableLayoutElement, onClick);

    public void SetSkinData(SlotData data, bool bShowName, bool bShowNumber, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMSkinManager.GetSkinTemplet(data.ID) is not { } skin)
        {
            // Clears data and listener alike, so a press on a slot with an unknown skin reaches no
            // one.
            SetEmpty();
            return;
        }

        var sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, skin);
        Show(sprite, GetName(data), bShowName, bShowNumber ? ZVCUtilString.GET_STRING_SKIN : "", m_imgFace);
        SetBackGround(skin.m_SkinGrade);
    }

    void ShowUnit(SlotData data, bool bShowName, string count, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMUnitTempletBase.Find(data.ID) is not { } unit)
        {
            // Unlike for a skin, the listener is kept, and a press hands it null data because
            // SetEmpty forgets the SlotData.
            SetEmpty(onClick);
            return;
        }

        Show(
            ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, unit, data.Data),
            unit.GetUnitName(),
            bShowName,
            count,
            m_imgFace
        );
        SetUnitBackground(unit.m_ZVM_UNIT_GRADE);
        ZVCUtil.SetAwakenFX(m_animAwakenFX, unit);
        var kind = ZVCResourceUtility.GetOrLoadUnitTypeIcon(unit, bSmall: true);
        ZVCUtil.SetImageSprite(m_imgUpperRightIcon, kind);
        // Each filling sets this again from the unit's icon, so a screen that wants the corner
        // bare must hide it afterwards, as ZVCUISlotProfile does.
        ZVCUtil.SetGameobjectActive(m_objUpperRight, kind is not null);
    }
}
