namespace Veltrane.Packer;

/// <summary>Where the ways into other parts of the game lead. A wrong one would do nothing when a player takes it.</summary>
static class ShortcutTargets
{
    public static IEnumerable<(string Text, string Message)> Missing(ScriptRow row, CheckedContent content)
    {
        foreach (var (column, text) in row.Columns)
        {
            var known = column switch
            {
                "GuideShortCut" => content.Guides,
                "m_ShortCutShopTabID" or "m_ShopShortcut" or "ShopShortCut" or "ShopTabStrID" => content.ShopTabs,
                "m_ShortCut" => row.Columns.GetValueOrDefault("m_ShortCutType") switch
                {
                    "SHORTCUT_DUNGEON" => content.Stages,
                    "SHORTCUT_GUIDE" => content.GuideArticles,
                    "SHORTCUT_SHOP" or "SHORTCUT_SHOP_SCENE" => content.ShopTabs,
                    _ => null,
                },
                _ => null,
            };
            // A shop's tab may have numbers behind it. Nothing is known of a folder with only a few tables.
            if (text.Length > 0 && known is { Count: > 0 } && !known.Contains(text.Split(',', ' ')[0]))
            {
                yield return (text, $"{column} leads nowhere: {text}");
            }
        }
    }
}
