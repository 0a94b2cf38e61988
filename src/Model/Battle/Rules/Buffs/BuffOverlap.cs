namespace Veltrane.Model;

/// <summary>Reads how many stacks of a buff are given.</summary>
static class BuffOverlap
{
    // Stacks travel as a byte.
    const int Limit = 255;

    public static bool Read(ZVMLua lua, ref int overlap, string owner, string buffStrID)
    {
        var added = 0;
        // Added stacks come on top of the buff's own one. Removed stacks are taken as they are.
        if (lua.GetData("m_AddOverlap", ref added))
        {
            overlap = added >= 0 ? added + 1 : added;
        }

        lua.GetData("m_Overlap", ref overlap);
        if (overlap < Limit)
        {
            return true;
        }

        Log.ErrorAndExit($"[{owner}] Overlap is to big [{overlap}/{Limit}] BuffID[{buffStrID}]");
        return false;
    }
}
