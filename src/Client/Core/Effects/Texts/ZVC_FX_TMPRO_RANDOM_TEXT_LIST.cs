/*
 * Holds the weighted entries that ZVC_FX_TMPRO_RANDOM_TEXT picks from. A module initializer
 * registers the reader, so no other code has to call Register. An entry must have Text; without
 * Prob it weighs 1.
 */
using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>Texts to pick from: <c>&lt;RandomTexts&gt;&lt;Entry Text="KEY" Prob="2"/&gt;&lt;/RandomTexts&gt;</c>.</summary>
public sealed class ZVC_FX_TMPRO_RANDOM_TEXT_LIST(RandomTextInfo[] infos) : IAsset
{
    public RandomTextInfo[] Infos { get; } = infos;

    [ModuleInitializer]
    internal static void Register() => AssetReaders.Add("<RandomTexts>", static file => PlainAsset.Read(file, Read));

    static ZVC_FX_TMPRO_RANDOM_TEXT_LIST Read(MarkupElement root) =>
        new([.. root.Children.Select(static entry => new RandomTextInfo(entry.Require("Text"), entry.Get("Prob", 1f)))]);
}
