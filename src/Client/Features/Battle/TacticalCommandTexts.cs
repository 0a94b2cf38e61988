namespace Veltrane.Client;

public static class TacticalCommandTexts
{
    extension(ZVMTacticalCommandTemplet command)
    {
        public string GetTCName() => ZVCStringTable.GetString(command.m_TCName);

        /// <summary>The line about that buff for the own team; the empty text beyond the last.</summary>
        public string GetTCDescMyTeam(int index) => Line(command.m_lstTCDescMyTeam, index);

        public string GetTCDescEnemy(int index) => Line(command.m_lstTCDescEnemy, index);
    }

    static string Line(List<string> keys, int index) => ZVCStringTable.GetString(keys.ElementAtOrDefault(index));
}
