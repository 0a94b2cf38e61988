using System.Collections.Concurrent;

namespace Veltrane.Client;

/// <summary>Mails a player's report. It is put together on the main thread, and sent on another.</summary>
public static partial class ZVCReportManager
{
    const int MAX_SEND_LOG_COUNT_FRONT = 5;
    const int MAX_SEND_LOG_COUNT_BACK = 5;

    static readonly ConcurrentQueue<Action> m_ReservedActionQueue = new();

    public static bool IsReportOpened() =>
        ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.BUG_REPORT_SYSTEM)
        && (ZVCDefineManager.DEFINE_SAVE_LOG || ZVCDefineManager.DEFINE_USE_CHEAT);

    public static void SendReport(string message, bool bAttachLog)
    {
        if (IsReportOpened())
        {
            SendReport(message, bAttachLog ? CloseLogs() : []);
        }
    }

    public static void Update()
    {
        while (!m_ReservedActionQueue.IsEmpty && IsReportOpened() && m_ReservedActionQueue.TryDequeue(out var action))
        {
            action();
        }
    }

    /// <summary>Begins a new log file, and returns the first and the last ones of this run.</summary>
    static List<string> CloseLogs()
    {
        var logs = ZVCLogManager.GetCurrentOpenedLogs().ToList();
        ZVCLogManager.CreateNewLogFile();
        return [.. logs.Where((_, index) => index < MAX_SEND_LOG_COUNT_FRONT || index >= logs.Count - MAX_SEND_LOG_COUNT_BACK)];
    }

    static void SendReport(string message, List<string> attachments)
    {
        var (sender, subject, body) = (EmailSender.FromSettings(), BuildSubject(), BuildMessageBody(message));
        ZVMPopUpBox.OpenWaitBox();
        Task.Run(() =>
        {
            try
            {
                sender.SendEmail(subject, body, attachments);
                m_ReservedActionQueue.Enqueue(static () =>
                    ZVCPopupOKCancel.OpenOKBoxByStringID("SI_PF_BUG_REPORT_POPUP_TITLE", "SI_PF_BUG_REPORT_POPUP_SUCCESS")
                );
            }
            catch (Exception exception)
            {
                m_ReservedActionQueue.Enqueue(() => ReportFailure(exception));
            }

            m_ReservedActionQueue.Enqueue(ZVMPopUpBox.CloseWaitBox);
        });
    }

    static void ReportFailure(Exception exception)
    {
        Log.Error($"[Report] Exception Occurred. e : {exception.Message}");
        Prompts.Tell(nameof(ZVM_ERROR_CODE.NEC_FAIL_BUG_REPORT_SEND_MAIL));
    }

    static string BuildSubject() =>
        ZVCStringTable.GetString(
            "SI_SYSTEM_REPORT_SUBJECT",
            ZVMContentsVersionManager.GetCountryTag(),
            ZVCScenManager.CurrentUserData()?.m_UserNickName ?? ""
        );

    static string BuildMessageBody(string message)
    {
        var user = ZVCScenManager.CurrentUserData();
        return ZVCStringTable.GetString(
            "SI_SYSTEM_REPORT_BODY",
            user?.m_UserNickName ?? "",
            $"{user?.m_FriendCode}",
            ZVCPublisherModule.Auth.GetPublisherAccountCode(),
            App.RuntimePlatform,
            ZVCUtilString.GetAppVersionText(),
            ZVCUtil.PatchVersion,
            ZVCUtil.PatchVersionEA,
            message
        );
    }
}
