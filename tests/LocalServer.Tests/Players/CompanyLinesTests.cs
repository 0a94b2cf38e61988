/*
 * Compares the first column of companies.tsv with the keys built from CompanyLines.Counts,
 * numbered from 1 within each kind; a missing, surplus or misplaced line fails.
 */
namespace Veltrane.LocalServer.Tests;

public sealed class CompanyLinesTests
{
    [Fact]
    public void Players_have_a_text_for_all_that_made_up_companies_write()
    {
        var said = CompanyLines.Counts.SelectMany(static kind =>
            Enumerable.Range(1, kind.Value).Select(number => CompanyLines.Key(kind.Key, number))
        );
        var texts = File.ReadLines(Path.Combine(RunningServer.Content, "texts", "companies.tsv"))
            .Select(static line => line.Split('\t')[0]);
        Assert.Equal(said, texts);
    }
}
