/*
 * Switches the small marks on a card: lock, favourite, new, deck number, owned count and the line
 * that shows the sorting value. The widgets are optional, and a card built without one skips that
 * step. SetDeckIndex also stores the index that a click on the card later reports. The sorting
 * overloads end in the one that takes text: operator options are first converted to unit options,
 * and numbers are formatted on the way.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

public abstract partial class ZVCUIUnitSelectListSlotBase
{
    public SceneObject? m_objShipNumberRoot;
    public Label? m_lbShipNumber;
    public SceneObject? m_objLocked;
    public SceneObject? m_objLockBig;
    public SceneObject? m_objFavorite;
    public SceneObject? m_objNew;
    public SceneObject? m_objSortingType;
    public Label? m_lbSortingType;
    public Label? m_lbSortingValue;
    public SceneObject? m_objHaveCount;
    public Label? m_lbHaveCount;

    public void SetDeckIndex(ZVMDeckIndex deckIndex)
    {
        m_DeckIndex = deckIndex;
        m_objShipNumberRoot?.SetActive(deckIndex.m_eDeckType != ZVM_DECK_TYPE.NDT_NONE);
        m_lbShipNumber?.Text = ZVCUtilString.GetDeckNumberString(deckIndex);
    }

    /// <param name="bBig">While locking is what the list is for.</param>
    public virtual void SetLock(bool bLocked, bool bBig = false)
    {
        // At most one of the two lock pictures is on; unlocked hides both, whatever bBig says.
        m_objLocked?.SetActive(bLocked && !bBig);
        m_objLockBig?.SetActive(bLocked && bBig);
    }

    /// <summary>
    /// A null unit fails the pattern and so counts as no favourite.
    /// </summary>
    public virtual void SetFavorite(ZVMUnitData? unitData) => SetFavorite(unitData is { isFavorite: true });

    /// <summary>
    /// An operator gets no favourite mark here, whatever its data; a derived card can override
    /// this.
    /// </summary>
    public virtual void SetFavorite(ZVMOperator? operatorData) => SetFavorite(false);

    public virtual void SetFavorite(bool bFavorite) => m_objFavorite?.SetActive(bFavorite);

    public virtual void SetCityLeaderMark(bool value) { }

    public virtual void SetContractedUnitMark(bool value) { }

    public virtual void SetRecall(bool bValue) { }

    public void SetNewMark(bool value) => m_objNew?.SetActive(value);

    public void SetNameColor(Color color) => m_lbName?.Color = color;

    public void SetHaveCount(int count, bool bShowBtn = true)
    {
        m_objHaveCount?.SetActive(count > 0);
        m_lbHaveCount?.Text = $"{count}";
        // The button needs both a count above zero and bShowBtn: 3 with bShowBtn false shows the
        // count alone, and 0 hides both.
        ZVCUtil.SetGameobjectActive(m_btnHave, count > 0 && bShowBtn);
    }

    /// <summary>The line that tells the value by which the list is sorted.</summary>
    public void SetSortingTypeValue(bool bSet, eSortOption sortOption = eSortOption.None, string value = "")
    {
        m_objSortingType?.SetActive(bSet);
        if (bSet)
        {
            m_lbSortingType?.Text = GetSortName(sortOption);
            m_lbSortingValue?.Text = value;
        }
    }

    public void SetSortingTypeValue(bool bSet, eSortOption sortOption, int value)
    {
        // For an operator these stats are shown as percentages; other values are grouped, so 12345
        // becomes 12,345 in an English culture. The range test relies on the declared order of
        // eSortOption, so moving an option into or out of it changes its format. The templet must
        // be set before this call.
        var isShare =
            m_ZVMUnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR
            && sortOption
                is (>= eSortOption.Attack_Low and <= eSortOption.Unit_Defense_High)
                    or eSortOption.Unit_ReduceSkillCool_Low
                    or eSortOption.Unit_ReduceSkillCool_High;
        SetSortingTypeValue(bSet, sortOption, isShare ? ZVCOperatorUtil.GetStatPercentageString(value) : $"{value:N0}");
    }

    public void SetSortingTypeValue(bool bSet, ZVCOperatorSortSystem.eSortOption sortOption, string value) =>
        SetSortingTypeValue(bSet, ZVCOperatorSortSystem.ConvertSortOption(sortOption), value);

    public void SetSortingTypeValue(bool bSet, ZVCOperatorSortSystem.eSortOption sortOption, int value) =>
        SetSortingTypeValue(bSet, ZVCOperatorSortSystem.ConvertSortOption(sortOption), value);
}
