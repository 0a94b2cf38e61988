namespace Veltrane.Client;

/// <summary>Texts of result codes: the key of each is the code's name.</summary>
static class ErrorTexts
{
    /// <summary>Staff see the names of error codes; players see only the numbers.</summary>
    public static bool ShowsNames => ZVCScenManager.CurrentUserData()?.m_eAuthLevel > ZVM_USER_AUTH_LEVEL.NORMAL_USER;

    public static string Find(string key)
    {
        var text = ZVCStringTable.CheckExistString(key) ? ZVCStringTable.GetString(key) : "";
        text = text.Length > 0 ? text : ZVCStringTable.GetString("SI_ERROR_DEFAULT_MESSAGE");
        if (!IsAboutFiles(key) || StartOptions.Current.AskForTrouble?.Invoke() is not { Length: > 0 } trouble)
        {
            return text;
        }

        StartOptions.Current.Report?.Invoke($"{text} {trouble}");
        return $"{text}\n{trouble}";
    }

    /// <summary>Who plays alone can mend them.</summary>
    static bool IsAboutFiles(string key) =>
        key is nameof(ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA) or nameof(ZVM_ERROR_CODE.NEC_DB_FAIL_CREATE_MEMBER);
}
