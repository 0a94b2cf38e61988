/*
 * Reads enumeration members from a field or a list element of the open table. The value is pushed,
 * its text taken and then looked up through EnumNames. GetDataEnum leaves the last two steps to
 * ParseMember, and the overloads with a default put it in place of a missing or unknown member.
 */
namespace Veltrane.Model;

// Reads enumeration values, which tables write as the member's name.
public sealed partial class ZVMLua
{
    /// <summary>
    /// Unlike GetDataEnum, this hands an absent text to Miss, whose answer becomes the result, and
    /// logs an unknown name together with its key.
    /// </summary>
    public bool GetData<T>(string keyName, out T result)
        where T : struct, Enum
    {
        result = default;
        var text = "";
        if (!TakeText(PushField(keyName), false, ref text))
        {
            return Miss(keyName);
        }

        if (EnumNames<T>.TryParse(text, out result))
        {
            return true;
        }

        Log.Error($"[{typeof(T).Name}] undefined type. key:{keyName} value:{text} filename:{Place}");
        return false;
    }

    public bool GetData<T>(int iIndex, out T result)
        where T : struct, Enum => GetDataEnum(iIndex, out result);

    public bool GetData<T>(string keyName, out T result, T defValue)
        where T : struct, Enum => OrDefault(GetDataEnum(keyName, out result), ref result, defValue);

    public bool GetData<T>(int iIndex, out T result, T defValue)
        where T : struct, Enum => OrDefault(GetDataEnum(iIndex, out result), ref result, defValue);

    public bool GetDataEnum<T>(string keyName, out T result)
        where T : struct, Enum => ParseMember(PushField(keyName), out result);

    public bool GetDataEnum<T>(int iIndex, out T result)
        where T : struct, Enum
    {
        result = default;
        // Without an open table there is nothing to index, so the read fails before a push.
        return m_TableDepth > 0 && ParseMember(PushElement(iIndex), out result);
    }

    /// <summary>Tells a named member from nothing at all.</summary>
    public bool GetExplicitEnum<T>(int iIndex, out T? result)
        where T : struct, Enum
    {
        // An absent value gives null here, where GetDataEnum gives default, which looks the same
        // as a member numbered 0.
        var found = GetDataEnum<T>(iIndex, out var value);
        result = found ? value : null;
        return found;
    }

    /// <summary>
    /// Callers rely on arguments being evaluated left to right: the read assigns result before it
    /// is passed by ref. The return stays false when the default is used.
    /// </summary>
    static bool OrDefault<T>(bool found, ref T result, T defValue)
    {
        if (!found)
        {
            result = defValue;
        }

        return found;
    }

    /// <summary>
    /// The caller has already pushed the value and passes on the type that the push returned.
    /// </summary>
    bool ParseMember<T>(int type, out T result)
        where T : struct, Enum
    {
        result = default;
        var text = "";
        if (!TakeText(type, false, ref text))
        {
            return false;
        }

        if (EnumNames<T>.TryParse(text, out result))
        {
            return true;
        }

        ZVMUtil.ReportEnum<T>(text, $"no such member filename:{Place}");
        return false;
    }
}
