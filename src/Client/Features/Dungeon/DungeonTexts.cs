namespace Veltrane.Client;

public static class DungeonTexts
{
    extension(ZVMDungeonTempletBase dungeon)
    {
        /// <summary>Empty for a dungeon without a name.</summary>
        public string GetDungeonName() =>
            string.IsNullOrWhiteSpace(dungeon.m_DungeonName) ? "" : ZVCStringTable.GetString(dungeon.m_DungeonName);

        public string GetDungeonDesc() => ZVCStringTable.GetString(dungeon.m_DungeonDesc);
    }
}
