namespace Veltrane.Client;

/// <summary>The texts that ship with the program; still none.</summary>
public static class ZVCPatcherStringList
{
    public static void LoadStrings(string fileName, string tableName, bool bOverwriteDuplicate)
    {
    }
}
