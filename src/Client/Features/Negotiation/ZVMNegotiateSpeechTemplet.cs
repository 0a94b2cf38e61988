/*
 * Reads one unit's negotiation lines for one skin from a script row and hands them out by
 * SpeechType through GetKey, as keys still to be looked up.
 */
namespace Veltrane.Client;

/// <summary>What a unit says in negotiations, as string keys.</summary>
public sealed class ZVMNegotiateSpeechTemplet
{
    public int m_UnitID;

    /// <summary>0: the unit's own look, and every skin without a row.</summary>
    public int m_SkinID;

    public string m_NegoStanby = "";
    public string m_NegoGreatSuccess = "";
    public string m_NegoSuccess = "";

    public static ZVMNegotiateSpeechTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVMNegotiateSpeechTemplet();
        // Read outside the condition, so a row without a skin keeps 0 and still loads.
        lua.GetData("m_SkinID", ref templet.m_SkinID);
        // The single & reads all four columns even after one has failed; one failure is enough to
        // log and drop the row.
        if (
            lua.GetData("m_UnitID", ref templet.m_UnitID)
            & lua.GetData("m_NegoStanby", ref templet.m_NegoStanby)
            & lua.GetData("m_NegoGreatSuccess", ref templet.m_NegoGreatSuccess)
            & lua.GetData("m_NegoSuccess", ref templet.m_NegoSuccess)
        )
        {
            return templet;
        }

        Log.Error("ZVMNegotiateSpeechTemplet LoadFromLUA fail");
        return null;
    }

    public string GetKey(SpeechType type) =>
        type switch
        {
            SpeechType.Ready => m_NegoStanby,
            SpeechType.GreatSuccess => m_NegoGreatSuccess,
            SpeechType.Success => m_NegoSuccess,
            _ => "",
        };
}
