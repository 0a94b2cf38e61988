using System.Collections.Concurrent;
using System.Globalization;

namespace Veltrane.Client;

/// <summary>
/// Writes every line of the engine's log into numbered files, a thousand lines each, for whoever looks into a player's trouble.
/// Lines come from any thread.
/// </summary>
public static partial class ZVCLogManager
{
    const int MAX_LOG_LINE = 1000;

    /// <summary>Some 100 MB, which only a fault in every frame ever fills.</summary>
    const int MostFiles = 500;

    const string FilePattern = "*_Log*.TXT";

    static readonly TimeSpan KeptFor = TimeSpan.FromDays(3);
    static readonly Lock m_LockObject = new();
    static readonly List<LogLine> m_LogList = [];
    static readonly List<string> m_listLogFilePath = [];
    static readonly ConcurrentQueue<Action> m_ReservedActionQueue = new();

    static LogFile? file;
    static bool m_logMessageHandled;
    static int m_logFileNum;
    static string m_logFileTime = "";

    /// <summary>Where logs and replays lie. The program sets it at start.</summary>
    public static string SavePath { get; set; } = "";

    public static string GetSavePath() => SavePath;

    public static string GetLogSavePath() => Directory.CreateDirectory(Path.Combine(GetSavePath(), "Log")).FullName;

    /// <summary>Starts the next file. Called at every boot and again by the main scene.</summary>
    public static void Init()
    {
        CreateNewLogFile();
        DeleteOldLogFile();
        if (m_logMessageHandled)
        {
            return;
        }

        m_logMessageHandled = true;
        EngineLog.Logged += HandleLog;
    }

    /// <summary>Writes what a reader of the new file has to know first.</summary>
    public static void Introduce(string scene)
    {
        Log.Debug($"[{scene}] Logmanager Init");
        Log.Debug($"[{scene}] Aplication Version [{AppVersion.Text}]");
        Log.Debug($"[{scene}] Aplication ProductName [Veltrane]");
        Log.Debug($"[{scene}] Aplication Platform [{App.RuntimePlatform}]");
        Log.Debug($"[{scene}] Aplication DataPath [{AppContext.BaseDirectory}]");
        Log.Debug($"[{scene}] Aplication persistentDataPath [{StartOptions.Current.DataFolder}]");
    }

    /// <summary>Runs on the main thread what other threads left for it.</summary>
    public static void Update()
    {
        while (m_ReservedActionQueue.TryDequeue(out var action))
        {
            action();
        }
    }

    /// <summary>Of this run, the oldest first; the last one is still being written.</summary>
    public static IReadOnlyList<string> GetCurrentOpenedLogs()
    {
        lock (m_LockObject)
        {
            return [.. m_listLogFilePath];
        }
    }

    public static List<string> GetLogFileList() =>
        [.. Directory.GetFiles(GetLogSavePath(), FilePattern).OrderBy(static path => File.GetCreationTimeUtc(path).Date)];

    /// <summary>The lines of the present file so far.</summary>
    public static List<string> FlushLogList()
    {
        lock (m_LockObject)
        {
            List<string> lines = [.. m_LogList.Select(static line => line.ToString())];
            m_LogList.Clear();
            return lines;
        }
    }

    public static void CreateNewLogFile()
    {
        lock (m_LockObject)
        {
            m_LogList.Clear();
            OpenNewLogFile();
        }
    }

    static void HandleLog(string msg, string stackTrace, EngineLogType type)
    {
        var text = type is EngineLogType.Error or EngineLogType.Exception ? $"{msg}\n{stackTrace}" : msg;
        DateTime? time = DateTime.Now;
        lock (m_LockObject)
        {
            foreach (var line in text.Split('\n'))
            {
                AddLine(new LogLine(type, time, line));
                time = null;
            }
        }
    }

    static void AddLine(LogLine line)
    {
        m_LogList.Add(line);
        file?.Write(line);
        if (m_LogList.Count >= MAX_LOG_LINE)
        {
            m_LogList.Clear();
            OpenNewLogFile();
        }
    }

    static void OpenNewLogFile()
    {
        if (m_logFileTime.Length == 0)
        {
            m_logFileTime = DateTime.Now.ToString("yyyy_MM_dd_HH_mm_ss", CultureInfo.InvariantCulture);
        }

        m_logFileNum++;
        (var full, file) = (file, null);
        try
        {
            // Throws where the disk is full, and what is left in it with it.
            full?.Dispose();
            var path = Path.Combine(GetLogSavePath(), $"Veltrane_{m_logFileTime}_{m_logFileNum:D3}_Log.TXT");
            file = new LogFile(path, NeedsLogEncryption());
            m_listLogFilePath.Add(path);
            if (m_listLogFilePath.Count > MostFiles)
            {
                // The first and the last ones tell what led to the trouble, and what came of it.
                File.Delete(m_listLogFilePath[MostFiles / 2]);
                m_listLogFilePath.RemoveAt(MostFiles / 2);
            }
        }
        // Without a disk to write to the game goes on; the log still reaches the console.
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"No log file: {fault.Message}");
        }
    }

    static void DeleteOldLogFile()
    {
        foreach (var path in file is null ? [] : Directory.GetFiles(GetLogSavePath(), FilePattern))
        {
            try
            {
                if (DateTime.Now - File.GetLastAccessTime(path) > KeptFor)
                {
                    File.Delete(path);
                }
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Log.Warn($"An old log stays: {fault.Message}");
            }
        }
    }

    static bool NeedsLogEncryption() =>
        ZVCDefineManager.DEFINE_SAVE_LOG && !ZVCDefineManager.DEFINE_PURE_LOG && !ZVCDefineManager.DEFINE_USE_CHEAT;
}
