namespace Veltrane.Model;

// Reads numbers by the field's name or the element's position; a text that is a number counts. Each reader returns whether there was one.
// Without a default, the result stays as it was when there was none.
public sealed unsafe partial class ZVMLua
{
    public bool GetData(string keyName, ref int rValue) => TryInteger(keyName, out var value) ? Set(out rValue, (int)value) : Miss(keyName);

    public bool GetData(string keyName, ref short rValue) =>
        TryInteger(keyName, out var value) ? Set(out rValue, (short)value) : Miss(keyName);

    public bool GetData(string keyName, ref byte rValue) =>
        TryInteger(keyName, out var value) ? Set(out rValue, (byte)value) : Miss(keyName);

    public bool GetData(string keyName, ref long rValue) => TryInteger(keyName, out var value) ? Set(out rValue, value) : Miss(keyName);

    public bool GetData(string keyName, ref float rValue) =>
        TryNumber(keyName, out var value) ? Set(out rValue, (float)value) : Miss(keyName);

    public bool GetData(string keyName, ref double rValue) => TryNumber(keyName, out var value) ? Set(out rValue, value) : Miss(keyName);

    public bool GetData(int iIndex, ref int rValue) => TryInteger(iIndex, out var value) && Set(out rValue, (int)value);

    public bool GetData(int iIndex, ref short rValue) => TryInteger(iIndex, out var value) && Set(out rValue, (short)value);

    public bool GetData(int iIndex, ref byte rValue) => TryInteger(iIndex, out var value) && Set(out rValue, (byte)value);

    public bool GetData(int iIndex, ref long rValue) => TryInteger(iIndex, out var value) && Set(out rValue, value);

    public bool GetData(int iIndex, ref float rValue) => TryNumber(iIndex, out var value) && Set(out rValue, (float)value);

    public bool GetData(int iIndex, ref double rValue) => TryNumber(iIndex, out var value) && Set(out rValue, value);

    public bool GetData(string keyName, out int rValue, int defValue) =>
        Set(out rValue, defValue) && TryInteger(keyName, out var value) && Set(out rValue, (int)value);

    public bool GetData(string keyName, out short rValue, short defValue) =>
        Set(out rValue, defValue) && TryInteger(keyName, out var value) && Set(out rValue, (short)value);

    public bool GetData(string keyName, out byte rValue, byte defValue) =>
        Set(out rValue, defValue) && TryInteger(keyName, out var value) && Set(out rValue, (byte)value);

    public bool GetData(string keyName, out long rValue, long defValue) =>
        Set(out rValue, defValue) && TryInteger(keyName, out var value) && Set(out rValue, value);

    public bool GetData(string keyName, out float rValue, float defValue) =>
        Set(out rValue, defValue) && TryNumber(keyName, out var value) && Set(out rValue, (float)value);

    public bool GetData(string keyName, out double rValue, double defValue) =>
        Set(out rValue, defValue) && TryNumber(keyName, out var value) && Set(out rValue, value);

    public bool GetData(int iIndex, out int rValue, int defValue) =>
        Set(out rValue, defValue) && TryInteger(iIndex, out var value) && Set(out rValue, (int)value);

    public bool GetData(int iIndex, out short rValue, short defValue) =>
        Set(out rValue, defValue) && TryInteger(iIndex, out var value) && Set(out rValue, (short)value);

    public bool GetData(int iIndex, out byte rValue, byte defValue) =>
        Set(out rValue, defValue) && TryInteger(iIndex, out var value) && Set(out rValue, (byte)value);

    public bool GetData(int iIndex, out long rValue, long defValue) =>
        Set(out rValue, defValue) && TryInteger(iIndex, out var value) && Set(out rValue, value);

    public bool GetData(int iIndex, out float rValue, float defValue) =>
        Set(out rValue, defValue) && TryNumber(iIndex, out var value) && Set(out rValue, (float)value);

    public bool GetData(int iIndex, out double rValue, double defValue) =>
        Set(out rValue, defValue) && TryNumber(iIndex, out var value) && Set(out rValue, value);

    static bool Set<T>(out T target, T value)
    {
        target = value;
        return true;
    }

    bool TryInteger(string keyName, out long value)
    {
        var type = PushField(keyName);
        return TakeInteger(out value) || Refuse(type, keyName);
    }

    bool TryInteger(int iIndex, out long value)
    {
        value = 0;
        if (m_TableDepth == 0)
        {
            return false;
        }

        var type = PushElement(iIndex);
        return TakeInteger(out value) || Refuse(type, iIndex);
    }

    bool TryNumber(string keyName, out double value)
    {
        var type = PushField(keyName);
        return TakeNumber(out value) || Refuse(type, keyName);
    }

    bool TryNumber(int iIndex, out double value)
    {
        value = 0;
        if (m_TableDepth == 0)
        {
            return false;
        }

        var type = PushElement(iIndex);
        return TakeNumber(out value) || Refuse(type, iIndex);
    }

    /// <summary>Whole numbers are kept exactly, others are rounded toward zero.</summary>
    bool TakeInteger(out long value)
    {
        int isNumber;
        value = LuaNative.lua_tointegerx(state, -1, &isNumber);
        if (isNumber == 0)
        {
            value = (long)LuaNative.lua_tonumberx(state, -1, &isNumber);
        }

        LuaNative.Pop(state);
        return isNumber != 0;
    }

    bool TakeNumber(out double value)
    {
        int isNumber;
        value = LuaNative.lua_tonumberx(state, -1, &isNumber);
        LuaNative.Pop(state);
        return isNumber != 0;
    }

    bool Refuse<TKey>(int type, TKey key)
    {
        if (type == LuaNative.TypeString)
        {
            Log.Error($"WrongType: {key} filename:{Place}");
        }

        return false;
    }
}
