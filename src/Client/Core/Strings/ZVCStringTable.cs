using System.Globalization;

namespace Veltrane.Client;

/// <summary>
/// The texts of the player's language by their keys. A key without a text comes back itself, so that what is missing is seen and
/// never empty.
/// </summary>
public static partial class ZVCStringTable
{
    const int DIC_STRING_SIZE = 35000;

    /// <summary>Stands in texts for the player's name.</summary>
    public const string USER_NICK_NAME = "<usernickname>";

    static readonly Dictionary<string, string> m_dicString = new(DIC_STRING_SIZE, StringComparer.Ordinal);

    public static ZVM_NATIONAL_CODE m_NationalCode { get; set; } = ZVM_NATIONAL_CODE.NNC_KOREA;

    public static void Clear()
    {
        m_NationalCode = ZVM_NATIONAL_CODE.NNC_KOREA;
        m_dicString.Clear();
    }

    public static ZVM_NATIONAL_CODE GetNationalCode() => m_NationalCode;

    public static void SetNationalCode(ZVM_NATIONAL_CODE code) => m_NationalCode = code;

    /// <summary>A string of another language than the present one is ignored.</summary>
    public static void AddString(ZVM_NATIONAL_CODE nationalCode, string strID, string value, bool bOverwriteDuplicate)
    {
        if (nationalCode != m_NationalCode || m_dicString.TryAdd(strID, value))
        {
            return;
        }

        if (bOverwriteDuplicate)
        {
            m_dicString[strID] = value;
        }
        else
        {
            Log.Error($"Duplicate String National[{nationalCode}] StrID[{strID}]  Prev[{m_dicString[strID]}] New[{value}]");
        }
    }

    public static void ChangeString(string strID, string newData)
    {
        if (m_dicString.ContainsKey(strID))
        {
            m_dicString[strID] = newData;
        }
    }

    public static bool CheckExistString(string strID) => m_dicString.ContainsKey(strID);

    /// <summary>
    /// The text of a key. "KEY@@A@@42" fills the text's placeholders with what follows: texts where those are keys, else the words
    /// themselves.
    /// </summary>
    /// <param name="bSkipErrorCheck">A missing key is expected, and no line in the log.</param>
    public static string GetString(string? strID, bool bSkipErrorCheck = false)
    {
        if (strID is null || !strID.Contains(ZVMConst.ServerString.Seperator, StringComparison.Ordinal))
        {
            return GetString(strID, bSkipErrorCheck, null);
        }

        var parts = strID.Split(ZVMConst.ServerString.Seperator);
        return GetString(parts[0], bSkipErrorCheck, [.. parts[1..].Select(ArgumentOf)]);
    }

    static object ArgumentOf(string part) => NumberIn(part) ?? GetString(part, true, null);

    /// <summary>A number in an argument stays one, so that a text can group its digits.</summary>
    internal static object? NumberIn(string part) =>
        long.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && part[0] != '0' ? number : null;

    public static string GetString(string? strID, params object?[]? param) => GetString(strID, false, param);

    /// <summary>The text of an error is that of its name.</summary>
    public static string GetString(ZVM_ERROR_CODE error_code) => GetString(error_code.ToString());

    public static string GetString(string? strID, bool bSkipErrorCheck, params object?[]? param)
    {
        ZVCScenManager.GetScenManager()?.SetLanguage();
        if (strID is null)
        {
            return "";
        }

        if (m_dicString.TryGetValue(strID, out var text))
        {
            return param is { Length: > 0 } ? ProcessParameteredString(text, param) : text;
        }

        if (!bSkipErrorCheck)
        {
            Log.Debug("No Define String: " + strID);
        }

        return strID;
    }

    /// <summary>Fills the placeholders, then the player's name, then what Korean particles depend on.</summary>
    public static string ProcessParameteredString(string stringValue, object?[]? param)
    {
        var text = param is null ? stringValue : string.Format(CultureInfo.CurrentCulture, stringValue, param);
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            text = text.Replace(USER_NICK_NAME, user.m_UserNickName, StringComparison.Ordinal);
        }

        return m_NationalCode == ZVM_NATIONAL_CODE.NNC_KOREA ? Korean.ReplaceJosa(text) : text;
    }
}
