namespace Veltrane.Model.Tests;

/// <summary>Battle data written into a test as table text. Everything is dropped at its end.</summary>
sealed class WrittenTables : IDisposable
{
    readonly ScriptTexts scripts = new();

    public WrittenTables() => ZVMLua.Source = scripts;

    public LogLines Log { get; } = new();

    public string this[string fileName]
    {
        set => scripts[fileName] = value;
    }

    /// <summary>Reads one record from the columns of its row.</summary>
    public static T Read<T>(string columns)
        where T : ITableRecord<T>, new() => Read(columns, new T());

    public static T Read<T>(string columns, T record)
        where T : ITableRecord<T>
    {
        using var lua = Open(columns);
        record.LoadFromLUA(lua);
        return record;
    }

    public static ZVMLua Open(string columns)
    {
        var lua = new ZVMLua();
        lua.DoString($"ROW = {{ {columns} }}");
        lua.OpenTable("ROW");
        return lua;
    }

    /// <summary>The file of a normal unit is named like the unit.</summary>
    public static ZVMUnitTempletBase AddUnit(int id, string strID, ZVM_UNIT_TYPE type = ZVM_UNIT_TYPE.NUT_SYSTEM, params string[] skills)
    {
        var unit = new ZVMUnitTempletBase
        {
            m_UnitID = id,
            m_UnitStrID = strID,
            m_UnitTempletFileName = strID,
            m_ZVM_UNIT_TYPE = type,
        };
        unit.m_lstSkillStrID.AddRange(skills);
        ZVMTempletContainer<ZVMUnitTempletBase>.Add(unit, one => one.m_UnitStrID);
        return unit;
    }

    public void LoadBuffs(string rows)
    {
        this["LUA_BUFF_TEMPLET"] = $"m_dicZVMBuffTemplet = {{ {rows} }}";
        this["LUA_BUFF_TEMPLET2"] = this["LUA_BUFF_TEMPLET3"] = "m_dicZVMBuffTemplet = {}";
        ZVMBuffManager.LoadFromLUA();
    }

    /// <summary>Each row is both halves of a damage templet.</summary>
    public void LoadDamage(string rows)
    {
        this["DAMAGE"] = $"m_dicDamageTempletStrID = {{ {rows} }}";
        ZVMDamageManager.LoadFromLUA(["DAMAGE"], ["DAMAGE"]);
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.Drop();
        BattleRules.Drop();
        ZVMLua.Source = new ScriptTexts();
        Log.Dispose();
    }
}
