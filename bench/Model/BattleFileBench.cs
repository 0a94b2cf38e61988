/*
 * Times the loading of a unit's battle file over its base, then the finding of a state by name.
 * BattleFile writes the Lua text, Pack compiles and enciphers it, and PackedScripts serves it as
 * ZVMLua.Source, which has to be set before the first GetUnitTemplet. Run loads the hero once as a
 * check, then again in each timed round, and hands its templet to MeasureLookUp.
 */
using System.Diagnostics;
using System.Text;

namespace Veltrane.Bench;

/// <summary>How long it takes to read a unit's battle file, compiled and enciphered as it is packed, over its base unit.</summary>
static class BattleFileBench
{
    const int Rounds = 200;
    const int LookUps = 1_000_000;
    const int BaseStates = 20;
    const int OwnStates = 15;

    public static void Run(Figures figures)
    {
        ZVMLua.Source = new PackedScripts(
            new() { ["ZVM_UNIT_BASE_NORMAL"] = Pack(BattleFile("BASE", BaseStates)), ["HERO"] = Pack(BattleFile("HERO", OwnStates)) }
        );
        AddUnit(1, "ZVM_UNIT_BASE_NORMAL", ZVM_UNIT_TYPE.NUT_SYSTEM);
        var hero = AddUnit(2, "HERO", ZVM_UNIT_TYPE.NUT_NORMAL);
        // Expects 20 + 15 = 35 states, which needs the base's states to be joined to the hero's
        // own. A missing templet gives null, which also differs from 35 and throws. This untimed
        // load also warms up the code for the rounds below.
        if (ZVMUnitManager.GetUnitTemplet(hero.m_UnitID)?.m_dicZVMUnitState.Count != BaseStates + OwnStates)
        {
            throw new InvalidOperationException("the battle file lacks states");
        }

        var times = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            // The hero has to leave both dictionaries, or a round could time a look-up in place of
            // a load. The base unit is not removed.
            ZVMUnitManager.m_dicZVMUnitTempletID.Remove(hero.m_UnitID);
            ZVMUnitManager.m_dicZVMUnitTempletStrID.Remove(hero.m_UnitStrID);
            var watch = Stopwatch.StartNew();
            ZVMUnitManager.GetUnitTemplet(hero.m_UnitID);
            times[round] = watch.Elapsed.TotalMilliseconds;
        }

        Array.Sort(times);
        // Sorted upwards, times[100] is the upper of the two middle values of 200 rounds.
        figures.AtMost($"a unit's battle file of {OwnStates} states over a base of {BaseStates}", times[Rounds / 2], "ms", 2);
        MeasureLookUp(figures, ZVMUnitManager.GetUnitTemplet(hero.m_UnitID)!);
    }

    /// <summary>Battles find the next state by its name at each change.</summary>
    static void MeasureLookUp(Figures figures, ZVMUnitTemplet templet)
    {
        // Gathered before the byte count starts, so this array does not spoil the limit of zero.
        string[] names = [.. templet.m_dicZVMUnitState.Keys];
        var watch = Stopwatch.StartNew();
        // Read after the stopwatch has been created, since that is an allocation too.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < LookUps; i++)
        {
            // The index wraps around, so with 35 names each is asked for at least 28,571 times.
            templet.GetUnitState(names[i % names.Length]);
        }

        // Taken before the figures are written, because their text allocates.
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        figures.AtMost("a state found by its name", watch.Elapsed.TotalNanoseconds / LookUps, "ns", 50);
        figures.AtMost($"allocated by {LookUps:#,0} such look-ups", allocated, "bytes", 0);
    }

    /// <summary>
    /// The string id doubles as the file name, so it must match a key given to PackedScripts.
    /// </summary>
    static ZVMUnitTempletBase AddUnit(int id, string strID, ZVM_UNIT_TYPE type)
    {
        var unit = new ZVMUnitTempletBase
        {
            m_UnitID = id,
            m_UnitStrID = strID,
            m_UnitTempletFileName = strID,
            m_ZVM_UNIT_TYPE = type,
        };
        ZVMTempletContainer<ZVMUnitTempletBase>.Add(unit, one => one.m_UnitStrID);
        return unit;
    }

    static byte[] Pack(string text)
    {
        var chunk = ScriptCompiler.Compile(text, "BENCH");
        // Encrypt works in place over the whole chunk, so the array returned is the enciphered
        // one.
        Crypto2.Encrypt(chunk, chunk.Length);
        return chunk;
    }

    /// <summary>Every state has an animation, ways on and the usual dozen of events.</summary>
    static string BattleFile(string prefix, int states)
    {
        var text = new StringBuilder($"ZVMUnitTemplet = {{ m_UnitSizeX=120, m_SpeedRun=260, m_SeeRange=900, m_TargetNearRange=180,\n");
        // The attack list names states 0 and 1, so a file needs at least two states for both to
        // exist.
        text.Append(
            $"m_listAttackStateData={{ {{m_StateName='{prefix}_0', m_fRangeMax=200}}, {{m_StateName='{prefix}_1'}} }},\nm_dicZVMUnitState={{\n"
        );
        for (var i = 0; i < states; i++)
        {
            // The prefix keeps HERO_0 apart from BASE_0, so the hero adds states to the base's.
            text.Append(
                $"{{ m_StateName='{prefix}_{i}', m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_ZVM_SKILL_TYPE='NST_ATTACK', m_SuperArmorLevel='NSAL_NO',"
            );
            text.Append(
                $"m_AnimName='ATTACK{i}', m_fAnimSpeed=1.2, m_bNoMove=true, m_bNoChangeRight=true, m_AnimEndChangeState='{prefix}_0', m_StateCoolTime={{2,4}},"
            );
            // This string is not interpolated, so Lua's braces stand single; where a $ leads, they
            // are doubled.
            text.Append(
                "m_listZVMEventAttack={ {m_fEventTimeMin=0.2, m_fEventTimeMax=0.2, m_fRangeMax=200, m_DamageTempletName='DT_HERO_1'},"
            );
            text.Append(
                " {m_fEventTimeMin=0.5, m_fEventTimeMax=0.5, m_fRangeMax=220, m_DamageTempletName='DT_HERO_2', m_AttackUnitCount=3} },"
            );
            text.Append("m_listZVMEventSpeedX={ {m_fEventTimeMin=0.1, m_fEventTimeMax=0.3, m_SpeedX=300} },");
            text.Append(
                "m_listZVMEventSound={ {m_fEventTime=0.1, m_listSoundName={'SWING1','SWING2'}}, {m_fEventTime=0.4, m_listSoundName={'HIT1'}} },"
            );
            text.Append(
                "m_listZVMEventEffect={ {m_fEventTime=0.1, m_EffectName='FX_SLASH'}, {m_fEventTime=0.4, m_EffectName='FX_DUST'} },"
            );
            text.Append("m_listZVMEventCameraCrash={ {m_fEventTime=0.5, m_fCameraCrashGap=5, m_fCameraCrashTime=0.2} },");
            text.Append(
                "m_listZVMEventBuff={ {m_fEventTime=0.3, m_BuffStrID='BUFF_1', m_Condition={m_SkillStrID='HERO_SKILL', m_SkillLevel={3,10}}} },"
            );
            text.Append("},\n");
        }

        // The first brace closes the table of states, the second the templet.
        return text.Append("} }").ToString();
    }

    sealed class PackedScripts(Dictionary<string, byte[]> scripts) : IScriptSource
    {
        /// <summary>
        /// Compiled has to be true, as Pack hands out chunks and not text.
        /// </summary>
        public ScriptForm Form => new(Compiled: true, ConvertedNames: false);

        public byte[]? ReadLooseFile(string path) => null;

        /// <summary>
        /// The last two characters are cut before the look-up, so HERO_c finds HERO. An unknown
        /// name gives null.
        /// </summary>
        public byte[]? ReadAsset(string bundleName, string assetName) => scripts.GetValueOrDefault(assetName[..^"_c".Length]);

        public bool HasAsset(string bundleName, string assetName) => scripts.ContainsKey(assetName[..^"_c".Length]);
    }
}
