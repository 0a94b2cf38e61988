namespace Veltrane.Client;

public static class GuildArtifactTexts
{
    public static string GetName(this GuildDungeonArtifactTemplet artifact) => ZVCStringTable.GetString(artifact.artifactName);

    public static string GetDescFull(this GuildDungeonArtifactTemplet artifact) => Describe(artifact, artifact.artifactMiscDesc1);

    public static string GetDescShort(this GuildDungeonArtifactTemplet artifact) => Describe(artifact, artifact.artifactMiscDesc2);

    static string Describe(GuildDungeonArtifactTemplet artifact, string key) =>
        artifact.BattleConditionTemplet.WithNumbers(ZVCStringTable.GetString(key));
}
