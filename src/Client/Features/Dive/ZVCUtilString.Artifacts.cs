using System.Text;

namespace Veltrane.Client;

/// <remarks>All that the artifacts of a run do, in one text.</remarks>
public static partial class ZVCUtilString
{
    public static string GetDiveArtifactTotalViewDesc(List<int> lstArtifact) =>
        DescribeArtifacts(
            lstArtifact
                .Select(ZVMDiveArtifactTemplet.Find)
                .OfType<ZVMDiveArtifactTemplet>()
                .Where(static row => row.BattleConditionID > 0)
                .Select(static row => (row.Category, row.ArtifactID, row.ArtifactMiscDesc_2_Translated))
        );

    public static string GetGuildArtifactTotalViewDesc(List<int> lstArtifact) =>
        DescribeArtifacts(
            lstArtifact
                .Select(GuildDungeonTempletManager.GetArtifactTemplet)
                .OfType<GuildDungeonArtifactTemplet>()
                .Select(static row => (row.artifactCategory, row.artifactId, row.GetDescShort()))
        );

    /// <summary>Under the header of each category, the highest first, its artifacts by id.</summary>
    public static string DescribeArtifacts(IEnumerable<(ZVM_DIVE_ARTIFACT_CATEGORY Category, int ID, string Effect)> artifacts)
    {
        var text = new StringBuilder();
        foreach (var category in artifacts.GroupBy(static one => one.Category).OrderByDescending(static group => group.Key))
        {
            text.Append(text.Length > 0 ? "\n" : "");
            text.Append(ZVCStringTable.GetString($"SI_DP_DIVE_ARTIFACT_TOTAL_VIEW_DESC_CATEGORY_CHECK_{category.Key}")).Append('\n');
            text.AppendJoin("", category.OrderBy(static one => one.ID).Select(static one => $"·{one.Effect}\n"));
        }

        return text.ToString();
    }

    /// <summary>Such a list for the eye: the headers stand out from what is below them.</summary>
    public static string DressArtifacts(string description) =>
        string.Join(
            '\n',
            description
                .TrimEnd()
                .Split('\n')
                .Select(static line =>
                    line.StartsWith('·') ? $"· {line[1..]}"
                    : line.Length == 0 ? ""
                    : $"<b><color=info>{line}</color></b>"
                )
        );
}
