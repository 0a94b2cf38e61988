using System.Globalization;

namespace Veltrane.Client;

/// <summary>An arrangement of the home as the Lua text in which the device keeps it.</summary>
public static class LobbyPresetText
{
    public static string EncodeBGInfo(ZVMBackgroundInfo info) =>
        FormattableString.Invariant(
            $"BgInfo={{bgID={info.backgroundItemId},bgmID={info.backgroundBgmId},{string.Concat(info.unitInfoList.Select(Encode))}}}"
        );

    /// <summary>None if it is unreadable. Whoever has left the army leaves an empty place.</summary>
    public static ZVMBackgroundInfo? DecodeBGInfo(string text, ZVMArmyData army)
    {
        using var lua = new ZVMLua();
        if (!TryRun(lua, text) || !lua.OpenTable("BgInfo"))
        {
            return null;
        }

        var info = new ZVMBackgroundInfo { backgroundItemId = lua.GetInt32("bgID", 0), backgroundBgmId = lua.GetInt32("bgmID", 0) };
        while (lua.OpenTable(info.unitInfoList.Count + 1))
        {
            if (!long.TryParse(lua.GetString("uid", null), CultureInfo.InvariantCulture, out var uid))
            {
                return null;
            }

            info.unitInfoList.Add(Decode(lua, uid, army));
            lua.CloseTable();
        }

        return info;
    }

    static bool TryRun(ZVMLua lua, string text)
    {
        try
        {
            return lua.DoString(text);
        }
        catch (LuaScriptException)
        {
            return false;
        }
    }

    static string Encode(ZVMBackgroundUnitInfo unit) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{{uid=\"{unit.unitUid}\",type={(int)unit.unitType},size={unit.unitSize:G7},face={unit.unitFace},"
                + $"X={unit.unitPosX:G7},Y={unit.unitPosY:G7},back={(unit.backImage ? "true" : "false")},skinOption={unit.skinOption},}},"
        );

    static ZVMBackgroundUnitInfo Decode(ZVMLua lua, long uid, ZVMArmyData army)
    {
        var type = (ZVM_UNIT_TYPE)lua.GetInt32("type", 0);
        var isGone = type switch
        {
            ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP => army.GetUnitOrShipFromUID(uid) is null,
            ZVM_UNIT_TYPE.NUT_OPERATOR => army.GetOperatorFromUId(uid) is null,
            _ => false,
        };
        return new()
        {
            unitUid = isGone ? 0 : uid,
            unitType = isGone ? ZVM_UNIT_TYPE.NUT_INVALID : type,
            unitFace = isGone ? 0 : lua.GetInt32("face", 0),
            unitSize = lua.GetFloat("size", 0),
            unitPosX = lua.GetFloat("X", 0),
            unitPosY = lua.GetFloat("Y", 0),
            backImage = lua.GetBoolean("back", false),
            skinOption = lua.GetInt32("skinOption", 0),
        };
    }
}
