/*
 * Measures the loading of a 100,000-row table, the program's peak memory and the bytes allocated
 * by look-ups, then runs PlayerRecordBench. Run starts the program again with the word make; that
 * child writes the compiled table to a temporary file and returns. The parent waits for it, reads
 * and deletes the file, enciphers the bytes and serves them through OneScript.
 */
using System.Diagnostics;
using System.Text;

namespace Veltrane.Bench;

/// <summary>How fast and in how much memory the largest data tables load, and what a look-up costs.</summary>
public static class ModelBench
{
    const int Rows = 100_000;
    const string MakeCommand = "make";
    const double Megabyte = 1024 * 1024;

    public static bool Run(string[] args)
    {
        // Parent and child both work out this path, so it need not be passed along.
        var path = Path.Combine(Path.GetTempPath(), "veltrane-bench-table.lua");
        if (args is [MakeCommand])
        {
            File.WriteAllBytes(path, ScriptCompiler.Compile(TableText(), "LUA_BENCH"));
            return true;
        }

        // Another process writes the table: making it takes more memory than reading it.
        using (var maker = Process.Start(Environment.ProcessPath!, ["model", MakeCommand]))
        {
            maker.WaitForExit();
        }

        var chunk = File.ReadAllBytes(path);
        File.Delete(path);
        // The file holds the plain compiled chunk; it is enciphered in place here, before the
        // clock starts.
        Crypto2.Encrypt(chunk, chunk.Length);
        ZVMLua.Source = new OneScript(chunk);

        var figures = new Figures();
        var watch = Stopwatch.StartNew();
        ZVMTempletContainer<BenchTemplet>.Load("AB_SCRIPT", "LUA_BENCH", "BENCH", BenchTemplet.LoadFromLUA, row => row.StrID);
        figures.AtMost(
            $"{ZVMTempletContainer<BenchTemplet>.Values.Count:#,0} rows of 20 columns into templets",
            watch.Elapsed.TotalSeconds,
            "s",
            1.5
        );
        using var process = Process.GetCurrentProcess();
        // The peak covers the process from its start, so it is read before PlayerRecordBench
        // builds its player. The child's memory does not count.
        figures.AtMost("memory of the whole program at its peak", process.PeakWorkingSet64 / Megabyte, "MB", 250);
        figures.AtMost("allocated by 100,000 look-ups by id", LookUp(), "bytes", 0);
        PlayerRecordBench.Run(figures);
        return figures.AllMet;
    }

    static long LookUp()
    {
        var found = 0;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var key = 1; key <= Rows; key++)
        {
            found += ZVMTempletContainer<BenchTemplet>.Find(key) is null ? 0 : 1;
        }

        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        // Rows missing from the container would make the figure meaningless, so any miss throws.
        // Keys run from 1 to Rows, just as TableText numbers them.
        return found == Rows ? allocated : throw new InvalidOperationException($"only {found} rows found");
    }

    static string TableText()
    {
        var text = new StringBuilder("BENCH = {\n");
        for (var i = 1; i <= Rows; i++)
        {
            // Only the ids are unique: 5,000 names and 900 icons repeat over the rows.
            text.Append(
                $"{{m_ID={i},m_StrID='ROW_{i}',m_Name='SI_NAME_{i % 5000}',m_Icon='ICON_{i % 900}',m_Grade='Monday',m_Kind='Friday',"
            );
            // Row 7 gets false, TAG_7, a rate of 7 / 7 = 1 and a speed of 7.5.
            text.Append(
                $"m_bOpen={(i % 2 == 0 ? "true" : "false")},m_OpenTag='TAG_{i % 40}',m_fRate={i % 100 / 7f:0.###},m_fSpeed={i % 30}.5,"
            );
            for (var column = 11; column <= 20; column++)
            {
                // Row 1,999 holds 999 + 11 = 1010 in column 11.
                text.Append($"m_Value{column}={i % 1000 + column},");
            }

            text.Append("},\n");
        }

        return text.Append('}').ToString();
    }

    sealed class OneScript(byte[] chunk) : IScriptSource
    {
        public byte[]? ReadLooseFile(string path) => null;

        /// <summary>
        /// There is one script, so any name gets it.
        /// </summary>
        public byte[]? ReadAsset(string bundleName, string assetName) => chunk;

        public bool HasAsset(string bundleName, string assetName) => true;
    }
}
