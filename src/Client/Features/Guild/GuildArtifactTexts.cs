namespace Veltrane.Client;

public static class GuildArtifactTexts
{
    public static string GetName(this GuildDungeonArtifactTemplet artifact) => ZVCStringTable.GetString(artifact.artifactName);

    public static string GetDescFull(this GuildDungeonArtifactTemplet artifact) => ZVCStringTable.GetString(artifact.artifactMiscDesc1);

    public static string GetDescShort(this GuildDungeonArtifactTemplet artifact) => ZVCStringTable.GetString(artifact.artifactMiscDesc2);
}
