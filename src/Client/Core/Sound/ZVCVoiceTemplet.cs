namespace Veltrane.Client;

/// <summary>A line that units may say on an occasion.</summary>
public sealed class ZVCVoiceTemplet
{
    public int Index { get; private init; }

    public VOICE_TYPE Type { get; private init; }

    public VOICE_CONDITION Condition { get; private init; }

    public int ConditionValue { get; private init; }

    /// <summary>Percent. Only the first row of a type counts.</summary>
    public int Rate { get; private init; }

    /// <summary>Percent.</summary>
    public int Volume { get; private init; }

    /// <summary>The last part of the clip's name.</summary>
    public string FileName { get; private init; } = "";

    public string Npc { get; private init; } = "";

    /// <summary>A line does not interrupt one with a smaller number.</summary>
    public int Priority { get; private init; }

    public static ZVCVoiceTemplet LoadFromLUA(ZVMLua lua) =>
        new()
        {
            Index = lua.GetInt32("Index", 0),
            Type = lua.GetEnum("Type", VOICE_TYPE.VT_NONE),
            Condition = lua.GetEnum("Condition", VOICE_CONDITION.VC_NONE),
            ConditionValue = lua.GetInt32("ConditionValue", 0),
            Rate = lua.GetInt32("Rate", 100),
            Volume = lua.GetInt32("Volume", 100),
            FileName = lua.GetText("FileName"),
            Npc = lua.GetText("NPC"),
            Priority = lua.GetInt32("Priority", int.MaxValue),
        };
}
