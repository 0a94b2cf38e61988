/*
 * Holds an act's stages, plus the name and thumbnail read from the Lua row that creates it. Stages
 * come in through Add, and Sort puts them into ZVMStageTemplet's own order. FirstStage and
 * FindStageTemplet go by position, so Sort has to follow the last Add.
 */
namespace Veltrane.Model;

/// <summary>A row of stages within one difficulty of an episode.</summary>
public sealed class ZVMActTemplet(ZVMLua lua, int actId)
{
    readonly List<ZVMStageTemplet> stages = [];

    public int m_ActID = actId;
    public string m_ActName = lua.GetString("m_ActName", "")!;
    public string m_ActThumbnailFileName = lua.GetString("m_ActThumbnailFileName", "")!;

    public IReadOnlyList<ZVMStageTemplet> Stages => stages;

    public ZVMStageTemplet? FirstStage => stages.Count > 0 ? stages[0] : null;

    public bool HaveEventDrop { get; set; }

    public void Add(ZVMStageTemplet stage) => stages.Add(stage);

    public void Sort() => stages.Sort();

    /// <summary>
    /// One open stage is enough; an act without stages counts as closed.
    /// </summary>
    public bool IsOpenedDayOfWeek() => stages.Exists(static stage => stage.IsOpenedDayOfWeek());
}
