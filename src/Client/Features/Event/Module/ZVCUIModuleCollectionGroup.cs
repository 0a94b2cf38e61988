namespace Veltrane.Client;

/// <summary>The trophies of one grade, in a row.</summary>
public sealed class ZVCUIModuleCollectionGroup : Component
{
    public enum COLLECTION_GRADE
    {
        CG_N = 100101,
        CG_R,
        CG_SR,
        CG_SSR,
        CG_AWAKEN,
    }

    readonly List<ZVCUIModuleCollectionSlot> m_slotList = [];
    ZVCAssetInstanceData? m_InstanceData;

    public SceneObject m_slotRoot = null!;
    public Label m_lbGrade = null!;
    public Label m_lbCount = null!;

    /// <summary>Copied for each trophy beyond those that the layout has.</summary>
    public ZVCUIModuleCollectionSlot m_objSlotPrefab = null!;

    public static ZVCUIModuleCollectionGroup? GetNewInstance(SceneObject? parent, string bundleName, string assetName)
    {
        var made = ZVCAssetResourceManager.OpenInstance<Layout>(bundleName, assetName, parent: parent);
        if (made?.m_Instant?.GetComponent<ZVCUIModuleCollectionGroup>() is not { } row)
        {
            ZVCAssetResourceManager.CloseInstance(made);
            Log.Error($"{bundleName}@{assetName} is no row for a collection");
            return null;
        }

        row.m_InstanceData = made;
        row.m_slotList.AddRange(row.m_slotRoot.GetComponentsBelow<ZVCUIModuleCollectionSlot>());
        row.Object.Hide();
        return row;
    }

    public static string GetGradeString(int gradeGroupID) =>
        (COLLECTION_GRADE)gradeGroupID switch
        {
            COLLECTION_GRADE.CG_N => ZVCStringTable.GetString("SI_DP_UNIT_GRADE_STRING_NUG_N_FOR_EVENTDECK"),
            COLLECTION_GRADE.CG_R => ZVCStringTable.GetString("SI_DP_UNIT_GRADE_STRING_NUG_R_FOR_EVENTDECK"),
            COLLECTION_GRADE.CG_SR => ZVCStringTable.GetString("SI_DP_UNIT_GRADE_STRING_NUG_SR_FOR_EVENTDECK"),
            COLLECTION_GRADE.CG_SSR => ZVCStringTable.GetString("SI_DP_UNIT_GRADE_STRING_NUG_SSR_FOR_EVENTDECK"),
            COLLECTION_GRADE.CG_AWAKEN => ZVCStringTable.GetString("SI_PF_FILTER_UNIT_TYPE_AWAKEN"),
            _ => "",
        };

    public void SetData(int gradeGroupID, List<(int UnitID, bool IsCollected)> trophies)
    {
        m_lbGrade.Text = GetGradeString(gradeGroupID);
        foreach (var (slot, trophy) in m_slotList.ShowCopies(trophies, m_objSlotPrefab, m_slotRoot))
        {
            slot.SetData(trophy.UnitID, gradeGroupID == (int)COLLECTION_GRADE.CG_AWAKEN);
            slot.SetOwnState(trophy.IsCollected);
        }

        m_lbCount.Text = $"{trophies.Count(static trophy => trophy.IsCollected)}/{trophies.Count}";
    }

    public void DestoryInstance()
    {
        m_slotList.Clear();
        ZVCAssetResourceManager.CloseInstance(m_InstanceData);
        m_InstanceData = null;
        Object.Destroy();
    }
}
