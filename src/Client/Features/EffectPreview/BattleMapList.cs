/*
 * Turns the markup of a map list into an asset, through a reader that is registered as the module
 * loads, before other code of it can ask for such a file.
 */
using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>The maps that the viewer steps through: <c>&lt;BattleMapList&gt;&lt;Map layout="BUNDLE@NAME"/&gt;&lt;/BattleMapList&gt;</c>.</summary>
public sealed class BattleMapList(Layout[] maps) : IAsset
{
    public Layout[] Maps { get; } = maps;

    [ModuleInitializer]
    internal static void Register() =>
        AssetReaders.Add("<BattleMapList>", static file => PlainAsset.Read(file, root => Read(root, file.Bundle)));

    /// <summary>
    /// Keeps the order of the elements. A layout that loads as null is left out, so a later map
    /// then has a lower index than its element.
    /// </summary>
    static BattleMapList Read(MarkupElement root, string bundle) =>
        new([
            .. root
                .Children.Select(map => AssetSource.LoadNamed<Layout>(map.Require("layout"), bundle, map.File, map.Line))
                .OfType<Layout>(),
        ]);
}
