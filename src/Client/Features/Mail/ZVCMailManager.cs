namespace Veltrane.Client;

/// <summary>What has been fetched of the mailbox, newest first. The server keeps the mails and hands them out page by page.</summary>
public static class ZVCMailManager
{
    // Seconds between two requests.
    const float MAIL_REFRESH_INTERVAL = 5;
    const float MAIL_NEXT_INTERVAL = 1;

    static readonly SortedList<long, ZVMPostData> s_slstPostData = new(Comparer<long>.Create(static (a, b) => b.CompareTo(a)));
    static int s_MailTotalCount;
    static bool s_bServerHaveNewMail;
    static bool s_bRefreshOnNextInterval;
    static float s_fRefreshMailTimer = MAIL_REFRESH_INTERVAL;
    static float s_fNextMailTimer = MAIL_NEXT_INTERVAL;

    public delegate void OnMailFlagChange(bool bHaveMail);

    public delegate void OnMailCountChange(int TotalCount);

    public static event OnMailFlagChange? dOnMailFlagChange;

    public static event OnMailCountChange? dOnMailCountChange;

    public static int GetReceivedMailCount() => s_slstPostData.Count;

    /// <summary>The number of mails in all, as the server last told it.</summary>
    public static int GetTotalMailCount() => s_MailTotalCount;

    public static ZVMPostData? GetMailByIndex(int index) => s_slstPostData.Values.ElementAtOrDefault(index);

    public static ZVMPostData? GetMailByPostID(long postIndex) => s_slstPostData.GetValueOrDefault(postIndex);

    public static IList<ZVMPostData> GetPostList() => s_slstPostData.Values;

    public static long GetLastMailIndex() => s_slstPostData.Keys.LastOrDefault();

    public static bool HasNewMail() => s_bServerHaveNewMail || s_MailTotalCount > 0;

    public static bool CanRefreshMail() =>
        ZVCScenManager.CurrentUserData()?.m_UserNickName is not null && s_fRefreshMailTimer >= MAIL_REFRESH_INTERVAL;

    public static bool CanGetNextMail() => s_fNextMailTimer >= MAIL_NEXT_INTERVAL && s_slstPostData.Count < s_MailTotalCount;

    public static void RefreshMailList()
    {
        if (CanRefreshMail())
        {
            (s_bRefreshOnNextInterval, s_fRefreshMailTimer, s_bServerHaveNewMail) = (false, 0, false);
            s_slstPostData.Clear();
            ZVCPacketSender.Send_ZVMPacket_POST_LIST_REQ(0);
        }
        else if (s_bServerHaveNewMail)
        {
            // A letter has come since the last refresh, which was only just now.
            SetRefreshOnNextInterval();
        }
    }

    public static void GetNextMail()
    {
        if (CanGetNextMail())
        {
            (s_fNextMailTimer, s_bServerHaveNewMail) = (0, false);
            ZVCPacketSender.Send_ZVMPacket_POST_LIST_REQ(GetLastMailIndex());
        }
    }

    public static void SetRefreshOnNextInterval() => s_bRefreshOnNextInterval = true;

    /// <summary>A negative count leaves the total as it is.</summary>
    public static void AddMail(List<ZVMPostData>? mails, int newTotalCount)
    {
        SetTotal(newTotalCount);
        mails?.ForEach(static mail => s_slstPostData[mail.postIndex] = mail);
        NotifyToObservers();
    }

    public static void OnPostReceive(ZVMPacket_POST_RECEIVE_ACK sPacket)
    {
        SetTotal(sPacket.postCount);
        if (sPacket.postIndex != 0)
        {
            RemoveMail(sPacket.postIndex);
        }
        else
        {
            // All at once; what did not fit is still with the server.
            s_slstPostData.Clear();
            s_bServerHaveNewMail = false;
            s_bRefreshOnNextInterval |= sPacket.postCount != 0;
        }

        NotifyToObservers();
    }

    public static void RemoveMail(long postIndex) => s_slstPostData.Remove(postIndex);

    public static void CheckAndRemoveExpiredMail()
    {
        var expired = s_slstPostData
            .Values.Where(static mail =>
                mail.expirationDate < ZVMConst.Post.UnlimitedExpirationUtcDate && ServerClock.HasPassed(mail.expirationDate)
            )
            .ToList();
        if (expired.Count > 0)
        {
            expired.ForEach(static mail => RemoveMail(mail.postIndex));
            // Or the mark would stay on for an empty mailbox, and paging would never end. A count that came since may lack them already.
            SetTotal(Math.Max(s_slstPostData.Count, s_MailTotalCount - expired.Count));
            NotifyToObservers();
        }
    }

    public static void OnNewMailNotify(int count)
    {
        s_bServerHaveNewMail = true;
        s_MailTotalCount += count;
        if (ZVCUIMail.IsInstanceOpen)
        {
            SetRefreshOnNextInterval();
        }

        NotifyToObservers();
    }

    public static void NotifyToObservers()
    {
        dOnMailFlagChange?.Invoke(HasNewMail());
        dOnMailCountChange?.Invoke(s_MailTotalCount);
    }

    [DropsPlayer]
    public static void Cleanup()
    {
        (s_fRefreshMailTimer, s_fNextMailTimer) = (MAIL_REFRESH_INTERVAL, MAIL_NEXT_INTERVAL);
        (s_MailTotalCount, s_bServerHaveNewMail) = (0, false);
        s_slstPostData.Clear();
    }

    public static void Update(float deltaTime)
    {
        if (s_fNextMailTimer <= MAIL_NEXT_INTERVAL)
        {
            s_fNextMailTimer += deltaTime;
        }

        if (s_fRefreshMailTimer <= MAIL_REFRESH_INTERVAL)
        {
            s_fRefreshMailTimer += deltaTime;
        }
        else if (s_bRefreshOnNextInterval)
        {
            RefreshMailList();
        }
    }

    static void SetTotal(int count) => s_MailTotalCount = count >= 0 ? count : s_MailTotalCount;
}
