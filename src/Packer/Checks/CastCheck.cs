/*
 * Passes on each mistake that the content tree holds about its cast, as plain text.
 */
namespace Veltrane.Packer;

/// <summary>Everybody can be drawn.</summary>
sealed class CastCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings)
    {
        foreach (var mistake in content.Tree.CastMistakes)
        {
            findings.Add(mistake.ToString());
        }
    }
}
