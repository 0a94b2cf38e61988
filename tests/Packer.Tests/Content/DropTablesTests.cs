/*
 * Checks that static lists of table rows are emptied when the tables are dropped and filled again
 * by the next load. The first test loads everything, disposes of it and then searches the static
 * fields of both assemblies by reflection; HoldsRows picks the fields by their type.
 */
using System.Collections;
using System.Reflection;
using Veltrane.Client;

namespace Veltrane.Packer.Tests;

public sealed class DropTablesTests
{
    /// <summary>Fails for a side list whose class lacks a method with <see cref="DropsTablesAttribute"/>.</summary>
    [Fact]
    public void No_list_of_rows_outlives_the_tables()
    {
        using (new LoadedTables())
        {
            ClientTables.Load();
            ClientTables.Initialize();
        }

        var kept = new[] { typeof(GameTables), typeof(ClientTables) }
            .SelectMany(static type => type.Assembly.GetTypes())
            .Where(static type => !type.ContainsGenericParameters)
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static field =>
                HoldsRows(field.FieldType) && field.GetValue(null) is IEnumerable rows && rows.GetEnumerator().MoveNext()
            )
            .Select(static field => $"{field.DeclaringType!.Name}.{field.Name}");
        Assert.True(!kept.Any(), string.Join(' ', kept));
    }

    [Fact]
    public void The_guides_are_there_again_after_new_data()
    {
        for (var load = 0; load < 2; load++)
        {
            using var tables = new LoadedTables();
            Assert.NotNull(ZVCGuideTemplet.Find("GUIDE_BATTLE_UNIT_2"));
        }
    }

    /// <summary>
    /// Looks into nested type arguments: Dictionary&lt;int, List&lt;ShopItemTemplet&gt;&gt; counts,
    /// because the search goes on inside List.
    /// </summary>
    static bool HoldsRows(Type type) =>
        type.GenericTypeArguments.Any(static part =>
            part.IsAssignableTo(typeof(IZVMTemplet)) || part.Name.EndsWith("Templet", StringComparison.Ordinal) || HoldsRows(part)
        );
}
