namespace Veltrane.Client;

/// <summary>Where a tutorial's event is offered, and what has to hold for it.</summary>
public sealed class ZVCTutorialReqTemplet : IZVMTemplet
{
    public int EventID;
    public TutorialStep Step;
    public TutorialPoint EventPoint;

    /// <summary>A list, so that both conditions may be of one kind.</summary>
    public List<(TutorialReq Kind, string Value)> dicReq = [];

    public int Key => EventID;

    public static ZVCTutorialReqTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCTutorialReqTemplet();
        if (
            !lua.GetData("EventID", ref templet.EventID)
            || !lua.GetDataEnum("Step", out templet.Step)
            || !lua.GetDataEnum("EventPoint", out templet.EventPoint)
        )
        {
            Log.Error("ZVCTutorialReqTemplet LoadFromLUA fail");
            return null;
        }

        foreach (var column in (string[])["Req", "Req2"])
        {
            if (Enum.TryParse(lua.GetText(column), out TutorialReq kind))
            {
                templet.dicReq.Add((kind, lua.GetText(column + "Value")));
            }
        }

        return templet;
    }
}
