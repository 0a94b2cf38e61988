namespace Veltrane.Client;

/// <summary>What the data designers tune of the client alone: no server computes with it.</summary>
public static class ZVCClientConst
{
    /// <summary>An automatic dive moves that much faster, and its windows close that much sooner.</summary>
    public static float DiveAutoSpeed { get; set; } = 1;

    // How long a cutscene that plays by itself rests on a long line: for each character, in 0.02 s.
    public static float NextTalkChangeSpeedWhenAuto_Fast { get; set; } = 1;

    public static float NextTalkChangeSpeedWhenAuto_Normal { get; set; } = 1.2f;

    public static float NextTalkChangeSpeedWhenAuto_Slow { get; set; } = 1.4f;

    public static void LoadFromLUA(string fileName)
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath("AB_SCRIPT", fileName, bAddCompiledLuaPostFix: true) || !(LoadDive(lua) & LoadCutscene(lua)))
        {
            Log.Error($"fail loading lua file:{fileName}");
        }
    }

    static bool LoadDive(ZVMLua lua)
    {
        using var table = lua.OpenTable("Dive", "[ClientConst] loading Dive table failed.");
        var isThere = lua.GetData("fAutoSpeed", out float speed, 1);
        DiveAutoSpeed = speed;
        return isThere;
    }

    /// <summary>A speed that is left out is that of the one before it, so that a table may name a single one for all.</summary>
    static bool LoadCutscene(ZVMLua lua)
    {
        using var table = lua.OpenTable("Cutscen", "[ClientConst] loading Cutscen table failed.");
        var speed = 1f;
        var isComplete = lua.GetData("fNextTalkChangeSpeedWhenAuto_Fast", ref speed);
        NextTalkChangeSpeedWhenAuto_Fast = speed;
        isComplete &= lua.GetData("fNextTalkChangeSpeedWhenAuto_Normal", ref speed);
        NextTalkChangeSpeedWhenAuto_Normal = speed;
        isComplete &= lua.GetData("fNextTalkChangeSpeedWhenAuto_Slow", ref speed);
        NextTalkChangeSpeedWhenAuto_Slow = speed;
        return isComplete;
    }
}
