namespace Veltrane.Client;

/// <summary>One step of a scripted event. What its number and its string mean depends on the type.</summary>
public sealed record ZVCGameEventTemplet(int EventID, GameEventType EventType, string Text = "", int Value = 0, string StringValue = "")
{
    public string[] Words => StringValue.Split([',', ' '], StringSplitOptions.RemoveEmptyEntries);

    public static ZVCGameEventTemplet? LoadFromLUA(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
        && lua.GetData("EventID", out int id, 0)
        && lua.GetDataEnum("EventType", out GameEventType type)
            ? new(id, type, lua.GetText("Text" + ZVCCutScenManager.Language), lua.GetInt32("Value", 0), lua.GetText("StringValue"))
            : null;
}
