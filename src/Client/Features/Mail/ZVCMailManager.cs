namespace Veltrane.Client;

/// <summary>The player's mail; still only how much there is.</summary>
public static class ZVCMailManager
{
    public delegate void OnMailFlagChange(bool bHasNewMail);

    public static event OnMailFlagChange? dOnMailFlagChange;

    public static int s_MailTotalCount { get; private set; }

    public static bool HasNewMail() => s_MailTotalCount > 0;

    public static void SetCount(int count)
    {
        s_MailTotalCount = count;
        dOnMailFlagChange?.Invoke(HasNewMail());
    }
}
