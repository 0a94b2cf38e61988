namespace Veltrane.Packer;

/// <summary>Checks that all people and all furniture can be drawn.</summary>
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
