/*
 * Shows one log file at a time, opened at its end where the newest lines are. The buttons and
 * OnActivated all lead to ShowFile, which lists the files anew, picks one by age and passes its
 * lines from Read to the list.
 */
namespace Veltrane.Client;

/// <summary>The log's files, from the one that is being written back to those of earlier runs.</summary>
public sealed class ZVCUIDevConsoleLog : ZVCUIDevConsoleContentBase
{
    public DevConsoleLines m_Lines = null!;
    public Label m_lbFile = null!;
    public ZVCUIComStateButton m_btnClear = null!;
    public ZVCUIComStateButton m_btnPrevious = null!;
    public ZVCUIComStateButton m_btnLatest = null!;

    /// <summary>How many files before the latest.</summary>
    int age;

    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.LOG, "Log");

    protected override void OnCreated()
    {
        // Reads age at the moment of the click, so repeated clicks go further back.
        ZVCUtil.SetBindFunction(m_btnPrevious, () => ShowFile(age + 1));
        ZVCUtil.SetBindFunction(m_btnLatest, () => ShowFile(0));
        ZVCUtil.SetBindFunction(m_btnClear, Clear);
    }

    protected override void OnActivated() => ShowFile(0);

    static string[] Read(string path)
    {
        try
        {
            // The latest file may still be open for writing. Without sharing for both reading and
            // writing, opening it would fail.
            using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            return reader.ReadToEnd().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The error takes the place of the lines, so the page tells why a file can't be read.
            return [fault.Message];
        }
    }

    void Clear()
    {
        ZVCLogManager.CreateNewLogFile();
        ShowFile(0);
    }

    void ShowFile(int wantedAge)
    {
        // Their names begin with the time of their run.
        var files = ZVCLogManager.GetLogFileList().OrderDescending(StringComparer.Ordinal).ToList();
        // Past the oldest file nothing changes: with three files and age 2, the request for 3 is
        // dropped and age stays 2.
        if (wantedAge < files.Count)
        {
            age = wantedAge;
            m_lbFile.Text = Path.GetFileName(files[age]);
            m_Lines.Show(Read(files[age]), fromEnd: true);
        }
    }
}
