namespace Veltrane.Client;

/// <summary>One trophy on the shelf.</summary>
public sealed class ZVCUIModuleCollectionSlot : Component
{
    public Image m_imgRank = null!;
    public Image m_imgUnit = null!;

    /// <summary>Lies over a trophy that the player has never had.</summary>
    public SceneObject m_objNotOwned = null!;
    public SceneObject m_objAwaken = null!;
    public Sprite m_spRarityN = null!;
    public Sprite m_spRarityR = null!;
    public Sprite m_spRaritySR = null!;
    public Sprite m_spRaritySSR = null!;

    public void SetData(int unitID, bool isAwakened)
    {
        var unit = ZVMUnitManager.GetUnitTempletBase(unitID);
        SetUnitBackground(unit?.m_ZVM_UNIT_GRADE ?? ZVM_UNIT_GRADE.NUG_N);
        m_objAwaken.SetActive(isAwakened);
        m_imgUnit.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, unit);
    }

    public void SetOwnState(bool isCollected) => m_objNotOwned.SetActive(!isCollected);

    void SetUnitBackground(ZVM_UNIT_GRADE grade)
    {
        if (grade is < ZVM_UNIT_GRADE.NUG_N or > ZVM_UNIT_GRADE.NUG_SSR)
        {
            Log.Error("Unit BG undefined");
        }

        m_imgRank.Sprite = grade switch
        {
            ZVM_UNIT_GRADE.NUG_R => m_spRarityR,
            ZVM_UNIT_GRADE.NUG_SR => m_spRaritySR,
            ZVM_UNIT_GRADE.NUG_SSR => m_spRaritySSR,
            _ => m_spRarityN,
        };
    }
}
