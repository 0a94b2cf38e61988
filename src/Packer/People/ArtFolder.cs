using System.Collections.Concurrent;
using System.Xml;

namespace Veltrane.Packer;

/// <summary>Reads sheets of drawings below a content folder, and keeps what is wrong with them: a mistake ends the work on one thing only.</summary>
sealed class ArtFolder(string root)
{
    readonly ConcurrentDictionary<Mistake, bool> mistakes = [];

    /// <summary>The mistakes met so far. Most are found only when somebody asks for a drawing.</summary>
    public IEnumerable<Mistake> Mistakes => mistakes.Keys;

    public SortedDictionary<string, Sheet> ReadSheets(string folder)
    {
        var sheets = new SortedDictionary<string, Sheet>(StringComparer.Ordinal);
        var path = Path.Combine(root, folder);
        foreach (var file in Directory.Exists(path) ? Directory.GetFiles(path, "*.xml") : [])
        {
            var place = $"{folder}/{Path.GetFileName(file)}";
            try
            {
                Try(() => sheets[Path.GetFileNameWithoutExtension(file)] = new Sheet(place, File.ReadAllBytes(file)));
            }
            catch (XmlException fault)
            {
                mistakes[new Mistake(place, fault.LineNumber, fault.Message)] = true;
            }
        }

        return sheets;
    }

    public void Try(Action work, Action<Mistake>? report = null)
    {
        try
        {
            work();
        }
        catch (ArtMistakeException fault)
        {
            mistakes[fault.Mistake] = true;
            report?.Invoke(fault.Mistake);
        }
    }

    /// <summary>Makes the files of a drawing; none if something is wrong with it.</summary>
    public List<DerivedFile> Make(Func<IEnumerable<DerivedFile>> make, Action<Mistake>? report)
    {
        List<DerivedFile> files = [];
        Try(() => files = [.. make()], report);
        return files;
    }
}
