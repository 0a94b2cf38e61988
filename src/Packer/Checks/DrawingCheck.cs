namespace Veltrane.Packer;

/// <summary>Everybody and everything can be drawn.</summary>
sealed class DrawingCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings)
    {
        foreach (var mistake in content.Tree.DrawingMistakes)
        {
            findings.Add(mistake.ToString());
        }
    }
}
