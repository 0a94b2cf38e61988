using System.Globalization;
using System.Text;
using static Veltrane.Client.TempLoginConnector;

namespace Veltrane.Client;

public sealed partial class PatchCheckController
{
    readonly StringBuilder _sb = new();
    string _lastLog = "";
    bool _openTag;
    bool _contentTag;

    /// <summary>The log since the last request for a configuration, or the tags that are to be seen.</summary>
    public string logStr => _openTag || _contentTag || _sb.Length == 0 ? _lastLog : _lastLog = _sb.ToString();

    public bool OpenTag
    {
        get => _openTag;
        set
        {
            if (value && !_openTag)
            {
                (_contentTag, _lastLog) = (false, Columns(TempLoginConnectReceiver.OpenTagList, 2));
            }

            _openTag = value;
        }
    }

    public bool ContentTag
    {
        get => _contentTag;
        set
        {
            if (value && !_contentTag)
            {
                (_openTag, _lastLog) = (false, Columns(TempLoginConnectReceiver.ContentTagList, 3));
            }

            _contentTag = value;
        }
    }

    public bool IsSaveToTag =>
        TempLoginConnectReceiver.ContentTagList is { Count: > 0 } || TempLoginConnectReceiver.OpenTagList is { Count: > 0 };

    public void SaveLogToText()
    {
        if (_sb.Length > 0)
        {
            Save("PatchLog", _sb.ToString);
        }
    }

    public void SaveTagListToText()
    {
        if (
            TempLoginConnectReceiver.ContentTagList is not { Count: > 0 } contentTags
            || TempLoginConnectReceiver.OpenTagList is not { Count: > 0 } openTags
        )
        {
            return;
        }

        var rule = new string('-', 49);
        Save(
            "PatchTag",
            () =>
                string.Join(
                    '\n',
                    [
                        "ip : " + _patcher.ServiceIP,
                        "version : " + _patcher.VersionAddress,
                        "------------------ content tag ------------------",
                        rule,
                        rule,
                        .. contentTags,
                        rule,
                        rule,
                        "------------------- open tag --------------------",
                        rule,
                        rule,
                        .. openTags,
                        rule,
                        rule,
                        "",
                    ]
                )
        );
    }

    /// <summary>The first stands alone in its row.</summary>
    static string Columns(List<string>? tags, int width) =>
        string.Concat((tags ?? []).Select((tag, place) => $"[{tag}] " + (place % width == 0 ? "\n" : "")));

    void Mark(string step) => Note($"{lineStr} {step}");

    void Note(string text) => Handling($"{LogKey} {text}", "", EngineLogType.Log);

    void Handling(string message, string stack, EngineLogType type)
    {
        if (!message.Contains(LogKey, StringComparison.Ordinal))
        {
            return;
        }

        _sb.Append('[').Append(type).Append("] ").AppendLine(message);
        if (message.Contains("[Error]", StringComparison.Ordinal))
        {
            _sb.AppendLine("================================ [error stack trace] ================================")
                .AppendLine(stack)
                .AppendLine("================================ =================== ================================");
        }
    }

    void Save(string kind, Func<string> text)
    {
        var now = DateTime.Now;
        var name = string.Create(CultureInfo.InvariantCulture, $"{now.Hour}_{now.Minute}_{now.Second}_{kind}.txt");
        var path = Path.Combine(StartOptions.Current.DataFolder, "Patch", name);
        Note("filePath => " + path);
        ZVCPatchUtility.CreateFolderOf(path);
        File.WriteAllText(path, text());
    }
}
