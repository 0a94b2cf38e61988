/*
 * Turns a row of the artifact table into an object that ties an artifact to the battle condition
 * it grants. Loading fills the plain columns; Join then looks up the condition by
 * RefBattleConditionId, and Validate checks that condition's content type, so Join has to run
 * first. Rows are keyed by their reward group, not by artifactId, so several artifacts can share a
 * key.
 */
namespace Veltrane.Model;

/// <summary>A battle condition that the guild earns with an arena's medals.</summary>
public sealed class GuildDungeonArtifactTemplet : IZVMTemplet
{
    public int stageRewardArtifactGroup;
    public int artifactId;
    public ArtifactProbType bgProbImage;
    public int artifactOrder;
    public ZVM_DIVE_ARTIFACT_CATEGORY artifactCategory;
    public string artifactMiscIconName = "";
    public string artifactName = "";
    public string artifactMiscDesc1 = "";
    public string artifactMiscDesc2 = "";
    public int RefBattleConditionId;
    public int ReturnPriceId;
    public int ReturnPriceValue;

    public enum ArtifactProbType
    {
        HIGH,
        MIDDLE,
        LOW,
    }

    public int Key => stageRewardArtifactGroup;

    public ZVMBattleConditionTemplet? BattleConditionTemplet { get; private set; }

    public static GuildDungeonArtifactTemplet? LoadFromLua(ZVMLua lua)
    {
        // m_ArtifactOrder is read apart from the other columns with a default of 0, so its absence
        // does not count against the row.
        var row = new GuildDungeonArtifactTemplet { artifactOrder = lua.GetInt32("m_ArtifactOrder", 0) };
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void Join()
    {
        // A missing condition is reported below and the property is then null, so its readers must
        // allow for null.
        BattleConditionTemplet = ZVMBattleConditionManager.GetTempletByID(RefBattleConditionId);
        ZVMTempletError.Require(
            BattleConditionTemplet is not null,
            $"[GuildDungeonArtifact] BattleConditionTemplet에 해당 id가 존재하지 않습니다. refBattleCOnditionId: {RefBattleConditionId}"
        );
    }

    /// <summary>
    /// A null type passes, which covers a condition that was not found, since Join has reported
    /// that already.
    /// </summary>
    public void Validate() =>
        ZVMTempletError.Require(
            BattleConditionTemplet?.m_UseContentsType is null or ZVMBattleConditionTemplet.USE_CONTENT_TYPE.UCT_GUILD_DUNGEON_ARTIFACT,
            $"[GuildDungeonArtifactTemplet] Invalid BattleConditionTemplet.UseContentsType. ArtifactId:{artifactId}"
                + $" m_BattleConditionTemplet:{RefBattleConditionId} UseContentsType:{BattleConditionTemplet?.m_UseContentsType}"
        );

    /// <summary>
    /// The single &amp; runs each read even after one has failed, so the later columns are still
    /// tried; &amp;&amp; would stop at the first failure.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_StageRewardArtifactGroup", ref stageRewardArtifactGroup)
        & lua.GetData("m_ArtifactID", ref artifactId)
        & lua.GetDataEnum("m_BgProbImage", out bgProbImage)
        & lua.GetDataEnum("m_ArtifactCategory", out artifactCategory)
        & lua.GetData("m_ArtifactMiscIconName", ref artifactMiscIconName)
        & lua.GetData("m_ArtifactName", ref artifactName)
        & lua.GetData("m_ArtifactMiscDesc_1", ref artifactMiscDesc1)
        & lua.GetData("m_ArtifactMiscDesc_2", ref artifactMiscDesc2)
        & lua.GetData("m_RefBattleConditionID", ref RefBattleConditionId)
        & lua.GetData("m_ReturnPriceID", ref ReturnPriceId)
        & lua.GetData("m_ReturnPriceValue", ref ReturnPriceValue);
}
