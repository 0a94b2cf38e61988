namespace Veltrane.Model;

/// <summary>One of the things that a guild's badge is put together from.</summary>
public abstract class GuildBadgePart
{
    int m_ID;
    string look = "";
    bool m_LockbVisible;

    public int Key => m_ID;

    public int ID => m_ID;

    /// <summary>Whether the part is shown, as locked, before it can be chosen.</summary>
    public bool LockVisible => m_LockbVisible;

    public UnlockInfo UnlockInfo { get; private set; }

    protected string Look => look;

    protected static T? Read<T>(ZVMLua lua, string lookColumn)
        where T : GuildBadgePart, new()
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new T { UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: true) };
        return lua.Whole(
            lua.GetData("ID", ref row.m_ID) & lua.GetData(lookColumn, ref row.look) & lua.GetData("m_LockbVisible", ref row.m_LockbVisible),
            row
        );
    }
}
