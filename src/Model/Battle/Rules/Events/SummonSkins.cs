namespace Veltrane.Model;

/// <summary>Reads which skin a summoned unit wears with which skin of its summoner: a list of {summoner's, summoned unit's}.</summary>
static class SummonSkins
{
    const string Column = "m_dicSummonedUnitSkin";

    public static void Read(ZVMLua lua, ref Dictionary<int, int>? skins)
    {
        if (!lua.HasTable(Column))
        {
            return;
        }

        skins = [];
        foreach (var _ in lua.OpenRows(Column))
        {
            int summoner = 0,
                summoned = 0;
            if (lua.GetData(1, ref summoner) && lua.GetData(2, ref summoned) && !skins.TryAdd(summoner, summoned))
            {
                ZVMTempletError.Add($"[SummonedUnitSkin] skin {summoner} repeats. filename:{lua.Place}");
            }
        }
    }
}
