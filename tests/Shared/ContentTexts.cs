using Veltrane.Client;

namespace Veltrane.Tests;

/// <summary>Fills the string table from the texts as they are written, without packing them first.</summary>
static class ContentTexts
{
    public static void Load(string contentFolder, ZVM_NATIONAL_CODE language)
    {
        ZVCStringTable.Clear();
        ZVCStringTable.SetNationalCode(language);
        var column = language == ZVM_NATIONAL_CODE.NNC_KOREA ? 2 : 1;
        foreach (var file in Directory.EnumerateFiles(Path.Combine(contentFolder, "texts"), "*.tsv"))
        {
            foreach (var row in File.ReadLines(file).Select(static line => line.Split('\t')).Where(row => row.Length > column))
            {
                ZVCStringTable.AddString(language, row[0], row[column].Replace("\\n", "\n"), bOverwriteDuplicate: true);
            }
        }
    }
}
