namespace Veltrane.Model;

static class TempletRow
{
    /// <summary>Hands over the rows of the open table that exist under the current contents tags.</summary>
    public static void ForEachRow(this ZVMLua lua, Action<ZVMLua> read)
    {
        for (var row = 1; lua.ReadRow(row, ReadOpen); row++) { }

        void ReadOpen(ZVMLua open)
        {
            if (ZVMContentsVersionManager.CheckContentsVersion(open))
            {
                read(open);
            }
        }
    }
}
