/*
 * Holds one table row for a dive artifact and links it to its battle condition. LoadFromLUA fills
 * the private fields from the row, and Join then looks up the condition by the id that was read.
 * Find gets a loaded row from the shared container by its artifact id.
 */
namespace Veltrane.Model;

/// <summary>A find that lays a battle condition over the rest of a dive.</summary>
public sealed class ZVMDiveArtifactTemplet : IZVMTemplet
{
    int m_ArtifactID;
    string m_ArtifactMiscIconName = "";
    string m_ArtifactName = "";
    string m_ArtifactMiscDesc_1 = "";
    ZVM_DIVE_ARTIFACT_CATEGORY m_Category;
    string m_ArtifactMiscDesc_2 = "";
    int m_RefBattleCondition_ID;
    int m_ReturnPrice;

    public int Key => m_ArtifactID;
    public int ArtifactID => m_ArtifactID;
    public string ArtifactMiscIconName => m_ArtifactMiscIconName;
    public string ArtifactName => m_ArtifactName;
    public string ArtifactMiscDesc_1 => m_ArtifactMiscDesc_1;
    public ZVM_DIVE_ARTIFACT_CATEGORY Category => m_Category;
    public string ArtifactMiscDesc_2 => m_ArtifactMiscDesc_2;
    public int BattleConditionID => m_RefBattleCondition_ID;
    /// <summary>
    /// Null until Join has run, and afterwards too if the lookup finds nothing.
    /// </summary>
    public ZVMBattleConditionTemplet? BattleConditionTemplet { get; private set; }

    /// <summary>Paid out when the dive is over.</summary>
    public int ReturnPrice => m_ReturnPrice;

    public static ZVMDiveArtifactTemplet? Find(int key) => ZVMTempletContainer<ZVMDiveArtifactTemplet>.Find(key);

    public static ZVMDiveArtifactTemplet? LoadFromLUA(ZVMLua lua)
    {
        // Read apart from the other columns with a default of 0, so a row without a condition does
        // not count as incomplete.
        var row = new ZVMDiveArtifactTemplet { m_RefBattleCondition_ID = lua.GetInt32("m_RefBattleCondition_ID", 0) };
        // The single & reads every column even after one has failed; && would stop at the first
        // failure and leave the later fields unread.
        return lua.Whole(
            lua.GetData("m_ArtifactID", ref row.m_ArtifactID)
                & lua.GetData("m_ArtifactMiscIconName", ref row.m_ArtifactMiscIconName)
                & lua.GetData("m_ArtifactName", ref row.m_ArtifactName)
                & lua.GetData("m_ArtifactMiscDesc_1", ref row.m_ArtifactMiscDesc_1)
                & lua.GetDataEnum("m_Category", out row.m_Category)
                & lua.GetData("m_ArtifactMiscDesc_2", ref row.m_ArtifactMiscDesc_2)
                & lua.GetData("m_ReturnPrice", ref row.m_ReturnPrice),
            row
        );
    }

    /// <summary>
    /// The lookup is done only here, so the battle conditions have to be loaded first.
    /// </summary>
    public void Join() => BattleConditionTemplet = ZVMBattleConditionManager.GetTempletByID(m_RefBattleCondition_ID);
}
