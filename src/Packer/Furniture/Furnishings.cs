using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Packer;

/// <summary>All furniture that is drawn in <c>places/furniture</c>. Each piece is a bundle with its layout and pictures, and has an icon.</summary>
public sealed class Furnishings
{
    const string Folder = "places/furniture";
    const string IconBundle = "ab_inven_icon_fnc";
    const string ThemeBundle = "ab_inven_icon_fnc_theme";

    readonly string root;
    readonly ArtFolder art;
    readonly List<Furniture> pieces = [];
    readonly List<Theme> themes;

    public Furnishings(string contentRoot)
    {
        (root, art) = (contentRoot, new(contentRoot));
        var shared = art.ReadSheets($"{Folder}/shared").Values.FirstOrDefault();
        foreach (var (name, sheet) in art.ReadSheets(Folder))
        {
            art.Try(() => pieces.Add(new(name, sheet, shared ?? sheet)));
        }

        themes = Theme.ReadAll(art);
    }

    public IEnumerable<Mistake> Mistakes => art.Mistakes;

    /// <summary>Whether a file of the content folder is read here, and is no asset itself.</summary>
    public static bool IsSource(string path) => path.StartsWith(Folder + "/", StringComparison.Ordinal);

    public IEnumerable<DerivedBundle> Bundles(Action<Mistake>? report = null)
    {
        foreach (var mistake in Mistakes)
        {
            report?.Invoke(mistake);
        }

        foreach (var piece in pieces)
        {
            yield return new(
                FurnitureFiles.NameOf(piece).ToLowerInvariant(),
                piece.Digest,
                () => art.Make(() => new FurnitureFiles(piece).Files(), report)
            );
            yield return new(IconBundle, piece.Digest, () => art.Make(() => [FurnitureIcon.Of(piece)], report));
        }

        var furniture = pieces.ToDictionary(static piece => piece.Name);
        foreach (var theme in themes)
        {
            yield return new(
                ThemeBundle,
                DigestOf([theme.Digest, .. theme.Pieces.Select(piece => furniture.GetValueOrDefault(piece.Name)?.Digest ?? "")]),
                () => art.Make(() => new ThemePicture(theme, furniture, $"{root}/places").Files, report)
            );
        }

        foreach (var finish in FinishIcon.Folders.SelectMany(folder => Pictures($"{root}/places/{folder}")))
        {
            yield return new(IconBundle, Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(finish))), () => [FinishIcon.Of(finish)]);
        }
    }

    static string DigestOf(IEnumerable<string> parts) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.ASCII.GetBytes(string.Concat(parts))));

    static string[] Pictures(string folder) => Directory.Exists(folder) ? Directory.GetFiles(folder, "*.svg") : [];
}
