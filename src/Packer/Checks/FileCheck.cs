namespace Veltrane.Packer;

/// <summary>Every file is of a kind that somebody can use, and no two of a bundle share name and kind.</summary>
sealed class FileCheck : IContentCheck
{
    static readonly HashSet<string> Known = [".lua", ".xml", ".svg", ".glsl", ".ogg", ".wav", ".json", ".txt"];

    public void Run(CheckedContent content, Findings findings)
    {
        foreach (var files in content.Tree.Bundles.Values)
        {
            var names = new HashSet<(string Name, string Extension)>();
            foreach (var file in files)
            {
                if (file.Derived is null && !Known.Contains(file.Extension))
                {
                    findings.Add(file, 0, $"Nobody reads {file.Extension} files");
                }

                if (!names.Add((file.Name.ToUpperInvariant(), file.Extension)))
                {
                    findings.Add(file, 0, "The bundle has another file of this name: case does not tell them apart");
                }
            }
        }
    }
}
